/*
 * Answers the finance program's requests from one state per start. A client first fetches a token;
 * the sealed operations then check key and token, open the envelope, run a plain function on the
 * decrypted request and seal what it returns. Those functions read the ledger and budget through
 * the list and summary helpers, and two of them change the state, which later replies then
 * reflect. Beside them stand routes that answer in plain JSON, and one that serves pictures.
 */
import settings from '../../../settings/simulator/Plentora.json';
import { dayOf } from '../../../src/common/kolkata';
import budgetStep1 from '../../../src/finance/core/samples/budgetStep1.json';
import budgetStep2 from '../../../src/finance/core/samples/budgetStep2.json';
import { type Answer, type Call, defineBackEnd, file, json } from '../backEnd';
import { open, type Sealed, seal } from '../hostCipher';
import { monthOf } from './ledger';
import { categoryCatalogue, transactionLists, upcoming } from './lists';
import { type Pictures, profile, score, services } from './offers';
import { picture, picturesAt } from './pictures';
import { categoryNamed, createState, type FinanceState, proposeSplit } from './state';
import { accountWiseSummary, analysis, categoryGraph, entriesOf } from './summaries';

/**
 * What an operation gets once its envelope is open. It returns a plain object and needs to know
 * nothing of keys, tokens or sealing.
 */
interface SecureCall {
  state: FinanceState;
  now: Date;
  pictures: Pictures;
  /** The customer record with the fields that the sender added. */
  request: Record<string, unknown>;
  tell: Call<FinanceState>['tell'];
}

/** Each operation with its decrypted reply; without a status code of its own it was carried out. */
const secureOperations: Record<string, (call: SecureCall) => object> = {
  // The property names in this table are also the last part of each operation's path, so renaming
  // one changes the address that the program must call.
  getTovrix: ({ state, pictures }) => ({ tovrix: score(state.customer, pictures) }),
  getProfileInfo: ({ state, pictures }) => profile(state.customer, pictures),
  getAnalysis: ({ state, now, pictures }) => analysis(state, now, pictures),
  getServiceRecommendation: ({ pictures }) => ({ serviceRecomendation: services(pictures) }),
  getAllTransactions: ({ state, now, pictures, request }) => ({
    txnsList: transactionLists(state, now, pictures, request),
  }),
  getUpcomingTransactions: ({ state, now, pictures }) => upcoming(state, now, pictures),
  getAccountWiseSummary: ({ state, now, pictures }) => ({
    accountWiseSummary: accountWiseSummary(state, now, pictures),
  }),
  getCatWiseGraphData: ({ state, now, pictures }) => ({
    catWiseGraphData: categoryGraph(state, now, pictures),
  }),
  getCatList: ({ state, pictures }) => ({ catList: categoryCatalogue(state, pictures) }),
  getAllAccounts: ({ state }) => ({ allAccounts: state.customer.accounts }),
  moveTransaction,
  getCatBudgetDistribution,
  createUpdateBudget,
};

function moveTransaction({ state, request, tell }: SecureCall) {
  const ids = request.txnIds as string[];
  const account = String(request.accountNumber ?? 'allAccounts');
  // Entries are looked up within the named account only, so an id from another account is missing
  // here and leads to the refusal below.
  const entries = entriesOf(state, account).filter(entry => ids.includes(entry.id));
  const target = categoryNamed(String(request.targetCatName));
  // All or nothing: this stands before the first change, so a refused request leaves the ledger as
  // it was. An id sent twice is refused too, because two ids then match one entry.
  if (!target || entries.length !== ids.length)
    return refusal('These transactions can’t be moved.');
  // Writes to the ledger's own entries, which is why the next lists and summaries show the new
  // category.
  for (const entry of entries) entry.category = target.name;
  tell(`Moved to ${target.name}: ${entries.map(({ merchant }) => merchant).join(', ')}`);
  return { message: { shortMessage: 'Moved' } };
}

/**
 * Only proposes a split and stores nothing; createUpdateBudget saves what the customer settles on.
 */
function getCatBudgetDistribution({ state, pictures, request }: SecureCall) {
  const total = Number(request.totalBudgetAmt);
  // Written as a negation so that NaN, from a total that isn't a number, is refused along with
  // zero and negative totals.
  if (!(total > 0)) return refusal('Please enter a budget.');
  const chosen = (request.categoryDistribution as { catName: string }[]).map(one => one.catName);
  // An empty choice is passed on as undefined, which leaves the categories to proposeSplit.
  const split = proposeSplit(state.ledger, total, chosen.length > 0 ? chosen : undefined);
  return {
    totalBudgetAmt: total,
    categoryDistribution: Object.entries(split).map(([catName, budgetAmt]) => {
      // The defaults apply to a name that the catalogue doesn't know, so that the row still gets a
      // colour and an icon.
      const { color = '#8e7cc3', drawing = 'grid' } = categoryNamed(catName) ?? {};
      const iconUrl = pictures.drawing(drawing, color);
      return { catName, budgetAmt, color, barColor: [color, '#fdd8b8'], iconUrl };
    }),
  };
}

