import type {
  FolioRecord,
  OrderValidationRecord,
  Portfolio,
  PortfolioHolding,
  RebalancingLine,
} from '../records';
import { setPortfolioDetails, setRebalancedPortfolio } from '../store/actions';
import { store } from '../store/store';
import { fetchBuyOrderValidation } from './schemes';
import { adviserReply, hasRows, isAccepted, type ServiceResponse, service } from './service';

export interface PortfolioRequest {
  OberlynxID: string;
  MWIClientCode: string;
  ReferenceNumber: number;
}

type PortfolioRow = Omit<Portfolio, 'Portfoliodetails'> & { Portfoliodetails: FolioRecord[] };

/** Loads a client's portfolio, and then the ratings of its schemes. */
export function fetchPortfolio(request: PortfolioRequest) {
  const { MWIClientCode } = request;
  const nothing = setPortfolioDetails({ [MWIClientCode]: null });
  return service({
    path: 'portfoliofetch',
    busy: 'portfolioLoading',
    body: request,
    events: 'portfoliofetch',
    read(reply: ServiceResponse<PortfolioRow>) {
      if (!isAccepted(reply)) {
        return { event: 'success_with_unexpected_response', after: [nothing] };
      }
      if (!hasRows(reply)) throw new Error('The reply has no portfolio');
      const [row] = reply.Data;
      const portfolio = { ...row, Portfoliodetails: holdingsOf(row.Portfoliodetails) };
      const SchemeCode = portfolio.Portfoliodetails.map(holding => holding.SchemeCode).join(',');
      const ratings = fetchPortfolioSearchSheme({ ...request, SchemeCode }, portfolio);
      const stored = setPortfolioDetails({ [MWIClientCode]: portfolio });
      return { after: SchemeCode ? [ratings, stored] : [stored] };
    },
    failed: { after: [nothing] },
  });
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

export function fetchPortfolioSearchSheme(
  request: PortfolioRequest & { SchemeCode: string },
  portfolio: Portfolio,
) {
  return service({
    path: 'GetSearchScheme',
    busy: 'portfolioLoading',
    body: request,
    read(reply: ServiceResponse<Pick<PortfolioHolding, 'SchemeCode' | 'ValueResearchRating'>>) {
      if (!isAccepted(reply) || !hasRows(reply)) return {};
      const rated = portfolio.Portfoliodetails.map(holding => {
        const scheme = reply.Data.find(row => row.SchemeCode === holding.SchemeCode);
        return scheme ? { ...holding, ValueResearchRating: scheme.ValueResearchRating } : holding;
      });
      const withRatings = { ...portfolio, Portfoliodetails: rated };
      return { after: [setPortfolioDetails({ [request.MWIClientCode]: withRatings })] };
    },
    failed: {},
  });
}

interface SuggestedRow extends RebalancingLine {
  SIPDetails?: RebalancingLine[];
}

/** Loads what the adviser suggests to change in a client's portfolio. */
export function fetchRebalancedPortfolio({
  data,
  clientCode,
}: {
  data: object;
  clientCode: string;
}) {
  const nothing = setRebalancedPortfolio({ [clientCode]: null });
  return service({
    path: 'rebalancingdetails',
    busy: 'rebalancingPortfolioLoading',
    body: data,
    read(reply: unknown) {
      const { err_desc, RBDetails } = adviserReply<{
        err_desc?: string;
        RBDetails: SuggestedRow[];
      }>(reply);
      if (err_desc?.trim().toLowerCase() !== 'success') return { after: [nothing] };
      const stopped = RBDetails.filter(isStopSip).flatMap(({ SIPDetails = [], ...row }) =>
        SIPDetails.map(sip => ({ ...row, ...sip })),
      );
      const others = RBDetails.filter(row => !isStopSip(row));
      const validation = fetchBuyOrderValidation({
        schemeCode: others.map(row => row.schemeid).join(','),
        sendResponseArray: true,
        callbackFunc(error, rules) {
          const plan = error ? null : [...others.map(withDividend(rules ?? [])), ...stopped];
          store.dispatch(setRebalancedPortfolio({ [clientCode]: plan }));
        },
      });
      return { after: [validation] };
    },
    failed: { after: [nothing] },
  });
}

const isStopSip = (row: SuggestedRow) => row.txntype?.trim().toLowerCase() === 'stopsip';

const withDividend = (rules: OrderValidationRecord[]) => (line: RebalancingLine) => {
  const rule = rules.find(one => one.SchemeCode === line.schemeid);
  return {
    ...line,
    IsDividend: rule?.IsDividend || 0,
    DividendOption: rule?.DividendOption || 'P',
  };
};
