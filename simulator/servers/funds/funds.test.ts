import { beforeEach, expect, test, vi } from 'vitest';
import { apiAction } from '../../../src/funds/core/gateway/apiAction';
import { encrypt } from '../../../src/funds/core/gateway/envelope';
import type { StartProps } from '../../../src/funds/core/hostParams';
import { answerOf } from '../../../src/funds/core/services/answer';
import * as cart from '../../../src/funds/core/services/cart';
import * as clients from '../../../src/funds/core/services/clients';
import { callCrm } from '../../../src/funds/core/services/crm';
import * as fatca from '../../../src/funds/core/services/fatca';
import { cvlCheck } from '../../../src/funds/core/services/kyc';
import { saveOrder } from '../../../src/funds/core/services/orders';
import * as portfolio from '../../../src/funds/core/services/portfolio';
import * as reports from '../../../src/funds/core/services/reports';
import * as risk from '../../../src/funds/core/services/riskProfile';
import * as schemes from '../../../src/funds/core/services/schemes';
import { asClient, asClientId } from '../../../src/funds/core/services/service';
import * as systematic from '../../../src/funds/core/services/systematic';
import { settings } from '../../../src/funds/core/settings';
import { startSession } from '../../../src/funds/core/startSession';
import { selectClientCode } from '../../../src/funds/core/store/actions';
import { store } from '../../../src/funds/core/store/store';
import { readChoice } from '../../host/choice';
import { startProps } from '../../host/starts/Zelmarquin';
import { matchOperation } from '../middleware';
import { funds } from '.';

// The program's settings need the keys that this back end makes.
await vi.hoisted(async () => {
  const { otpSettings } = await import('./otpEnvelope');
  Object.assign(globalThis, { simulatorValues: otpSettings });
});

const now = new Date('2027-01-12T10:00:00+05:30');
const told: string[] = [];
const unanswered: string[] = [];

/** Starts a customer's session and connects the program's own client to this back end. */
beforeEach(() => {
  const choice = readChoice(new URLSearchParams());
  const call = { state: funds.createState(choice, now), now, start: choice };
  const tell = (line: string) => void told.push(line);
  vi.stubGlobal('fetch', async (url: string, init: { headers: HeadersInit; body: string }) => {
    const { pathname, searchParams: query } = new URL(url);
    const path = pathname.replace(/^.*\/funds/, '');
    const name = Object.keys(funds.operations).find(one => matchOperation(one, 'POST', path));
    const headers = Object.fromEntries(new Headers(init.headers));
    const body = init.body.startsWith('{') ? JSON.parse(init.body) : undefined;
    const request = { ...call, tell, query, headers, text: init.body, body };
    const answer = await funds.operations[name ?? '']?.(request as never);
    if (answer?.status !== 200) unanswered.push(path);
    return new Response(String(answer?.body), { status: answer?.status ?? 404 });
  });
  startSession(startProps(choice) as StartProps);
});

const state = () => store.getState();

