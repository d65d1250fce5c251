import { type Answer, file } from '../backEnd';
import { pdf } from '../pdf';
import { keyed, noClient, rows } from './gateway';
import { clientOf, dayText, type Fields, type FundsCall, nextId } from './state';
import { workbook } from './workbook';

export function requestReport(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  const report = {
    FileID: nextId(call.state),
    ReportType: data.ReportType,
    ReportRequestedDate: dayText(call.now),
    Status: 'Completed',
  };
  client.reports.unshift(report);
  return rows([report]);
}

export const requestedReports = (call: FundsCall, data: Fields) =>
  rows(clientOf(call, data)?.reports ?? []);

export function finishedReport(call: FundsCall, data: Fields) {
  const report = clientOf(call, data)?.reports.find(one => one.FileID === data.FileID);
  if (!report) return { error: 'No such report' };
  const text = pdf(['Mutual fund statement', String(data.MWIClientCode)]);
  return rows([{ FileData: Buffer.from(text, 'latin1').toString('base64') }]);
}

/** The statements that come as files at once. */
export const exportOf = (title: string) =>
  keyed('kycGatewayKey', ({ state }): Answer => {
    const held = Object.values(state.byClient).flatMap(client => client.holdings);
    const lines = held.map(({ scheme, cost }) => [scheme.SCM_SCHEME_NAME, String(cost)]);
    if (title.endsWith('Summary')) {
      return file(pdf([title, '', ...lines.map(line => line.join('   '))]), 'application/pdf');
    }
    const type = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
    return file(workbook([[title], ['Scheme', 'Amount'], ...lines]), type);
  });
