import {
  snakeCase,
  triggerAPIGTMEvent,
  triggerCleverTapEvent,
  triggerScreenGTMEvent,
} from '../../core/analytics';
import { crmPriority } from '../../core/crmPriority';
import { updateCrmScreens } from '../../core/store/actions';
import { store } from '../../core/store/store';

/** From where a customer invests, as analytics tells the places apart. */
export interface InvestOrigin {
  /** The tab of a list of top-rated funds: "equity", "debt" or "balanced". */
  eventAction?: string;
  eventCategory?: string;
  /** The list of balanced funds. */
  isBalanced?: boolean;
  /** The holdings. */
  isMYMF?: boolean;
}

export function reportLanding(method: string, { isBalanced }: InvestOrigin): void {
  if (isBalanced) {
    triggerAPIGTMEvent('popular_investment', `balance_fund_mf_${method}_landing_page`);
  } else {
    triggerAPIGTMEvent(`invest_more_${method.toLowerCase()}_landing_page`);
  }
}

/** Lists of top-rated funds want to know every choice. */
export function reportChoice(choice: string, fund: string, { eventAction: tab }: InvestOrigin) {
  if (!tab) return;
  triggerScreenGTMEvent(topFunds(tab), {
    eventAction: `${tab}_${snakeCase(fund)}`,
    eventLabel: choice,
  });
}

export const topFunds = (tab: string) => `MF_${tab}_top_funds`;

const buttons = {
  addToCart: {
    step: crmPriority.AddToCart,
    cleverTap: 'MF Add to Cart',
    action: 'add_to_cart',
    label: 'Add_to_cart',
  },
  buyNow: {
    step: crmPriority.BuyNow,
    cleverTap: 'MF Buy Now',
    action: 'buy_now',
    label: 'Buy_Now',
  },
};

export type InvestButton = keyof typeof buttons;

/** A button that leads on: a step towards an order, too. */
export function reportButton(
  button: InvestButton,
  { fund, method, amount }: { fund: string; method: string; amount: string },
  { eventAction: tab, eventCategory, isMYMF }: InvestOrigin,
): void {
  const { step, cleverTap, action, label } = buttons[button];
  store.dispatch(updateCrmScreens(step));
  triggerCleverTapEvent({ eventname: cleverTap });
  if (tab) {
    triggerScreenGTMEvent(topFunds(tab), { eventAction: action });
  } else if (eventCategory) {
    triggerScreenGTMEvent(isMYMF ? `${eventCategory}_${method}` : eventCategory, {
      eventLabel: label,
      eventAction: `${snakeCase(fund)}_${method}`,
      investment_amount: amount,
    });
  }
}
