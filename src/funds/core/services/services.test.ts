import { beforeEach, expect, test, vi } from 'vitest';
import { nomineesOfOrder } from '../../buying/declaration/nominees';
import { loadPortfolio } from '../../navigation/clientData';
import { joinsCart } from '../../ordering/joinsCart';
import { fetchSuggestions } from '../../portfolio/advice/useSuggestions';
import { saleKinds } from '../../portfolio/selling/saleKinds';
import { isPending } from '../../portfolio/selling/saleLines';
import { adviceKey } from '../adviceLines';
import { crmPriority } from '../crmPriority';
import { NON_KYC_USER_MSG } from '../failureTexts';
import { getTopRatedData } from '../fundLists';
import { cartModes, cartOrder, deletedLine } from '../orderLines';
import type { CartItem, ClientCodeRecord } from '../records';
import { Globals, restartSession } from '../session';
import { endSession, startSession } from '../startSession';
import {
  nameRegistered,
  selectClientCode,
  setBankAccounts,
  setCartDetails,
  setCvlStatus,
  setNomineeDetails,
  updateCrmOrderStatus,
  updateCrmScreens,
} from '../store/actions';
import { store } from '../store/store';
import { adviceIn, followAdvice, noteAdvice, rebalancingPlan } from './advice';
import { investmentCart, reloadCart, saveInvestmentCart } from './cart';
import { debitAccounts } from './clients';
import { callCrmCallback } from './crm';
import { declaration, fatcaLists, keepDeclaration, registeredNominees, saveFatca } from './fatca';
import { fetchFundCardDetails } from './fundCard';
import { cvlCheck } from './kyc';
import { saveOrder } from './orders';
import { createOTP, otpRequest } from './otp';
import { fetchPortfolio } from './portfolio';
import { fetchReport, orderHistory } from './reports';
import { riskProfile, saveRiskProfile } from './riskProfile';
import { searchSchemes } from './schemes';
import { fetchCapitalGainLoss } from './selling';
import { onExchange } from './service';
import { runningPlans, stopSelectedTransaction } from './systematic';

// The host's encryption is played by records that hold the plain text.
vi.mock('../host', () => ({
  hostBridge: () => undefined,
  encryptNative: async (text: string) => ({ text }),
  decryptNative: async ({ text }: { text: string }) => {
    if (text === undefined) throw new Error('Not encrypted');
    return { decryptedPayload: text };
  },
}));

interface Sent {
  path: string;
  headers: Record<string, string>;
  body: Record<string, unknown>;
}

let sent: Sent[];
let answers: Record<string, () => Response | Promise<Response>>;

const sealed = (reply: unknown) => () => Response.json({ text: JSON.stringify(reply) });
const rows = (...Data: unknown[]) => sealed({ ErrorCode: '', Data });
const bodyOf = (path: string) => sent.find(request => request.path === path)?.body;

/** The document in which the back office has the nominees. */
const nomineeReply = (Nominee?: object) => {
  const Reply = { DataBlock: { DataDetails: { Data: { Nominee } } } };
  const GetNomineeDetailResponseResponse = { GetNomineeDetailResponseResult: { Reply } };
  return sealed({ Envelope: { Body: { GetNomineeDetailResponseResponse } } });
};

const asha: ClientCodeRecord = {
  MWIClientCode: 'MF1',
  ClientName: 'Asha Verma',
  Pan_no: 'ABCPV1234K',
  IsNRIClient: 'False',
};
const family = { ...asha, MWIClientCode: 'MF2', Pan_no: 'AAEHV7788M' };

beforeEach(() => {
  sent = [];
  answers = {};
  vi.stubGlobal('fetch', async (url: string, { headers, body }: Sent & { body: string }) => {
    const path = url.split('/').at(-1) ?? '';
    const text = body.startsWith('{') ? (JSON.parse(body).text ?? body) : '{}';
    sent.push({ path, headers, body: JSON.parse(text) });
    return (answers[path] ?? (() => new Response('', { status: 404 })))();
  });
  const host = { OberlynxID: 'OBX1', DelvoraFlag: 'WM', NameofRedemptionAcc: 'Asha Rani Verma' };
  restartSession();
  startSession({ zelmarquinParams: JSON.stringify(host) });
  store.dispatch(selectClientCode(asha));
});

const sale = { FundCode: 'QRV100', FolioNo: '91/28' };
const { Sell } = saleKinds;
const sellsOnce = {
  isIn: (cart: CartItem[]) => isPending(cart, Sell, sale),
  text: Sell.pendingText,
};

