import {
  type ClientCodeRecord,
  type FolioRecord,
  type Portfolio,
  type PortfolioHolding,
  readPortfolio,
  readScheme,
} from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { setPortfolioDetails } from '../store/actions';
import { store } from '../store/store';
import {
  callService,
  done,
  isAccepted,
  outdate,
  readResponse,
  refused,
  rowsOf,
  unexpected,
} from './service';

const PORTFOLIO = 'portfoliofetch';

/**
 * Loads a client's portfolio, and then the ratings of its schemes. What was known before counts no more: units that may
 * have been sold aren't offered again. After a failure it is null.
 */
export async function fetchPortfolio({ MWIClientCode }: ClientCodeRecord): Promise<void> {
  const { OberlynxID } = Globals;
  const request = { OberlynxID, MWIClientCode, ReferenceNumber: getRandomNumber(6) };
  const kept = (portfolio?: Portfolio | null) =>
    setPortfolioDetails({ [MWIClientCode]: portfolio });
  store.dispatch(kept());
  outdate(PORTFOLIO);
  const answer = await callService({
    path: PORTFOLIO,
    busy: 'portfolioLoading',
    body: request,
    events: PORTFOLIO,
    snapshotOf: PORTFOLIO,
    read(reply) {
      const response = readResponse(reply, readPortfolio);
      if (!isAccepted(response)) {
        return { ...unexpected(response.ErrorDescription), keep: [kept(null)] };
      }
      const [portfolio] = rowsOf(response);
      if (!portfolio?.Portfoliodetails) throw new Error('The reply has no portfolio');
      const Portfoliodetails = holdingsOf(portfolio.Portfoliodetails);
      return done(Portfoliodetails, kept({ ...portfolio, Portfoliodetails }));
    },
    lost: '',
    whenLost: { keep: [kept(null)] },
  });
  if (answer.ended !== 'done') return;
  const SchemeCode = answer.result.map(holding => holding.SchemeCode).join(',');
  if (!SchemeCode) return;
  const ratings = await fetchRatings({ ...request, SchemeCode });
  const portfolio = store.getState().portfolio[MWIClientCode];
  if (portfolio) store.dispatch(kept(withRatings(portfolio, ratings)));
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
