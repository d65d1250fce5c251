import { useNavigation } from '@react-navigation/native';
import { returnTo } from '../../common/navigation';
import { kycRefusal } from '../core/clientKinds';
import { notLoaded } from '../core/failureTexts';
import { checkFolioMobValidation, checkFolioValidation, type FolioReply } from '../core/folios';
import { hasBegun } from '../core/orderDays';
import type { SaveOrderItem } from '../core/orderLines';
import type { RebalancingLine } from '../core/records';
import { adviceIn, followAdvice, noteAdvice } from '../core/services/advice';
import { investmentCart, reloadCart } from '../core/services/cart';
import { declaration } from '../core/services/fatca';
import { cvlCheck } from '../core/services/kyc';
import { type OrderRow, saveOrder } from '../core/services/orders';
import { fetchFolioMobileDetails } from '../core/services/otp';
import { fetchPortfolio } from '../core/services/portfolio';
import { renewOrderHistory } from '../core/services/reports';
import { type Answer, clientCode, selectedClient } from '../core/services/service';
import { stopSelectedTransaction } from '../core/services/systematic';
import { Globals, isRetailCustomer } from '../core/session';
import { setOrdering, updateCrmOrderStatus } from '../core/store/actions';
import { store } from '../core/store/store';
import { isBuy, isSale } from '../core/transactionTypes';
import { useBank } from '../core/useBank';
import { useQuestions } from '../kit/useQuestions';
import { returnToTab } from '../navigation/enter';
import type { RootNavigation, RootRoutes } from '../navigation/routes';
import { CutOffAlertModal } from './CutOffAlertModal';
import { isPlaced, orderStatus, outcomeOf, stopStatus } from './orderStatus';
import { FolioSheet, PasswordSheet } from './TwoFactorModal';

interface Placing {
  /** A purchase needs a one-time password too. Sales always do. */
  withPassword?: boolean;
  /** Running SIPs that stop once something of the order is placed. */
  stops?: RebalancingLine[];
}

/**
 * How a press for an order ended. "failed" is the bank's doing, "stopped" the customer's or that of a rule. After "left"
 * the customer is on another page, which none leads back from.
 */
type Ending = 'left' | 'failed' | 'stopped';

const nothingOrdered: Answer<OrderRow[]> = { ended: 'done', result: [] };
const notAsked: Answer<never> = { ended: 'refused', text: '' };

const isHis = (code: string) => code === clientCode();

const TOO_LATE = 'The start date has passed by now. Please choose a later one.';

const CART_CHANGED = 'Your cart has changed meanwhile. Please look into it before you order.';

const LAST_ORDER =
  'Your last order may have been placed. Please check your order history before you order again.';

/** How long the result takes to come up after the answer. */
const RESULT_PAUSE = 500;

/**
 * The one road of every order, from the press to the result page. What stops it tells the customer why. It has the lock
 * and the dialogs of its screen:
 *
 *     const { press, confirmCutOff, place, isBusy, dialogs } = useSaveOrder();
 *
 *     const sell = () =>
 *       press(async () => {
 *         if (await confirmCutOff(lines.length)) await place(lines);
 *       });
 *
 *     return <ScreenContainer isBusy={isBusy}>{…}{dialogs}</ScreenContainer>;
 */