const order = () =>
  saveOrder([
    { FundName: "Asha's First Fund", TransactionType: 0 },
    { FundName: 'Second Fund', TransactionType: 1 },
  ]);

test('an order whose answer has fewer rows than lines is a placed order, sent once', async () => {
  answers.saveOrderApi = rows({ OrderNo: '77' });
  expect(await order()).toEqual({ ended: 'done', result: [{ OrderNo: '77' }] });
  expect(sent.length).toBe(1);
  expect(bodyOf('saveOrderApi')).toMatchObject({
    CartDetails: [{ FundName: 'Ashas First Fund' }, {}],
  });
});

test('an order without a readable answer may have been placed, and the customer is told so', async () => {
  const maybePlaced = /could not find out whether your order was placed/;
  const endings: [() => Response, string, string | RegExp][] = [
    [sealed({ ErrorCode: '12', ErrorDescription: 'No funds' }), 'refused', 'No funds'],
    [sealed({ ErrorCode: '12' }), 'refused', 'Something went wrong'],
    [() => new Response('', { status: 400 }), 'refused', 'Something went wrong'],
    [() => new Response('', { status: 504 }), 'unknown', maybePlaced],
    [() => Response.json({ other: 1 }), 'unknown', maybePlaced],
    [() => Promise.reject(new TypeError('lost')) as never, 'unknown', maybePlaced],
    [sealed(null), 'unknown', maybePlaced],
    [sealed({ ErrorCode: '' }), 'unknown', maybePlaced],
    [rows(), 'unknown', maybePlaced],
  ];
  for (const [ending, ended, text] of endings) {
    answers.saveOrderApi = ending;
    expect(await order()).toEqual({ ended, text: expect.stringMatching(text) });
  }
});

test('what the bank has as null or false goes back to it as that', async () => {
  answers.getInvestment = rows({ ICDID: 1, TransactionType: 4, FolioNo: null, Period: null });
  answers.viewFatca = rows({ HUFDetails: null, IsHuf: false });
  const lines = (await investmentCart.need()) ?? [];
  await declaration.load();
  await saveFatca();
  expect(bodyOf('saveFatca')).toMatchObject({ HUFDetails: null, IsHuf: false });
  await saveOrder(lines.map(cartOrder));
  expect(bodyOf('saveOrderApi')).toMatchObject({ CartDetails: [{ ICDID: 1, FolioNo: null }] });
  for (const line of lines) await saveInvestmentCart(deletedLine(line));
  expect(bodyOf('saveInvestment')).toMatchObject({ ICDID: 1, FolioNo: null, Period: null });
});

