import { beforeEach, expect, test, vi } from 'vitest';
import { downloadFile, type FileOutcome } from '../../common/files';
import { getDownloadReport, type ReportDownload } from './reportDownload';
import { Globals } from './session';

vi.mock('../../common/files', () => ({ downloadFile: vi.fn(), openFile: vi.fn() }));

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-05-02T10:00:00+05:30') });
  Globals.OberlynxID = 'OBX1';
});

async function download(outcome: FileOutcome, more: Partial<ReportDownload> = {}) {
  const events: unknown[] = [];
  vi.mocked(downloadFile).mockResolvedValueOnce(outcome);
  await getDownloadReport({
    dates: { fromDate: '2025-04-01', toDate: '2026-03-31' },
    label: 'Transaction Report',
    format: 'xlsx',
    onFailure: (...told) => events.push(['failed', ...told]),
    onSuccess: () => events.push('done'),
    setBusy: isBusy => events.push(isBusy),
    ...more,
  });
  return events;
}

const pdf = 'application/pdf';

test('a download ends its busy flag and then tells how it ended, once', async () => {
  const refused = { ok: false, reason: 'refused', status: 500 } as const;
  const text = JSON.stringify({ error: { message: 'Too many transactions' } });
  expect(await download({ ok: true, file: { name: 'a', type: pdf, place: '/a' } })).toEqual([
    true,
    false,
    'done',
  ]);
  expect(await download({ ...refused, text })).toEqual([
    true,
    false,
    ['failed', 'xlsx', 'Too many transactions'],
  ]);
  expect(await download({ ...refused, text: '<html>' })).toEqual([true, false, ['failed']]);
  expect(await download({ ok: false, reason: 'permission' })).toEqual([true, false, ['failed']]);
});

test('each statement is asked for and named in its own way', async () => {
  const failed = { ok: false, reason: 'connection' } as const;
  await download(failed);
  await download(failed, {
    label: 'Consolidated Financial Summary',
    format: 'pdf',
    dates: { fromDate: '', toDate: '' },
  });
  const requests = vi.mocked(downloadFile).mock.calls.slice(-2);
  expect(requests.map(([{ name }]) => name)).toEqual([
    'transaction_report_1777696200_2025-04-01_To_2026-03-31.xlsx',
    'Consolidated Financial Summary_1777696200_2026-05-02.pdf',
  ]);
  expect(requests.map(([{ body }]) => JSON.parse(body ?? ''))).toEqual([
    {
      fromDate: '2025-04-01',
      toDate: '2026-03-31',
      OberlynxId: 'OBX1',
      contextFilter: '{"accountIds":[]}',
      exportFormat: 'xlsx',
      type: 'all',
    },
    { OberlynxId: 'OBX1' },
  ]);
});
