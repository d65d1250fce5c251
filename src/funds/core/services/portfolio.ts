import {
  type FolioRecord,
  type Portfolio,
  type PortfolioHolding,
  readPortfolio,
  readScheme,
} from '../records';
import { setPortfolioDetails } from '../store/actions';
import {
  asClient,
  callService,
  done,
  isAccepted,
  keepInStore,
  readResponse,
  refused,
  rowsOf,
  unexpected,
} from './service';

const PORTFOLIO = 'portfoliofetch';

/** An empty list is the bank's own word: who has no funds has no portfolio either. */
const noFunds = readPortfolio({ Portfoliodetails: [] });

/** The reference of the last request for each client code: the answer to an earlier one counts no more. */
const latest: Record<string, number> = {};

/**
 * Loads the client's portfolio, and then the ratings of its schemes. What was known before counts no more: units that may
 * have been sold aren't offered again. After a failure it is null.
 */
export async function fetchPortfolio(): Promise<void> {
  const request = asClient(6);
  const { MWIClientCode = '', ReferenceNumber } = request;
  const keep = (portfolio?: Portfolio | null) =>
    keepInStore(setPortfolioDetails({ [MWIClientCode]: portfolio }));
  keep();
  latest[MWIClientCode] = ReferenceNumber;
  const answer = await callService({
    path: PORTFOLIO,
    body: request,
    events: PORTFOLIO,
    read(reply) {
      const response = readResponse(reply, readPortfolio);
      if (!isAccepted(response)) return unexpected(response.ErrorDescription);
      const [portfolio = noFunds] = rowsOf(response);
      if (!portfolio.Portfoliodetails) throw new Error('The reply has no portfolio');
      return done({ ...portfolio, Portfoliodetails: holdingsOf(portfolio.Portfoliodetails) });
    },
    lost: '',
  });
  if (latest[MWIClientCode] !== ReferenceNumber) return;
  if (answer.ended !== 'done') return keep(null);
  keep(answer.result);
  const SchemeCode = answer.result.Portfoliodetails.map(holding => holding.SchemeCode).join(',');
  if (!SchemeCode) return;
  const ratings = await fetchRatings({ ...request, SchemeCode });
  if (latest[MWIClientCode] === ReferenceNumber) keep(withRatings(answer.result, ratings));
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