test('an error while the store is filled makes no failure of a success', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const stop = store.subscribe(() => {
    if (store.getState().cart.cartItems.length === 0) return;
    stop();
    throw new Error('a fault of a screen');
  });
  answers.saveInvestment = rows({ ICDID: 5 });
  const line = { Mode: cartModes.add, FundCode: 'QRV100', TransactionType: 0 } as const;
  expect(await saveInvestmentCart(line)).toEqual({ ended: 'done', result: 5 });
  expect(store.getState().cart.cartItems).toMatchObject([{ ICDID: 5, schemeCode: 'QRV100' }]);
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('of two lines deleted at once neither comes back, and a failure has words for the customer', async () => {
  store.dispatch(setCartDetails([{ ICDID: 1 }, { ICDID: 2 }, { ICDID: 3 }]));
  answers.saveInvestment = rows({ ICDID: 9 });
  const remove = (ICDID: number) => saveInvestmentCart({ Mode: cartModes.delete, ICDID });
  await Promise.all([remove(1), remove(2)]);
  expect(store.getState().cart.investmentCartItems).toEqual([{ ICDID: 3 }]);

  answers.getInvestment = rows({ ICDID: 3 });
  const failures: [() => Response, string][] = [
    [() => new Response('Closed until 6 am', { status: 503 }), 'Closed until 6 am'],
    [
      () => new Response('<!DOCTYPE html><p>Bad gateway</p>', { status: 502 }),
      expect.stringContaining('look into it'),
    ],
    [
      () => new Response('<!DOCTYPE html><p>Not allowed</p>', { status: 403 }),
      'Somthing went wrong',
    ],
    [sealed({ ErrorCode: '12', ErrorDescription: '' }), 'Something went wrong'],
  ];
  for (const [failure, text] of failures) {
    answers.saveInvestment = failure;
    expect(await remove(3)).toMatchObject({ text });
  }
});

test('a line whose answer got lost counts as added when the cart shows it; else nobody knows', async () => {
  const line = { Mode: cartModes.add, ...sale, TransactionType: 4 } as const;
  const nobodyKnows = { ended: 'unknown', text: expect.stringContaining('look into it') };
  const shown = (ICDID: number) => {
    const CartRerefenceNumber = String(sent.at(-2)?.body.CartReferenceNumber);
    return rows({ ICDID, ...sale, TransactionType: 4, CartRerefenceNumber })();
  };
  answers.saveInvestment = () => new Response('', { status: 504 });
  expect(await saveInvestmentCart(line)).toEqual(nobodyKnows);
  answers.getInvestment = () => shown(7);
  expect(await saveInvestmentCart(line)).toEqual({ ended: 'done', result: 7 });

  // The cart takes it only after it was looked at: the same units aren't sold again.
  answers.getInvestment = rows();
  expect(await saveInvestmentCart(line)).toEqual(nobodyKnows);
  answers.getInvestment = rows({ ...sale, TransactionType: 4 });
  expect(await joinsCart(sellsOnce)).toEqual({ ended: 'refused', text: Sell.pendingText });
});

test('changing the client leaves nothing of the former one, and choosing the same changes nothing', () => {
  const cart = [{ ICDID: 1 }] as CartItem[];
  const kyc = { isKyc: true, transAllowed: true, errMsg: null };
  const nominee = { NomineeSrno: 1, NomineeName: 'Rohan' };
  store.dispatch(setCartDetails(cart));
  store.dispatch(setCvlStatus(kyc));
  store.dispatch(setBankAccounts([{ acctNo: '501' }]));
  store.dispatch(setNomineeDetails({ nomineeDetails: [nominee] }));

  store.dispatch(selectClientCode(asha));
  expect(store.getState().cart.investmentCartItems).toEqual(cart);

  store.dispatch(selectClientCode({ ...asha, MWIClientCode: 'MF3' }));
  const state = store.getState();
  expect(state.cart.investmentCartItems).toEqual([]);
  expect(state.fatca.nominee.nomineeDetails).toEqual([]);
  expect(state.user.bankAccounts).toEqual([]);
  expect(state.fatca.viewFatca.isValid).toBe(false);
  expect(state.cvl.cvlStatus).toEqual(kyc);

  store.dispatch(selectClientCode(family));
  expect(store.getState().cvl.cvlStatus.errMsg).toBe(NON_KYC_USER_MSG);
});

test('a late answer for the former client reaches its caller, but not the new client', async () => {
  let release = () => {};
  const held = new Promise<void>(resolve => {
    release = resolve;
  });
  const late = (answer: () => Response) => () => held.then(answer);
  answers.getInvestment = late(rows({ ICDID: 1, CartRerefenceNumber: 9 }));
  answers.portfoliofetch = late(rows({ Portfoliodetails: [] }));
  const lines = investmentCart.load();
  fetchPortfolio();
  store.dispatch(selectClientCode(family));
  release();
  expect(await lines).toMatchObject({ result: [{ CartReferenceNumber: 9 }] });
  await vi.waitFor(() =>
    expect(store.getState().portfolio.MF1).toMatchObject({ Portfoliodetails: [] }),
  );
  expect(store.getState().cart.cartItems).toEqual([]);
});

test('what was asked for first and comes last replaces nothing newer', async () => {
  const declared = (PlaceOfBirth: string) => ({ FatcaDetails: [{ Name: 'Asha', PlaceOfBirth }] });
  answers.viewFatca = rows(declared('Pune'));
  await declaration.load();
  const releases: ((answer: Response) => void)[] = [];
  const held = () => new Promise<Response>(resolve => releases.push(resolve));
  Object.assign(answers, { GetOrderHistoryReport: held, viewFatca: held, nomination: held });
  const asked = [orderHistory.inProcess.load(), declaration.load(), registeredNominees.load()];
  await vi.waitFor(() => expect(releases).toHaveLength(3));

  answers.GetOrderHistoryReport = rows({ OrderNo: '77' });
  await orderHistory.inProcess.load();
  const own = { ...declared('Shillong'), HUFDetails: [] };
  keepDeclaration(own);
  const leela = { NomineeSrno: 1, NomineeName: 'Leela' };
  store.dispatch(setNomineeDetails({ nomineeDetails: [leela], wantNomination: true }));

  const late = [rows(), rows(declared('Pune')), nomineeReply({ L4NomineeName1: 'Rohan' })];
  for (const [place, answer] of late.entries()) releases[place]?.(answer());
  await Promise.all(asked);
  const { report, fatca } = store.getState();
  expect(report.orderHistory.inProcess).toMatchObject([{ OrderNo: '77' }]);
  expect(fatca.viewFatca).toMatchObject(own);
  expect(fatca.nominee).toMatchObject({
    nomineeDetails: [leela],
    existingNomineeDetails: [{ NomineeName: 'Rohan' }],
    applyExistingNominee: false,
  });
});

test('an answer for a former customer reaches nobody', async () => {
  const goOn = vi.fn();
  answers.schemesearch = rows();
  searchSchemes({ category: 'Equity' }).then(goOn);
  startSession({ zelmarquinParams: '{}' });
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(goOn).not.toHaveBeenCalled();
});

test('a body that cannot be encrypted for the one-time-password service is not sent', async () => {
  expect(await createOTP(otpRequest('9820012345'))).toMatchObject({ ended: 'refused' });
  expect(sent).toEqual([]);
});

test('a failed exchange counts as activity', async () => {
  const follower = vi.fn();
  const forget = onExchange(follower);
  expect(await fatcaLists.load()).toMatchObject({ ended: 'refused' });
  expect(follower).toHaveBeenCalledOnce();
  forget();
});

test('a FATCA list that an answer lacks stays as it was', async () => {
  const entry = (Code: string, MasterID: number) => ({ Code, Description: Code, MasterID });
  answers.fetchFatca = rows(entry('02', 1), entry('91', 2));
  await fatcaLists.load();
  answers.fetchFatca = rows(entry('05', 1));
  await fatcaLists.load();
  const { CountryOfBirthMaster, OccupationMaster } = store.getState().fatca.fatcaMaster;
  expect(CountryOfBirthMaster).toMatchObject([{ value: '91', label: '91' }]);
  expect(OccupationMaster).toMatchObject([{ value: '05' }]);
});

test('a cart that was asked for before a line was added is asked for again', async () => {
  let answerLate = (_: Response) => {};
  answers.getInvestment = () =>
    new Promise<Response>(resolve => {
      answerLate = resolve;
    });
  investmentCart.load();
  await vi.waitFor(() => expect(bodyOf('getInvestment')).toBeDefined());
  answers.saveInvestment = rows({ ICDID: 2 });
  answers.getInvestment = rows({ ICDID: 1 }, { ICDID: 2 });
  await saveInvestmentCart({ Mode: cartModes.add, FundName: 'Second Fund' });
  answerLate(rows({ ICDID: 1 })());
  expect(await investmentCart.need()).toMatchObject([{ ICDID: 1 }, { ICDID: 2 }]);
});

test('after an order nothing is shown as waiting in the cart while that is on its way', async () => {
  answers.getInvestment = rows({ ICDID: 1 });
  await investmentCart.load();
  answers.getInvestment = () => new Promise(() => {});
  reloadCart();
  expect(store.getState().cart).toEqual({ cartItems: [], investmentCartItems: [] });
  expect(investmentCart.now()).toEqual({ is: 'awaited' });
});

test('a declaration is judged by lists that have come after it', async () => {
  const details = { CountryOfBirth: 1, SourceOfWealth: 1, GrossAnnualIncome: 1, Occupation: 1 };
  const holder = { Name: 'Asha', PlaceOfBirth: 'Pune', ...details };
  answers.viewFatca = rows({ FatcaDetails: [holder], Nationality: 'I', MaritalStatus: 'M' });
  expect(await declaration.load()).toMatchObject({ result: { isValid: false } });
  answers.fetchFatca = rows(
    ...[1, 2, 3, 4].map(MasterID => ({ Code: '1', Description: '', MasterID })),
  );
  await fatcaLists.load();
  keepDeclaration(store.getState().fatca.viewFatca);
  expect(store.getState().fatca.viewFatca.isValid).toBe(true);
});

test('a portfolio lists schemes by value, with their folios and then their ratings', async () => {
  const row = (PortfolioLevel: number, SchemeCode: string, CurrentValue: unknown) => ({
    PortfolioLevel,
    SchemeCode,
    CurrentValue,
  });
  const flat = [row(0, 'A', 10), row(1, 'A', 10), row(0, 'B', '200.5'), row(0, 'C', 30)];
  answers.portfoliofetch = rows({ Portfoliodetails: flat });
  answers.GetSearchScheme = rows({ SchemeCode: 'C', ValueResearchRating: 4 });
  await fetchPortfolio();
  const holdings = () => store.getState().portfolio.MF1?.Portfoliodetails ?? [];
  expect(holdings()[1]?.ValueResearchRating).toBe(4);
  expect(holdings().map(one => [one.SchemeCode, one.FolioData.length])).toEqual([
    ['B', 0],
    ['C', 0],
    ['A', 1],
  ]);
  expect(bodyOf('GetSearchScheme')).toMatchObject({ SchemeCode: 'B,C,A' });
});

test("the adviser's plan has its purchases first and a line for each SIP to stop", async () => {
  const planWith = (txnamount: string) => {
    const RBDetails = [
      { txntype: ' StopSIP ', schemeid: 'X', SIPDetails: [{ requestid: 1 }, { requestid: 2 }] },
      { txntype: 'Purchase', schemeid: 'A', txnamount },
      { txntype: 'Redemption', schemeid: 'B', folioid: '7', txnamount: '600.00' },
    ];
    return sealed(JSON.stringify({ err_desc: ' Success', RBDetails }));
  };
  async function ordersTake(UnSettledAmount: string) {
    const scheme = { PortfolioLevel: 0, SchemeCode: 'B' };
    const folio = { PortfolioLevel: 1, SchemeCode: 'B', FolioNo: '7', CurrentValue: '1,000' };
    answers.portfoliofetch = rows({ Portfoliodetails: [scheme, { ...folio, UnSettledAmount }] });
    await fetchPortfolio();
  }
  await ordersTake('400');
  answers.rebalancingdetails = planWith('5000.00');
  answers.getriskprofile = rows({ AgreedProfile: 'Balanced' });
  answers.buyOrderValidation = rows({ SchemeCode: 'A', IsDividend: 1, DividendOption: 'R' });
  await rebalancingPlan.load();
  expect(store.getState().rebalancedPortfolio.MF1).toMatchObject([
    { schemeid: 'A', IsDividend: 1, DividendOption: 'R' },
    { schemeid: 'B' },
    { schemeid: 'X', requestid: 1 },
    { schemeid: 'X', requestid: 2 },
  ]);

  // What was ordered or stopped isn't offered again, though the adviser doesn't know yet and has a new amount each day.
  const lines = () => store.getState().rebalancedPortfolio.MF1 ?? [];
  const [purchase] = lines();
  if (purchase) followAdvice([adviceKey(purchase)]);
  expect(lines().map(line => line.isFollowed)).toEqual([true, false, false, false]);
  answers.stopSelectedTransaction = rows(
    { RequestID: '1', SuccessFlag: 'False' },
    { RequestID: '2', SuccessFlag: 'True' },
  );
  await stopSelectedTransaction(['1', '2'], 'SIP');
  expect(lines().map(line => line.isFollowed)).toEqual([true, false, false, true]);
  answers.rebalancingdetails = planWith('5012.40');
  await ordersTake('401');
  await rebalancingPlan.load();
  expect(lines().map(line => line.isFollowed)).toEqual([true, true, false, true]);
});

test('what was bought by hand, at once or bit by bit, is not offered again, also by a plan that comes after it', async () => {
  const advise = (txnamount: string) => {
    const RBDetails = [
      { txntype: 'Purchase', schemeid: 'A', txnamount },
      { txntype: 'STARTSIP', schemeid: 'A', txnamount },
      { txntype: 'Purchase', schemeid: 'B', txnamount },
    ];
    answers.rebalancingdetails = sealed(JSON.stringify({ err_desc: 'Success', RBDetails }));
  };
  const purchase = (FundCode: string, TxnAmountUnit: string) =>
    adviceIn({ TransactionType: 0, FundCode, TxnAmountUnit });
  const buy = (...what: Parameters<typeof purchase>) => followAdvice(purchase(...what));
  const followed = () => store.getState().rebalancedPortfolio.MF1?.map(line => line.isFollowed);
  answers.getriskprofile = rows({ AgreedProfile: 'Balanced' });
  answers.buyOrderValidation = rows({ SchemeCode: 'A' });
  advise('5000.00');
  buy('A', '5000');
  await rebalancingPlan.load();
  expect(followed()).toEqual([true, false, false]);
  buy('B', '2000.50');
  expect(followed()).toEqual([true, false, false]);
  const offerAgain = noteAdvice(purchase('B', '2999.50'));
  advise('5012.40');
  await rebalancingPlan.load();
  expect(followed()).toEqual([true, false, true]);
  offerAgain();
  advise('5000.00');
  await rebalancingPlan.load();
  expect(followed()).toEqual([true, false, false]);
  buy('B', '2999.50');
  expect(followed()).toEqual([true, false, true]);
  advise('5012.40');
  await rebalancingPlan.load();
  expect(followed()).toEqual([true, false, true]);
});

test('with a code the bank says that there are no orders and plans, but not to who looks for one of his', async () => {
  const nothing = sealed({ ErrorCode: '404', ErrorDescription: 'No records found' });
  Object.assign(answers, { GetOrderHistoryReport: nothing, fetchSystematicTransactions: nothing });
  expect(await orderHistory.failed.load()).toEqual({ ended: 'done', result: [] });
  expect(await runningPlans.load()).toMatchObject({ ended: 'done', result: { SIP: [] } });

  Globals.openOrders.note('MF1');
  answers.stopSelectedTransaction = () => new Response('', { status: 504 });
  await stopSelectedTransaction(['1'], 'SIP');
  // Nor is an answer without a list.
  answers.fetchSystematicTransactions = sealed({ ErrorCode: '' });
  expect(await runningPlans.load()).toMatchObject({ ended: 'unknown' });
  answers.fetchSystematicTransactions = nothing;
  for (const _ of ['at once', 'in a new start']) {
    expect(await orderHistory.failed.load()).toMatchObject({ ended: 'refused' });
    expect(await runningPlans.load()).toMatchObject({ ended: 'unknown' });
    startSession({ zelmarquinParams: JSON.stringify({ OberlynxID: 'OBX1' }) });
    store.dispatch(selectClientCode(asha));
  }
});

test('only accounts of the right kind can pay', async () => {
  const AccountNo = ['501001234', '501012345', ''].map(acctNo => ({ acctNo }));
  answers.fetchAccountNumber = sealed({ AccountNo });
  expect(await debitAccounts.need()).toEqual([{ acctNo: '501001234' }]);
});

test('on the business host a resident client pays from the accounts that the host gave', async () => {
  const host = { Platform: 'Kalvoret', AccountNumbers: ['501', '502'] };
  startSession({ zelmarquinParams: JSON.stringify(host) });
  expect(store.getState().user.bankAccounts).toMatchObject([{ acctNo: '501' }, { acctNo: '502' }]);
  const payingFor = async (client: ClientCodeRecord) => {
    store.dispatch(selectClientCode(client));
    return (await debitAccounts.need())?.map(account => account.acctNo);
  };
  expect(await payingFor({ ...asha, MWIClientType: 'NRI', BankAccountNo: '900' })).toEqual(['900']);
  expect(await payingFor(family)).toEqual(['501', '502']);
});

test('a portfolio that could not be loaded is asked for again, and only that', async () => {
  const asked = () => sent.filter(({ path }) => path === 'portfoliofetch').length;
  await fetchPortfolio();
  answers.portfoliofetch = rows({ Portfoliodetails: [] });
  loadPortfolio(asha);
  await vi.waitFor(() => expect(store.getState().portfolio.MF1).toBeTruthy());
  loadPortfolio(asha);
  await debitAccounts.load();
  expect(asked()).toBe(2);
});

test('one scheme without a name stops no list', async () => {
  const offered = { SCM_STATUS: 'Active', ETF_flag: 'No', ValueResearchRating: 5 };
  const named = { ...offered, SCM_SCHEME_NAME: 'Brightwell Fund' };
  answers.schemesearch = rows(offered, null, named, { ...named, SCM_STATUS: { wrong: 1 } });
  await searchSchemes({ category: 'Equity' });
  const names = getTopRatedData(store.getState().fund.funds.Equity ?? []).map(
    scheme => scheme.SCM_SCHEME_NAME,
  );
  expect(names).toEqual(expect.arrayContaining(['Brightwell Fund', '']));
  expect(names).toHaveLength(2);
});

test('a search names only what it asks for', async () => {
  searchSchemes({ schemeName: 'Index' });
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  const { ReferenceNumber, ...body } = sent[0]?.body ?? {};
  expect(body).toEqual({
    OberlynxID: 'OBX1',
    MWIClientCode: 'MF1',
    SchemeName: 'Index',
    IsMarivelSWP: '',
  });
});

test('what units have gained is known only when the bank says that all is well', async () => {
  const line = { FundCode: 'QRV100', FolioNo: '1', AmountOrUnit: 'U', TxnAmountUnit: '60' };
  const glitch = expect.stringContaining('(#008)');
  const gains = [{ FolioNo: '1', Units: 60 }];
  const endings = [
    [
      { ErrorDescription: ' ', Data: gains },
      { ended: 'done', result: gains[0] },
    ],
    [
      { ErrorDescription: 'Locked', Data: gains },
      { ended: 'refused', text: 'Locked' },
    ],
    [
      { ErrorDescription: '', Data: [] },
      { ended: 'refused', text: glitch },
    ],
    [{ Data: gains }, { ended: 'refused', text: glitch }],
  ];
  for (const [reply, answer] of endings) {
    answers.capitalGainloss = sealed(reply);
    expect(await fetchCapitalGainLoss(line, '0')).toEqual(answer);
  }
  expect(bodyOf('capitalGainloss')).toMatchObject({ FolioNo: '1', Units: '60', Amount: '0' });
});

test('each service gets its own headers', async () => {
  Globals.DelvoraFlag = 'wealth';
  answers['paninquiry.asmx'] = () =>
    new Response('<a><GetPasswordResult>x&amp;y</GetPasswordResult></a>');
  const kyc = await cvlCheck(' ABCPV1234K ');
  expect(kyc.transAllowed).toBe(false);
  await fetchReport({ FileID: 7 });
  await order();
  const [, status, report, placed] = sent.map(request => request.headers);
  expect([status?.apiType, status?.['Content-Type']]).toEqual([undefined, 'text/xml']);
  expect([report?.apiType, placed?.apiType]).toEqual(['retail', 'wealth']);
  expect(placed?.apiKey).not.toBe(status?.apiKey);
});

test('a customer who leaves without an order becomes a lead with the furthest step', async () => {
  callCrmCallback();
  store.dispatch(updateCrmScreens(crmPriority.MFDashboard));
  store.dispatch(updateCrmScreens(crmPriority.AddToCart));
  store.dispatch(updateCrmScreens({ name: 'Another name', priority: 2 }));
  callCrmCallback();
  endSession(store.getState().user.zelmarquinParams);
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]).toMatchObject({
    headers: { apiType: 'wealth' },
    body: { FirstName: 'Asha', LastName: 'Verma', Custom: { Remarks_l: 'Add to Cart' } },
  });
});