function createUpdateBudget({ state, now, request, tell }: SecureCall) {
  const rows = request.categoryDistribution as { catName: string; budgetAmt: number }[];
  const total = Number(request.totalBudgetAmt);
  if (!(total > 0) || rows.length === 0) return refusal('This budget can’t be saved.');
  // Keeps the order of the rows, in which the summaries list the categories. If a name occurs
  // twice, the last amount counts.
  const split = Object.fromEntries(rows.map(row => [row.catName, row.budgetAmt]));
  // A changed budget keeps its first month: one that began in January and is saved again in April
  // still covers January. Only a first budget starts with the current month.
  state.budget = { total, split, since: state.budget?.since ?? monthOf(dayOf(now)) };
  tell(`Budget of ₹ ${total} saved`);
  tell(`Its parts: ${rows.map(row => `${row.catName} ₹ ${row.budgetAmt}`).join(', ')}`);
  const desc = 'Your budget is set';
  return { message: { shortMessage: 'Congratulations', desc, iconUrl: '' } };
}

/**
 * Travels sealed and with statusCode 200 like a success; the errorCode is what sets it apart.
 */
function refusal(shortMessage: string) {
  return { errorCode: 'PF-01', message: { shortMessage } };
}

/** Opens the envelope, and refuses what lacks the gateway's key or this start's token. */
function secure(operation: (call: SecureCall) => object) {
  return async (call: Call<FinanceState>): Promise<Answer> => {
    const { state, now, headers, body, address, tell } = call;
    const envelope = body as Sealed & { optionalParam?: unknown };
    // Without an end the token doesn't run out. At exactly tokenEnd it still counts; one
    // millisecond later it doesn't.
    const isOver = now.getTime() > (state.tokenEnd ?? Number.POSITIVE_INFINITY);
    const hasToken = envelope.optionalParam === state.accessToken && !isOver;
    const isKnown = hasToken && headers.apikey === settings.gatewayKey;
    // Answered before the envelope is opened, and unsealed.
    if (!isKnown) return json({ error: 'unauthorized' }, { status: 401 });
    const pictures = picturesAt(address);
    const request = JSON.parse(await open(envelope));
    const reply = operation({ state, now, pictures, request, tell });
    // The reply is spread last, so an operation can replace the 200 with a statusCode of its own.
    return json(await seal(JSON.stringify({ statusCode: 200, ...reply })));
  };
}

/** In seconds. */
const tokenLife = 3600;

const base = '/api/plentora2/v1';
/**
 * Wraps fixed data in the shape that the unsealed routes share. The state plays no part, so a
 * saved budget doesn't change these answers.
 */
const inTheClear = (data: object) => () => json({ results: { kind: 'ok', data } });

export const finance = defineBackEnd<FinanceState>({
  name: 'finance',
  createState,
  operations: {
    'POST /clientcredentials/GenerateAccessToken': ({ state, now, headers, text }) => {
      const client = btoa(`${settings.gatewayKey}:${settings.clientSecret}`);
      const isKnown = headers.authorization === `Basic ${client}`;
      if (!isKnown || text !== 'grant_type=client_credentials') return json({}, { status: 401 });
      // Replaces the former token, so requests that still carry that one get a 401 from now on.
      state.accessToken = crypto.randomUUID();
      // The state keeps milliseconds, hence 3600 × 1000, while expires_in tells the client
      // seconds.
      state.tokenEnd = now.getTime() + tokenLife * 1000;
      return json({ access_token: state.accessToken, expires_in: tokenLife, token_type: 'Bearer' });
    },
    ...Object.fromEntries(
      Object.entries(secureOperations).map(([name, operation]) => [
        `POST ${base}/${name}`,
        secure(operation),
      ]),
    ),
    [`GET ${base}/budgetStep1`]: inTheClear(budgetStep1),
    [`GET ${base}/budgetStep2`]: inTheClear(budgetStep2),
    [`GET ${base}/allTransaction_Merchant_atoz`]: merchantList('asc'),
    [`GET ${base}/allTransaction_Merchant_ztoa`]: merchantList('desc'),
    'GET /sample/characters.json': ({ address }) =>
      json({
        results: ['Asha', 'Ravi', 'Meera', 'Kabir'].map((name, index) => ({
          id: index + 1,
          name,
          status: index % 2 ? 'Away' : 'Here',
          image: picturesAt(address).merchant(name),
        })),
      }),
    'GET /pictures/:name': ({ params, query }) => {
      // An unknown picture yields nothing to send and becomes a 404.
      const svg = picture(params.name ?? '', query);
      return svg ? file(svg, 'image/svg+xml') : json({}, { status: 404 });
    },
  },
});

/**
 * The order is fixed by the route instead of being read from a request. The list is built at each
 * call, so moved transactions appear under their new category.
 */
function merchantList(order: 'asc' | 'desc') {
  return ({ state, now, address }: Call<FinanceState>) => {
    const request = { sortBy: 'merchant', order };
    const txnsList = transactionLists(state, now, picturesAt(address), request);
    return json({ results: { kind: 'ok', data: { txnsList } } });
  };
}
