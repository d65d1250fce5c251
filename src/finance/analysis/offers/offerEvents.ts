import { type AnalyticsEvent, eventLabelCase } from '../../core/analytics';
import { exclusiveOffers } from '../../core/stores/CuratedStore';

export interface OfferPlace {
  /** The page that shows the card. */
  fromWhere?: string;
  /** The heading of the group that the offer belongs to. */
  productName?: string;
}

/** The pages whose offers are reported by their headings. */
const pages: Record<string, string> = {
  budgetLanding: 'Budget',
  investmentLanding: 'Investment',
};

/** What a press on an offer's button is reported as. */
export function offerClickEvents(
  offer: { heading?: string; productName?: string },
  { fromWhere = '', productName: group }: OfferPlace,
): AnalyticsEvent[] {
  const screen_name = 'BudgetLanding';
  const events: AnalyticsEvent[] = [];
  if (offer.productName) {
    events.push({
      EventCategory: group === exclusiveOffers ? 'AvailExclusiverOffer' : 'Curated_For_You',
      EventAction: `${eventLabelCase(group)}_Click`,
      screen_name,
      EventLabel: eventLabelCase(offer.productName),
    });
  }
  const page = pages[fromWhere];
  if (page && offer.heading) {
    const EventLabel = `${eventLabelCase(offer.heading)}_Click`;
    events.push({ EventCategory: 'Budget_Analyzer', EventAction: page, screen_name, EventLabel });
  }
  return events;
}