test('a customer who has ordered becomes no lead', () => {
  store.dispatch(updateCrmScreens(crmPriority.AddToCart));
  store.dispatch(updateCrmOrderStatus(true));
  callCrmCallback();
  expect(sent).toHaveLength(0);
});

test('the facts of a fund are there unless the answer says otherwise', async () => {
  const ask = () => fetchFundCardDetails({ amfiCode: '118', widgets: ['fundNav', 'holdings'] });
  const good = [{ fundId: 3 }, { success: null, fundId: 3 }, { success: 'FALSE' }, { success: 1 }];
  for (const reply of good) {
    answers.FetchFundCardData = sealed(reply);
    expect(await ask(), JSON.stringify(reply)).toMatchObject({ ended: 'done', result: reply });
  }
  const noSuccess = ['false', '0', '', 0, false].map(success => ({ success, fundId: 3 }));
  for (const reply of [null, '', {}, { success: true, error: 'Unknown fund' }, ...noSuccess]) {
    answers.FetchFundCardData = sealed(reply);
    expect(await ask(), JSON.stringify(reply)).toEqual({
      ended: 'refused',
      text: 'We are facing some technical glitch. Kindly try again after some time.(#013)',
    });
  }
  expect(sent[0]).toMatchObject({
    headers: expect.not.objectContaining({ apiType: expect.anything() }),
    body: { amfiCode: '118', widgets: '%5B%22fundNav%22,%22holdings%22%5D' },
  });
});

