import { beforeEach, expect, test, vi } from 'vitest';
import { encrypt } from '../../../src/funds/core/gateway/envelope';
import { exchangeSealed } from '../../../src/funds/core/gateway/exchange';
import type { StartProps } from '../../../src/funds/core/hostParams';
import { cartModes, cartOrder } from '../../../src/funds/core/orderLines';
import * as advice from '../../../src/funds/core/services/advice';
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
import type { Answer } from '../../../src/funds/core/services/service';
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

/** What an answer brings; the test ends where one fails. */
async function resultOf<Result>(asked: Promise<Answer<Result>>): Promise<Result> {
  const answer = await asked;
  if (answer.ended !== 'done') throw new Error(answer.text);
  return answer.result;
}

test('a client is known, saves, invests and stops a plan, each through its own service', async () => {
  const [client] = await resultOf(clients.fetchClientIdentification());
  if (!client) throw new Error('There is no client code');
  store.dispatch(selectClientCode(client));

  const code = client.MWIClientCode;
  const adviser = {
    username: settings.adviserUser,
    pwd: settings.adviserPassword,
    Client_Code: encrypt(code),
  };
  await Promise.all([
    clients.debitAccounts.load(),
    portfolio.fetchPortfolio(),
    advice.rebalancingPlan.load(),
    fatca.fatcaLists.load(),
    fatca.registeredNominees.load(),
    callCrm('Buy Now'),
  ]);
  expect(state().user.bankAccounts).toHaveLength(1);
  expect(state().portfolio[code]?.Portfoliodetails[0]?.ValueResearchRating).toBeTruthy();
  expect(state().rebalancedPortfolio[code]).toHaveLength(4);
  expect(state().fatca.fatcaMaster.StateMaster).not.toEqual([]);
  expect(state().fatca.nominee.nomineeDetails).toHaveLength(1);
  expect(told).toEqual(['Lead for the CRM: Buy Now']);

  const scheme = 'QRV100';
  const [allocations, equity, debt, rules, targets, declared] = await Promise.all([
    resultOf(risk.getAssetAllocation(adviser)),
    resultOf(schemes.searchSchemes({ category: 'Equity' })),
    resultOf(schemes.newSearchSchemes({ SCM_TYPE_OF_FUND: 'Debt' })),
    resultOf(schemes.fetchSIPOrderValidations([scheme])),
    resultOf(schemes.fetchTransferTargets('QRV')),
    resultOf(fatca.declaration.load()),
    resultOf(advice.fetchModelPortfolio({ ...adviser, Investor_Changed_Amount: 10_000 })),
    resultOf(risk.getRiskProfile()),
    resultOf(risk.getRetailRiskProfile()),
    resultOf(risk.fetchQuestions()),
    resultOf(risk.saveRiskProfile({ QuestionSetCode: '1', QuestionSet: [] })),
    resultOf(risk.saveRetailRiskProfile({ ManualProfile: 'Growth' })),
    resultOf(schemes.fetchSearchScheme(scheme)),
    resultOf(schemes.fetchBuyOrderValidation(scheme)),
    resultOf(schemes.fetchOrderValidation(scheme, 'STP')),
    resultOf(schemes.fetchAvailableTransactions(scheme)),
    resultOf(clients.fetchBankBalance('50100112345678')),
    resultOf(reports.fetchReportGeneration({ ReportType: 2 })),
  ]);
  for (const list of [allocations, equity, debt, rules, targets]) expect(list).not.toEqual([]);
  expect(declared.isValid).toBe(true);
  // Only now: what is saved changes what is read.
  await resultOf(fatca.saveFatca());
  expect((await cvlCheck(client.Pan_no)).isKyc).toBe(true);

  const [requested] = await resultOf(reports.fetchReportGenerationStatus());
  const FileID = requested?.FileReferenceNumber;
  const [statement] = await resultOf(reports.fetchReport({ FileID }));
  expect(statement?.FileData).toMatch(/^JVBERi/);

  const line = { Mode: cartModes.add, FundCode: scheme, TransactionType: 1 } as const;
  await resultOf(cart.saveInvestmentCart(line));
  const lines = await resultOf(cart.investmentCart.load());
  const orders = await resultOf(saveOrder(lines.map(cartOrder)));
  expect(orders).toHaveLength(1);
  await resultOf(systematic.stopSelectedTransaction([orders[0]?.OrderNo ?? ''], 'SIP'));
  const plans = await resultOf(systematic.fetchSystematicTransactions());
  expect(plans.SIP).toHaveLength(3);
  expect(await resultOf(reports.orderHistory.inProcess.load())).toHaveLength(2);
  expect(unanswered).toEqual([]);
});

test('a one-time password travels in its envelope both ways', async () => {
  const ask = (service: string, body: object) =>
    exchangeSealed({ path: `eotp?service=${service}`, urlType: 'OTP', body });
  const asked = { MobileNumber: '9820012345', TransactionIdentifier: 77 };
  expect(await ask('create', asked)).toMatchObject({ ResponseCode: '000', ...asked });
  const OTP = told.at(-1)?.slice(-6);
  expect(await ask('verify', { ...asked, OTP: '1' })).toMatchObject({ ErrorCode: '555' });
  expect(await ask('verify', { ...asked, OTP })).toMatchObject({ ResponseCode: '000' });
});