export function useSaveOrder() {
  const navigation = useNavigation<RootNavigation>();
  const { ask, submit, pause, press, isBusy } = useBank();
  const { put, tell, confirm, dialogs } = useQuestions();

  /** Says that purchases go first, for orders that have sales beside them. */
  const tellBuyFirst = (isRebalancing = false) =>
    put<void>((answer, isOpen) => (
      <CutOffAlertModal
        cutoffVisible={isOpen}
        isBuySell
        isRebalancing={isRebalancing}
        onOkPress={answer}
      />
    ));

  const confirmCutOff = (count = 1) =>
    put<boolean>((answer, isOpen) => (
      <CutOffAlertModal
        cutoffVisible={isOpen}
        count={count}
        onOkPress={() => answer(true)}
        onCancelPress={() => answer(false)}
      />
    ));

  /**
   * Whether the start of these lines and the client's KYC allow an order. A refusal by the KYC may be no more than an
   * answer that is late or got lost.
   */
  async function mayOrder(lines: SaveOrderItem[] = []): Promise<boolean> {
    const client = selectedClient();
    let refusal = kycRefusal(client, store.getState().cvl.cvlStatus);
    if (refusal) refusal = kycRefusal(client, await ask(cvlCheck(client?.Pan_no)));
    if (lines.some(hasBegun)) refusal = TOO_LATE;
    if (refusal) await tell(refusal);
    return !refusal;
  }

  /** Whether the cart still has these lines as they are: what he has ordered from another phone has left it. */
  async function areInCart(lines: SaveOrderItem[]): Promise<boolean> {
    const cart = await ask(investmentCart.load());
    if (cart.ended !== 'done') {
      await tell(notLoaded('cart'));
      return false;
    }
    const isThere = ({ ICDID, StartDate }: SaveOrderItem) =>
      cart.result.some(line => line.ICDID === ICDID && line.StartDate === StartDate);
    if (lines.every(isThere)) return true;
    await tell(CART_CHANGED);
    returnTo(navigation, 'Cart');
    return false;
  }

  /** When the program began anew before the customer read how his last order ended, he decides. */
  async function knowsOfLastOrder(): Promise<boolean> {
    if (Globals.orders.find(isHis) === undefined) return true;
    Globals.openOrders.note(clientCode());
    const goesOn = await confirm({ message: LAST_ORDER, no: 'Order History', yes: 'Proceed' });
    if (!goesOn) {
      Globals.orders.strikeOut(isHis);
      showHistory();
    }
    return goesOn;
  }

  /**
   * Leads an order on to its checkout, which shows what the client has declared. When the bank has all of it, he may
   * order at once instead; a retail customer always sees the checkout.
   */
  async function checkOut(
    lines: SaveOrderItem[],
    params?: RootRoutes['FatcaNomination'],
    orderAtOnce?: () => Promise<unknown>,
  ) {
    const declared = await ask(declaration.load());
    if (declared.ended !== 'done') return tell(declared.text);
    const hasAll = declared.result.isValid && !store.getState().fatca.hasDeclared;
    if (orderAtOnce && hasAll && !isRetailCustomer()) return orderAtOnce();
    const order = { saveOrderData: lines, showEmployeeId: true };
    navigation.navigate('FatcaNomination', { ...order, ...params });
  }

  /** Places an order and shows what became of it. Without lines there are only plans to stop. */
  async function place(
    lines: SaveOrderItem[],
    { withPassword = false, stops = [] }: Placing = {},
  ): Promise<Ending> {
    const hindrance = await hindranceOf(lines, withPassword);
    if (hindrance) return hindrance;
    // Only now has he done what he chose: who closes the app before is asked again.
    Globals.orders.strikeOut(isHis);
    const strikeOut = Globals.orders.note(clientCode());
    const offerAgain = noteAdvice(lines.flatMap(adviceIn));
    store.dispatch(setOrdering(true));
    const answer = lines.length > 0 ? await submit(saveOrder(lines)) : nothingOrdered;
    offerAgain();
    if (answer.ended === 'refused') {
      strikeOut();
      await tell(answer.text);
      store.dispatch(setOrdering(false));
      return 'failed';
    }
    // The folios say what is being sold, so that nobody sells the same units again.
    if (lines.some(isSale)) fetchPortfolio();
    const placed = orderStatus(lines, answer.ended === 'done' ? answer.result : []);
    if (placed.some(line => !line.description)) Globals.openOrders.note(clientCode());
    followAdvice(placed.filter(line => outcomeOf(line) !== 'refused').flatMap(adviceIn));
    if (answer.ended === 'unknown') {
      await tellMaybePlaced(answer.text);
      store.dispatch(setOrdering(false));
      strikeOut();
      return 'left';
    }
    // SIPs make way for what was placed. When all of it was refused, they run on.
    const canStop = stops.length > 0 && (lines.length === 0 || placed.some(isPlaced));
    const ids = stops.map(({ requestid = '' }) => requestid);
    const answered = canStop ? await submit(stopSelectedTransaction(ids, 'SIP')) : notAsked;
    const stopped = stopStatus(stops, answered);
    // The loader stays: nobody leaves between an order and its result.
    await submit(pause(RESULT_PAUSE));
    navigation.navigate('CartOrderStatus', { orderStatus: [...placed, ...stopped] });
    strikeOut();
    // While an order is noted, no code of the bank counts as "none".
    renewOrderHistory();
    return 'left';
  }

  /** All that is asked before an order goes out; how it ended, if it doesn't go. */
  async function hindranceOf(
    lines: SaveOrderItem[],
    withPassword: boolean,
  ): Promise<Ending | undefined> {
    if (lines.length > 0 && !(await mayOrder(lines))) return 'stopped';
    const ofCart = lines.filter(({ AddtoCart }) => AddtoCart === 0);
    if (ofCart.length > 0 && !(await areInCart(ofCart))) return 'stopped';
    if (!(await knowsOfLastOrder())) return 'left';
    const isLeadOver = lines.some(line => line.TransactionType === 0 || line.TransactionType === 1);
    if (isLeadOver) store.dispatch(updateCrmOrderStatus(true));
    const sales = lines.filter(isSale);
    if (!withPassword && sales.length === 0) return undefined;
    const hindrance = await folioHindrance(sales);
    if (hindrance) return hindrance;
    const goesOut = (await passesPassword(lines)) && (await mayOrder(lines));
    return goesOut ? undefined : 'stopped';
  }

  /** A one-time password for a sale goes to the one number that all its folios have. */
  async function folioHindrance(sales: SaveOrderItem[]): Promise<Ending | undefined> {
    if (sales.length === 0) return undefined;
    const answer = await ask(fetchFolioMobileDetails(sales.map(({ FolioNo = '' }) => FolioNo)));
    if (answer.ended !== 'done') {
      await tell(answer.text);
      return 'failed';
    }
    const { result: reply } = answer;
    if (!(await putFolios('numbers', reply))) return 'stopped';
    if (checkFolioMobValidation(reply) && checkFolioValidation(reply)) return undefined;
    await putFolios(checkFolioMobValidation(reply) ? 'mismatch' : 'invalid', reply);
    return 'stopped';
  }

  const putFolios = (about: 'numbers' | 'invalid' | 'mismatch', reply: FolioReply) =>
    put<boolean>((answer, isOpen) => (
      <FolioSheet
        isVisible={isOpen}
        about={about}
        reply={reply}
        onOk={() => answer(true)}
        onCancel={() => answer(false)}
      />
    ));

  const passesPassword = (lines: SaveOrderItem[]) =>
    put<boolean>((answer, isOpen) => (
      <PasswordSheet
        isVisible={isOpen}
        isBuyType={lines.some(isBuy)}
        isSellType={lines.some(isSale)}
        onVerified={() => answer(true)}
        onCancel={() => answer(false)}
      />
    ));

  /** The order may have been placed. As after a result, no page stays behind that could place it again. */
  async function tellMaybePlaced(text: string) {
    const looks = await confirm({ message: text, no: 'Ok', yes: 'Order History' });
    if (looks) showHistory();
    else returnToTab(navigation, 'HomeScreen');
    reloadCart();
  }

  /** The last orders, whatever the customer has looked at before. */
  const showHistory = () =>
    returnTo(navigation, 'AppDrawer', { screen: 'OrderHistory', params: undefined, merge: false });

  return {
    /** For everything else that the screen asks the bank and the customer. */
    ask,
    submit,
    pause,
    press,
    put,
    tell,
    confirm,
    isBusy,
    tellBuyFirst,
    confirmCutOff,
    mayOrder,
    checkOut,
    place,
    /** To be drawn in the screen. */
    dialogs,
  };
}