/** What decides about an order, with what it gives when the bank's answer is there. Before, the bank had another one. */
const decisions = [
  {
    about: 'a sale that waits in the cart',
    copy: investmentCart,
    path: 'getInvestment',
    before: rows(),
    reply: rows({ ...sale, TransactionType: 4 }),
    decide: () => joinsCart(sellsOnce),
    decision: { ended: 'refused', text: Sell.pendingText },
    without: { ended: 'refused', text: 'Your cart could not be loaded. Please try again.' },
  },
  {
    about: 'whom an order names',
    copy: registeredNominees,
    path: 'nomination',
    before: nomineeReply({ L4NomineeName1: '', L4NomineeName2: '', L4NomineeName3: '' }),
    reply: nomineeReply({ L4NomineeName1: 'Rohan' }),
    decide: () => nomineesOfOrder(true),
    decision: { ended: 'done', result: [{ NomineeName: 'Rohan' }] },
    without: {
      ended: 'refused',
      text: 'Your registered nominees could not be loaded. Please try again.',
    },
  },
  {
    about: 'whose risk the advice is for',
    copy: riskProfile,
    path: 'getriskprofile',
    before: rows({ AgreedProfile: 'Aggressive' }),
    reply: rows({ AgreedProfile: 'Conservative' }),
    async decide() {
      const answer = await fetchSuggestions('SIP', 10_000, true);
      return answer && bodyOf('modelportfolio')?.Risk_Profile_Name;
    },
    decision: 'Conservative',
    without: undefined,
  },
];

