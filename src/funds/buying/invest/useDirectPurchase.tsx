import { useRef, useState } from 'react';
import { useSteady } from '../../../common/useSteady';
import { snakeCase, triggerAPIGTMEvent, triggerCustomGTMEvent } from '../../core/analytics';
import { folioFlags } from '../../core/folios';
import type { SaveOrderItem } from '../../core/orderLines';
import { clientPortfolio } from '../../core/store/reducers';
import { store } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { chooseDebitAccount } from '../../ordering/debitAccount';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { buyingPlaces, folioChoices, rulesOf } from './buyingPlaces';
import type { InvestedFund } from './investChoice';
import type { InvestOrigin } from './investEvents';
import { useInvestSheet } from './useInvestSheet';

/**
 * Buys a fund past the cart, from the press on its button to the result of the order. The places that show funds differ
 * as `buyingPlaces` says:
 *
 *     const { handleCartPress, selectedItem, isBusy, dialogs } = useDirectPurchase('dashboard');
 *
 *     <FundCard fund={fund} loading={fund === selectedItem} onCartPress={handleCartPress} />
 *     return <ScreenContainer isBusy={isBusy}>{…}{dialogs}</ScreenContainer>;
 */
export function useDirectPurchase(at: keyof typeof buyingPlaces, origin?: InvestOrigin) {
  const place = buyingPlaces[at];
  const { sharedFolios } = place;
  const order = useSaveOrder();
  const invest = useInvestSheet(order);
  // While a fund's rules come, only its own card waits.
  const { ask } = useBank();
  const latest = useRef<{ fund: InvestedFund }>(undefined);
  const [selectedItem, setSelectedItem] = useState<InvestedFund>();
  const lastAccount = useRef<string>(undefined);

  /** Rules that come after the customer has pressed another fund, or gone to another page, open nothing. */
  const handleCartPress = useSteady(async (fund: InvestedFund, isTopRated?: boolean) => {
    if (latest.current?.fund.SchemeCode === fund.SchemeCode) return;
    const press = { fund };
    latest.current = press;
    if (place.reportsPress) reportPress(fund, isTopRated);
    setSelectedItem(fund);
    const rules = await ask(rulesOf(fund, place));
    if (latest.current !== press) return;
    setSelectedItem(undefined);
    await order.press(async () => {
      if (rules.ended !== 'done') return order.tell(rules.text);
      if (place.opening) triggerAPIGTMEvent(place.opening);
      const lines = await invest({
        ...origin,
        portfolioDetails: holdingOf(fund),
        foliosIn: sharedFolios && (held => folioChoices(sharedFolios(fund, held))),
        selectedFund: { ...rules.result, ...fund },
      });
      if (lines) await checkOut(lines);
    });
    if (latest.current === press) latest.current = undefined;
  });

  function checkOut(lines: SaveOrderItem[]) {
    if (place.isNFO) return order.checkOut(lines, { showEmployeeId: false });
    const folios = folioFlags(lines);
    const atOnce = folios.isEveryExitingFolio ? () => orderAtOnce(lines) : undefined;
    return order.checkOut(lines, folios, atOnce);
  }

  async function orderAtOnce(lines: SaveOrderItem[]) {
    const last = place.remembersAccount ? lastAccount : undefined;
    const account = await chooseDebitAccount(lines, order, last);
    if (account) await order.place(lines.map(line => ({ ...line, BankAccountNumber: account })));
  }

  return {
    /** With `isBusy` and `dialogs` for the screen, and what else it asks the bank and the customer. */
    ...order,
    /** What a press on a fund's button does. */
    handleCartPress,
    /** The fund whose rules are asked for at this moment. */
    selectedItem,
  };
}

const holdingOf = (fund: InvestedFund) =>
  clientPortfolio(store.getState())?.Portfoliodetails.find(
    ({ SchemeCode }) => SchemeCode === fund.SchemeCode,
  );

function reportPress({ SCM_SCHEME_NAME }: InvestedFund, isTopRated?: boolean) {
  const action = isTopRated ? 'top_rated_funds_click' : 'buy_now_click';
  triggerCustomGTMEvent(action, snakeCase(SCM_SCHEME_NAME), 'mutual_fund_sip');
}
