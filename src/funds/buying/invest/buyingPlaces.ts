import type { OrderValidationRecord, PortfolioHolding, SchemeRecord } from '../../core/records';
import { fetchBuyOrderValidation, fetchSIPOrderValidation } from '../../core/services/schemes';
import type { Answer } from '../../core/services/service';
import { type InvestedFund, offeredMethods } from './investChoice';

/** What is special about buying a fund at one of the places that show funds. */
export interface BuyingPlace {
  /** Why a fund can't be bought here. */
  refusal: (fund: SchemeRecord) => string | undefined;
  /** Of what the client holds, the schemes into whose folios the fund can be bought. Without it, a new folio only. */
  sharedFolios?: (fund: SchemeRecord, held: PortfolioHolding[]) => PortfolioHolding[];
  /** A press on the fund's button is an event of its own. */
  reportsPress?: boolean;
  /** Funds that are still on offer bring their rules along, and each purchase goes through the whole checkout. */
  isNFO?: boolean;
  /** The event of the opening invest sheet. */
  opening?: string;
  /** The account that paid last is chosen already when the next purchase asks for one. */
  remembersAccount?: boolean;
}

type PlaceName = 'dashboard' | 'fundList' | 'holdings' | 'newOffers';

export const buyingPlaces: Record<PlaceName, BuyingPlace> = {
  dashboard: { refusal: withoutMethod, reportsPress: true },
  fundList: { refusal: withoutMethod, sharedFolios: plainOfHouse, remembersAccount: true },
  holdings: { refusal: withoutMethod, sharedFolios: ofHouseUnlessBranded },
  newOffers: {
    refusal: withoutPurchase,
    sharedFolios: plainOfHouse,
    isNFO: true,
    opening: 'nfo_pop_up_landing_page',
  },
};

function withoutMethod(fund: SchemeRecord): string | undefined {
  const isOffered = offeredMethods(fund).length > 0;
  return isOffered ? undefined : 'Investment in this MF is not allowed, kindly invest in other MF.';
}

function withoutPurchase({ PurchaseAllowed }: SchemeRecord): string | undefined {
  return PurchaseAllowed ? undefined : 'Purchase Not allowed';
}

const isPlain = ({ MarivelSIP }: PortfolioHolding) => MarivelSIP === 'No';

function ofHouse({ SCM_AMC_CD }: SchemeRecord, held: PortfolioHolding[]): PortfolioHolding[] {
  return held.filter(holding => holding.SCM_AMC_CD === SCM_AMC_CD);
}

function plainOfHouse(fund: SchemeRecord, held: PortfolioHolding[]): PortfolioHolding[] {
  return ofHouse(fund, held).filter(isPlain);
}

/** More of a branded plan always goes into a new folio. */
function ofHouseUnlessBranded(fund: SchemeRecord, held: PortfolioHolding[]): PortfolioHolding[] {
  const own = held.find(({ SchemeCode }) => SchemeCode === fund.SchemeCode);
  return own && isPlain(own) ? ofHouse(fund, held) : [];
}

/** The folio numbers of some holdings, each once. */
export function folioChoices(holdings: PortfolioHolding[]) {
  const folios = holdings.flatMap(({ FolioData }) => FolioData);
  const numbers = folios.flatMap(({ FolioNo }) => (FolioNo ? [FolioNo] : []));
  return [...new Set(numbers)].map(folio => ({ label: folio, value: folio }));
}

/** What a fund asks of a purchase, in each way in which it can be bought. */
export async function rulesOf(
  fund: InvestedFund,
  { refusal, isNFO }: BuyingPlace,
): Promise<Answer<OrderValidationRecord>> {
  const text = refusal(fund);
  if (text) return { ended: 'refused', text };
  if (isNFO) return { ended: 'done', result: {} };
  const methods = fund.invType ? [fund.invType] : offeredMethods(fund);
  const isOnlySip = methods.every(method => method === 'SIP');
  const answers = await Promise.all([
    ...(isOnlySip ? [] : [fetchBuyOrderValidation(fund.SchemeCode)]),
    ...(methods.includes('SIP') ? [fetchSIPOrderValidation(fund.SchemeCode)] : []),
  ]);
  const rules: OrderValidationRecord = {};
  for (const answer of answers) {
    if (answer.ended !== 'done') return answer;
    Object.assign(rules, answer.result);
  }
  return { ended: 'done', result: isOnlySip ? { ...rules, SCM_PUR_MULTIPLES_AMT: 1 } : rules };
}