test.each(decisions)(
  '$about is decided as by a quick answer, or not at all',
  async ({ copy, path, before, reply, decide, decision, without }) => {
    const matches = (given: unknown) => expect({ given }).toMatchObject({ given: decision });
    const begin = () => {
      store.dispatch(selectClientCode(asha));
      sent = [];
    };

    // Late: what was asked for before the last change comes after it, and the press is waiting already.
    const releases: ((answer: Response) => void)[] = [];
    answers[path] = () => new Promise<Response>(resolve => releases.push(resolve));
    copy.load();
    copy.changed();
    const decided = decide();
    await vi.waitFor(() => expect(releases).toHaveLength(2));
    releases[0]?.(before());
    releases[1]?.(reply());
    matches(await decided);

    const lost = () => new Response('', { status: 504 });
    for (const failure of [lost, () => new Response('', { status: 400 })]) {
      begin();
      answers[path] = () => {
        answers[path] = reply;
        return failure();
      };
      copy.load();
      matches(await decide());

      begin();
      answers[path] = failure;
      copy.load();
      expect(await decide()).toEqual(without);
      expect(sent.map(request => request.path)).toEqual([path, path]);
    }
  },
);

test('a bank that answers an empty cart with a code still sells, but not twice what was added since', async () => {
  answers.getInvestment = sealed({ ErrorCode: '7', ErrorDescription: 'No record found' });
  expect(await joinsCart(sellsOnce)).toEqual({ ended: 'done', result: false });
  answers.saveInvestment = rows({ ICDID: 7 });
  await saveInvestmentCart({ Mode: cartModes.add, ...sale, TransactionType: 4 });
  expect(await joinsCart(sellsOnce)).toEqual({ ended: 'refused', text: Sell.pendingText });
});

