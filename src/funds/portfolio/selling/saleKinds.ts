import type { CardRules } from './folioChoice';
import { type Fault, type Least, saleFault, transferFault } from './quantities';

/** How the ways to take money out of a holding differ on their one road. */
export interface SaleKind {
  /** Its code in cart lines and orders. */
  type: 2 | 3 | 4 | 5;
  /** How the cards fill in their amounts. */
  cardsWith: (least: Least) => CardRules;
  /** What is wrong with an amount. */
  fault: Fault;
  /** What a question about gains has for the quantity that isn't counted in. */
  otherQuantity: '0' | '';
  /** After a failure the page can only be left. The others stay as they are for another try. */
  endsWithFailure?: boolean;
  /** The cart has a line of the same kind and folio. */
  pendingText: string;
  /** That is told when the folio is ticked, not only before anything is sent. */
  warnsAtFolio?: boolean;
}

const textOf = (least: number | undefined) => String(least ?? '');

const PENDING =
  'You have a pending transaction for the same scheme and folio in the cart, please empty the cart or execute the cart';

export const saleKinds = {
  Sell: {
    type: 4,
    cardsWith: () => ({ takesWhole: true, firstAmount: () => '', forgetsOthers: true }),
    fault: saleFault,
    otherQuantity: '0',
    endsWithFailure: true,
    pendingText:
      'You have a pending transaction for the same scheme and folio in cart, please empty the cart or execute the cart.',
  },
  Switch: {
    type: 5,
    cardsWith: least => ({
      takesWhole: true,
      firstAmount: mode => textOf(least[mode]),
    }),
    fault: transferFault('Transfer'),
    otherQuantity: '',
    pendingText: PENDING,
    warnsAtFolio: true,
  },
  SWP: {
    type: 3,
    cardsWith: least => ({ firstAmount: () => textOf(least.Amount) }),
    fault: transferFault('Withraw'),
    otherQuantity: '',
    pendingText: PENDING,
    warnsAtFolio: true,
  },
  STP: {
    type: 2,
    cardsWith: () => ({ firstAmount: () => '' }),
    fault: transferFault('Transfer'),
    otherQuantity: '',
    pendingText: PENDING,
    warnsAtFolio: true,
  },
} satisfies Record<string, SaleKind>;
