import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { isBranded } from '../../core/folios';
import { cartLine, directOrder, type FundData, type Transaction } from '../../core/orderLines';
import type { CartItem, PortfolioHolding } from '../../core/records';
import { fetchCapitalGainLoss } from '../../core/services/selling';
import { store } from '../../core/store/store';
import type { RootNavigation } from '../../navigation/routes';
import { joinsCart } from '../../ordering/joinsCart';
import { refusalsOf } from '../../ordering/refusals';
import { sayAdded, useAddToCart } from '../../ordering/useAddToCart';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { CapitalGainSheet } from './CapitalGainSheet';
import type { FolioAmountEntry } from './folioChoice';
import type { Least } from './quantities';
import type { SaleKind } from './saleKinds';
import { isPending } from './saleLines';
import { useFolios } from './useFolios';

/** The left button puts a sale into the cart, the right one orders it now. */
export type SaleButton = 'cart' | 'now';

/**
 * The one road out of a holding, for sales, switches and the plans of both: what the customer is asked, what the units
 * have gained, and then the cart or the order. `SalePage` shows it.
 *
 *     const road = useSaleRoad(saleKinds.SWP, holding, least);
 *
 *     const sell = (button: SaleButton) =>
 *       road.run(button, { question: { title: 'SWP Confirmation', message }, linesOf });
 */
export function useSaleRoad(kind: SaleKind, holding: PortfolioHolding, least: Least) {
  const navigation = useNavigation<RootNavigation>();
  const order = useSaveOrder();
  const { ask, submit, press, put, tell, confirm } = order;
  const { add } = useAddToCart();
  const folios = useFolios(kind, holding.FolioData, least);
  const [pressed, setPressed] = useState<SaleButton>();
  const [hasFailed, setHasFailed] = useState(false);

  const fail = () => setHasFailed(Boolean(kind.endsWithFailure));

  /** What waits in the cart already can't be ticked again. */
  function tick(entry: FolioAmountEntry, isTicked: boolean) {
    const line = { FundCode: holding.SchemeCode, FolioNo: entry.folio.FolioNo };
    const isWaiting = isPending(store.getState().cart.cartItems, kind, line);
    if (isTicked && kind.warnsAtFolio && isWaiting) return press(() => tell(kind.pendingText));
    folios.tick(entry, isTicked);
  }

  /** What a press on a button starts. Only who orders at once is asked whether they are sure. */
  const run = (button: SaleButton, { question, hindrance, linesOf }: Sale) =>
    press(async () => {
      if (button === 'now' && !(await isSure(question))) return;
      const text = hindrance?.();
      if (text) return tell(text);
      await send(button, linesOf());
    });

  /** Who sells from a folio of the branded plan loses its benefits. */
  async function isSure({ onAsk, ...question }: Question): Promise<boolean> {
    const endsPlan = folios.selected.some(({ folio }) => isBranded(folio));
    if (endsPlan && !(await confirm(endOfPlan))) return false;
    onAsk?.();
    return confirm({ yes: 'Confirm', ...question });
  }

  /** Shows what the units have gained, and puts them into the cart or orders their sale. */
  async function send(button: SaleButton, lines: Transaction[]) {
    setPressed(button);
    const additions = lines.map(counted);
    const isIn = (cart: CartItem[]) => lines.some(line => isPending(cart, kind, line));
    const joins = await ask(joinsCart({ isIn, text: kind.pendingText }));
    if (joins.ended !== 'done') return tell(joins.text);
    if (!(await agreesToGains(lines))) return;
    if (button === 'cart') return addAll(additions, leaveWithCart);
    if (joins.result) return addAll(additions, () => navigation.navigate('Cart'));
    if (!(await order.confirmCutOff(lines.length))) return;
    if ((await order.place(lines.map(directOrder))) === 'failed') fail();
  }

  function leaveWithCart() {
    sayAdded();
    navigation.goBack();
  }

  async function agreesToGains(lines: Transaction[]): Promise<boolean> {
    const questions = lines.map(line => fetchCapitalGainLoss(line, kind.otherQuantity));
    const answers = await ask(Promise.all(questions));
    const refusals = refusalsOf(foliosOf(lines), answers);
    if (refusals) {
      await tell(refusals);
      fail();
      return false;
    }
    const gains = answers.flatMap(answer => (answer.ended === 'done' ? [answer.result] : []));
    return put<boolean>((answer, isOpen) => (
      <CapitalGainSheet
        isModalVisible={isOpen}
        gainLossData={gains}
        onConfirm={() => answer(true)}
        onClose={() => answer(false)}
      />
    ));
  }

  /** Lines that the cart has taken aren't sent again: their folios are no longer ticked. */
  async function addAll(lines: FundData[], goOn: () => void) {
    const answers = await submit(Promise.all(lines.map(add)));
    const refusals = refusalsOf(foliosOf(lines), answers);
    if (!refusals) return goOn();
    const added = lines.filter((_, place) => answers[place]?.ended === 'done');
    for (const entry of folios.selected) {
      if (added.some(({ FolioNo }) => FolioNo === entry.folio.FolioNo)) folios.tick(entry, false);
    }
    await tell(refusals);
    if (added.length === 0) fail();
  }

  return {
    ...order,
    /** Which button was pressed last. */
    pressed,
    /** The page can only be left. */
    hasFailed,
    fail,
    folios: { ...folios, tick },
    run,
  };
}

export type SaleRoad = ReturnType<typeof useSaleRoad>;

interface Sale {
  question: Question;
  /** Says why nothing can be sent as it stands. */
  hindrance?: () => string | undefined;
  linesOf: () => Transaction[];
}

interface Question {
  title: string;
  message: string;
  /** When the question itself comes up. */
  onAsk?: () => void;
}

const endOfPlan = {
  title: 'Marivel Sip Confirmation',
  message:
    'Marivel SIP benefits will be discontinued if you transact in this folio. Are you sure you want to continue?',
  no: 'No',
  yes: 'Yes',
};

/** The cart gets numbers. */
const counted = (line: Transaction): FundData =>
  cartLine({
    ...line,
    CostofInvestment: Number(line.CostofInvestment),
    TxnAmountUnit: Number(line.TxnAmountUnit),
  });

const foliosOf = (lines: Transaction[]) => lines.map(({ FolioNo }) => `Folio Number: ${FolioNo}`);