test('an answer without nominees counts as "none" when it comes twice, and the customer may name others', async () => {
  answers.nomination = nomineeReply({ L4NomineeName1: 'Rohan', L4NomineeIsMinor1: true });
  // As after an order that was placed before they had come.
  store.dispatch(nameRegistered([]));
  expect(await nomineesOfOrder(true)).toMatchObject({
    result: [{ NomineeName: 'Rohan', IsNomineeMinor: true }],
  });

  store.dispatch(selectClientCode(asha));
  sent = [];
  answers.nomination = nomineeReply();
  expect(await nomineesOfOrder(true)).toEqual({ ended: 'done', result: [] });
  expect(sent).toHaveLength(2);

  store.dispatch(selectClientCode(asha));
  answers.nomination = () => new Response('', { status: 504 });
  // A sale needs none.
  expect(await nomineesOfOrder(false)).toEqual({ ended: 'done', result: [] });
  const leela = { NomineeSrno: 1, NomineeName: 'Leela' };
  store.dispatch(setNomineeDetails({ nomineeDetails: [leela], wantNomination: true }));
  expect(await nomineesOfOrder(true)).toEqual({ ended: 'done', result: [leela] });
  expect(sent).toHaveLength(2);
});

test('answers for a risk profile that the bank refuses are not saved', async () => {
  answers.saveRisk = sealed({ ErrorCode: '77', ErrorDescription: 'Closed until 6 am' });
  const answer = await saveRiskProfile({ QuestionSetCode: 'Q1', QuestionSet: [] });
  expect(answer).toEqual({ ended: 'refused', text: 'Closed until 6 am' });
});