test('a client is known, saves, invests and stops a plan, each through its own service', async () => {
  const { OberlynxID } = asClient();
  const identified = await answerOf(clients.fetchClientIdentification, {
    data: { OberlynxID, ReferenceNumber: 1 },
  });
  const client = identified[1]?.[0];
  if (!client) throw new Error(identified[0] ?? 'There is no client code');
  store.dispatch(selectClientCode(client));

  const code = client.MWIClientCode;
  const request = { OberlynxID, MWIClientCode: code, ReferenceNumber: 1 };
  const adviser = {
    username: settings.adviserUser,
    pwd: settings.adviserPassword,
    Client_Code: encrypt(code),
  };
  store.dispatch(clients.fetchBankAccounts({ data: { userId: OberlynxID } }));
  store.dispatch(portfolio.fetchPortfolio(request));
  store.dispatch(portfolio.fetchRebalancedPortfolio({ data: adviser, clientCode: code }));
  store.dispatch(fatca.fetchFatcaMaster());
  store.dispatch(fatca.fetchNomineeDetails());
  store.dispatch(callCrm({ screenName: 'Buy Now' }));
  await vi.waitFor(() => {
    expect(state().user.bankAccounts).toHaveLength(1);
    expect(state().portfolio[code]?.Portfoliodetails[0]?.ValueResearchRating).toBeTruthy();
    expect(state().rebalancedPortfolio[code]).toHaveLength(3);
    expect(state().fatca.fatcaMaster.StateMaster).not.toEqual([]);
    expect(state().fatca.nominee.nomineeDetails).toHaveLength(1);
    expect(told).toEqual(['Lead for the CRM: Buy Now']);
  });

  const schemeCode = 'QRV100';
  const data = asClientId();
  const reads = await Promise.all([
    answerOf(risk.getRiskProfile, { data: request }),
    answerOf(risk.getRetailRiskProfile, { data: request }),
    answerOf(risk.fetchQuestions, { data: request }),
    answerOf(risk.saveRiskProfile, { data: { ...request, QuestionSet: [] } }),
    answerOf(risk.saveRetailRiskProfile, { data: { IBResponse: { ManualProfile: 'Growth' } } }),
    answerOf(risk.getAssetAllocation, { data: adviser }),
    answerOf(schemes.searchSchemes, { category: 'Equity' }),
    answerOf(schemes.newSearchSchemes, { SCM_TYPE_OF_FUND: 'Debt' }),
    answerOf(schemes.fetchSearchScheme, { schemeCode }),
    answerOf(schemes.fetchSIPOrderValidation, { schemeCode }),
    answerOf(schemes.fetchBuyOrderValidation, { schemeCode }),
    answerOf(schemes.fetchOrderValidation, { schemeCode, type: 'STP' }),
    answerOf(schemes.fetchOrderValidation, { schemeCode, type: 'TO_FUNDS', amc_code: 'QRV' }),
    answerOf(reports.fetchReportGeneration, { data: { ...data, ReportType: 2 } }),
    answerOf(fatca.fetchViewFatca, {}),
  ]);
  // Only now: what is saved changes what is read.
  reads.push(await answerOf(fatca.saveFatca, {}));
  expect(reads.map(([error, result]) => [error, Boolean(result)])).toEqual(
    reads.map(() => [null, true]),
  );
  expect(await answerOf(schemes.fetchAvailableTransactions, { schemeCode })).not.toEqual([null]);
  expect(await answerOf(clients.fetchBankBalance, { acctNo: '50100112345678' })).not.toEqual([
    null,
  ]);
  const [kyc] = await answerOf(cvlCheck, { panNo: client.Pan_no });
  expect(kyc.isKyc).toBe(true);

  const [, requested] = await answerOf(reports.fetchReportGenerationStatus, { data });
  const FileID = requested?.[0]?.FileID;
  const [, statement] = await answerOf(reports.fetchReport, { data: { ...data, FileID } });
  expect(statement?.[0]?.FileData).toMatch(/^JVBERi/);

  const line = { Mode: cart.cartModes.add, FundCode: schemeCode, TransactionType: 1 } as const;
  await answerOf(cart.saveInvestmentCart, { fundData: line });
  const [, lines = []] = await answerOf(cart.fetchInvestmentCart, { data: request });
  const orderData = (lines ?? []).map(item => ({ ...item, TransactionType: 1 as const }));
  const [error, orders] = await answerOf(saveOrder, { orderData });
  expect([error, orders?.length]).toEqual([null, 1]);
  const RequestID = String(orders?.[0]?.OrderNo);
  await answerOf(systematic.stopSelectedTransaction, { RequestID, TransactionType: 'SIP' });
  const [plans] = await answerOf(systematic.fetchSystematicTransactions, {});
  expect(plans.systematicTransactionsData.SIP).toHaveLength(2);
  const all = { timeRange: '', customFromDate: '', customToDate: '', orderStatus: '' };
  await answerOf(reports.fetchOrderHistoryReport, { ...all, type: 'inProcess' });
  expect(state().report.orderHistory.inProcess).toHaveLength(1);
  expect(unanswered).toEqual([]);
});

test('a one-time password travels in its envelope both ways', async () => {
  const ask = (service: string, data: object) =>
    new Promise(resolve => {
      const onSuccess = (_dispatch: unknown, reply: unknown) => resolve(reply);
      const url = `eotp?service=${service}`;
      const sealed = { urlType: 'OTP', method: 'POST', isEncryption: true } as const;
      store.dispatch(apiAction({ url, data, ...sealed, onSuccess, onFailure: onSuccess }));
    });
  const asked = { MobileNumber: '9820012345', TransactionIdentifier: 77 };
  expect(await ask('create', asked)).toMatchObject({ ResponseCode: '000', ...asked });
  const OTP = told.at(-1)?.slice(-6);
  expect(await ask('verify', { ...asked, OTP: '1' })).toMatchObject({ ErrorCode: '555' });
  expect(await ask('verify', { ...asked, OTP })).toMatchObject({ ResponseCode: '000' });
});
