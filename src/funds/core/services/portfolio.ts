import { type JsonRecord, recordsOf, textOf } from '../../../common/reading';
import {
  type ClientCodeRecord,
  type FolioRecord,
  type OrderValidationRecord,
  type Portfolio,
  type PortfolioHolding,
  type RebalancingLine,
  readPortfolio,
  readRebalancingLine,
  readScheme,
} from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { setPortfolioDetails, setRebalancedPortfolio } from '../store/actions';
import { store } from '../store/store';
import { fetchBuyOrderValidations } from './schemes';
import {
  callService,
  done,
  isAccepted,
  readAdviserReply,
  readResponse,
  refused,
  rowsOf,
  unexpected,
} from './service';

/** Loads a client's portfolio, and then the ratings of its schemes. */
export async function fetchPortfolio({ MWIClientCode }: ClientCodeRecord): Promise<void> {
  const { OberlynxID } = Globals;
  const request = { OberlynxID, MWIClientCode, ReferenceNumber: getRandomNumber(6) };
  const keep = (portfolio: Portfolio | null) =>
    store.dispatch(setPortfolioDetails({ [MWIClientCode]: portfolio }));
  const answer = await callService({
    path: 'portfoliofetch',
    busy: 'portfolioLoading',
    body: request,
    events: 'portfoliofetch',
    read(reply) {
      const response = readResponse(reply, readPortfolio);
      if (!isAccepted(response)) return unexpected(response.ErrorDescription);
      const [portfolio] = rowsOf(response);
      if (!portfolio?.Portfoliodetails) throw new Error('The reply has no portfolio');
      return done({ ...portfolio, Portfoliodetails: holdingsOf(portfolio.Portfoliodetails) });
    },
    lost: '',
  });
  if (answer.ended !== 'done') return void keep(null);
  const portfolio = answer.result;
  keep(portfolio);
  const SchemeCode = portfolio.Portfoliodetails.map(holding => holding.SchemeCode).join(',');
  if (SchemeCode) keep(withRatings(portfolio, await fetchRatings({ ...request, SchemeCode })));
}

/** The rows come flat: level 0 is a scheme, level 1 one of its folios. */
function holdingsOf(rows: FolioRecord[]): PortfolioHolding[] {
  const schemes = rows.filter(row => Number(row.PortfolioLevel) === 0);
  const folios = rows.filter(row => Number(row.PortfolioLevel) === 1);
  const codes = schemes.map(row => row.SchemeCode);
  return schemes
    .filter((row, index) => codes.indexOf(row.SchemeCode) === index)
    .map(row => ({
      ...row,
      FolioData: folios.filter(folio => folio.SchemeCode === row.SchemeCode),
    }))
    .sort((one, other) => Number(other.CurrentValue) - Number(one.CurrentValue));
}

type Rating = Pick<PortfolioHolding, 'SchemeCode' | 'ValueResearchRating'>;

async function fetchRatings(request: object): Promise<Rating[]> {
  const answer = await callService({
    path: 'GetSearchScheme',
    busy: 'portfolioLoading',
    body: request,
    read(reply) {
      const response = readResponse(reply, readScheme);
      return isAccepted(response) ? done(rowsOf(response)) : refused(response.ErrorDescription);
    },
    lost: '',
  });
  return answer.ended === 'done' ? answer.result : [];
}

function withRatings(portfolio: Portfolio, ratings: Rating[]): Portfolio {
  const Portfoliodetails = portfolio.Portfoliodetails.map(holding => {
    const rating = ratings.find(({ SchemeCode }) => SchemeCode === holding.SchemeCode);
    return rating ? { ...holding, ValueResearchRating: rating.ValueResearchRating } : holding;
  });
  return { ...portfolio, Portfoliodetails };
}

/** Loads what the adviser suggests to change in a client's portfolio. */
export async function fetchRebalancedPortfolio(data: object, clientCode: string): Promise<void> {
  const answer = await callService({
    path: 'rebalancingdetails',
    busy: 'rebalancingPortfolioLoading',
    body: data,
    read(reply) {
      const { err_desc, RBDetails } = readAdviserReply(reply);
      if (wordOf(err_desc) !== 'success') return refused(textOf(err_desc));
      const rows = recordsOf(RBDetails, readSuggestion);
      if (!rows) throw new Error('The reply has no plan');
      return done(rows);
    },
    lost: '',
  });
  const plan = answer.ended === 'done' ? await planOf(answer.result) : null;
  store.dispatch(setRebalancedPortfolio({ [clientCode]: plan }));
}

const readSuggestion = (row: unknown): RebalancingLine => readRebalancingLine(row);
const wordOf = (value: unknown) => textOf(value).trim().toLowerCase();

/** The purchases, sales and switches first, then a line for each SIP to stop. */
async function planOf(rows: RebalancingLine[]): Promise<RebalancingLine[] | null> {
  const isStopSip = (row: RebalancingLine) => wordOf(row.txntype) === 'stopsip';
  const stopped = rows.filter(isStopSip).flatMap(({ SIPDetails, ...row }) => {
    const sips = recordsOf(SIPDetails, readRebalancingLine) ?? [];
    return sips.map((sip): JsonRecord => ({ ...row, ...sip }));
  });
  const others = rows.filter(row => !isStopSip(row));
  const rules = await fetchBuyOrderValidations(others.map(row => row.schemeid ?? ''));
  return rules.ended === 'done' ? [...others.map(withDividend(rules.result)), ...stopped] : null;
}

const withDividend = (rules: OrderValidationRecord[]) => (line: RebalancingLine) => {
  const rule = rules.find(one => one.SchemeCode === line.schemeid);
  return {
    ...line,
    IsDividend: rule?.IsDividend || 0,
    DividendOption: rule?.DividendOption || 'P',
  };
};
