import { useEffect, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { useKnown } from '../../../common/bankCopy';
import type { Day } from '../../../common/kolkata';
import { triggerAPIGTMEvent, triggerScreenGTMEvent } from '../../core/analytics';
import { folioFlags } from '../../core/folios';
import { earliestStart, hasBegun } from '../../core/orderDays';
import { cartOrder, deletedLine, type FundData, movedLine } from '../../core/orderLines';
import type { CartItem } from '../../core/records';
import { investmentCart } from '../../core/services/cart';
import { declaration } from '../../core/services/fatca';
import { fetchSearchScheme } from '../../core/services/schemes';
import { awaitsOrder } from '../../core/session';
import { useMfSelector } from '../../core/store/store';
import { isBuy, isSale } from '../../core/transactionTypes';
import { Button } from '../../kit/Button';
import { CalendarPicker } from '../../kit/CalendarPicker';
import { ScreenContainer, ThemedTabBar } from '../../kit/frames';
import { EmptyState, ErrorView } from '../../kit/status';
import { returnToTab } from '../../navigation/enter';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { useAddToCart } from '../../ordering/useAddToCart';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { CartTabContent } from './CartTabContent';
import { cartTabs } from './cartLines';
import { fetchStartRules } from './startRules';

const TOO_LATE =
  'The schemes in the cart has an older SIP start date, Kindly select a valid date to process further';

/** The client's cart, as the server holds it. */
export function CartScreen({ navigation }: FundScreenProps<'Cart'>) {
  const order = useSaveOrder();
  const { add, isLoading: isChanging } = useAddToCart();
  const client = useMfSelector(state => state.user.clientCode);
  const cart = useMfSelector(state => state.cart.investmentCartItems);
  const { is: known } = useKnown(investmentCart);
  const { failure } = investmentCart;
  // With a code the bank may say that there is nothing. Who looks for an order of his reads its own words instead.
  const isUnclear = cart.length === 0 && awaitsOrder();
  const state = known === 'missing' && failure?.ended === 'refused' && !isUnclear ? 'here' : known;
  const [tab, setTab] = useState(0);
  const [isTicked, setIsTicked] = useState(false);
  const tabs = cartTabs(cart);
  const hasBuys = cart.some(isBuy);
  const isShown = state === 'here' && tabs.length > 0;
  const { ask, press, put, tell } = order;

  /** What was known of it may have been ordered elsewhere. */
  async function load() {
    const answer = await ask(investmentCart.changed());
    if (answer.ended !== 'done') await tell(answer.text);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what the store holds when the page opens
  useEffect(() => {
    triggerAPIGTMEvent('cart_landing_page');
    if (cart.length === 0) triggerAPIGTMEvent('empty_cart_landing_page');
    for (const { title } of tabs) report(title.toLowerCase());
    load();
    declaration.load();
  }, []);

  async function change(line: FundData) {
    const answer = await add(line);
    if (answer.ended !== 'done') return tell(answer.text);
    await ask(investmentCart.load());
  }

  const remove = (item: CartItem) =>
    press(async () => {
      triggerAPIGTMEvent('empty_cart_confirmation_landing_page');
      const isSure = await order.confirm({
        title: 'Delete Confirmation',
        message: 'Are you sure you want to delete this scheme?',
        yes: 'Ok',
      });
      if (isSure) await change(deletedLine(item));
    });

  const changeStart = (item: CartItem) =>
    press(async () => {
      const rules = await ask(fetchStartRules(item));
      if (rules.ended !== 'done') return tell(rules.text);
      const { days, offerCloses } = rules.result;
      const start = await put<Day | undefined>((answer, isOpen) => (
        <CalendarPicker
          isModalVisible={isOpen}
          minDate={earliestStart(client, offerCloses)}
          enabledDates={days}
          onDateSelect={answer}
          onClose={() => answer(undefined)}
        />
      ));
      if (start) await change(movedLine(item, start));
    });

  const openFund = (amfiCode: string | undefined) =>
    navigation.navigate('FundFactSheet', { amfiCode });

  const openIncomeFund = (item: CartItem) =>
    press(async () => {
      const answer = await ask(fetchSearchScheme(item.MarivelSWPSchemeCode ?? ''));
      if (answer.ended === 'done') openFund(answer.result.Amficode);
      else await tell(answer.text);
    });

  const placeOrder = () =>
    press(async () => {
      if (hasBuys && cart.some(isSale)) await order.tellBuyFirst();
      if (cart.some(hasBegun)) return tell(TOO_LATE);
      triggerAPIGTMEvent('buy_alert_landing_page');
      if (!(await order.confirmCutOff(cart.length))) return;
      report('place_order_CTA');
      if (!hasBuys) return order.place(cart.filter(isSale).map(cartOrder));
      if (!(await order.mayOrder())) return;
      navigation.navigate('FatcaNomination', { showEmployeeId: true, ...folioFlags(cart) });
    });

  function buyMore() {
    report('buy_more_funds_CTA');
    returnToTab(navigation, 'PopularInvestment');
  }

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={isChanging || order.isBusy}
      header={<ScreenHeader navigation={navigation} name="Cart" leftIcon="back" rightIcon="cart" />}
      footer={
        isShown && (
          <Button
            multiple
            leftLabel="Buy More Funds"
            leftOnPress={buyMore}
            label="Place Order"
            disabled={!isTicked}
            onPress={placeOrder}
          />
        )
      }
    >
      {state === 'missing' && <ErrorView message={failure?.text} onRetry={() => press(load)} />}
      {state === 'here' && !isShown && (
        <EmptyState
          message={'YOUR CART SEEMS EMPTY\nHurry up and start transacting.'}
          buttonLabel="Add Transaction"
          onButtonPress={buyMore}
        />
      )}
      {isShown && (
        <TabView
          navigationState={{ index: Math.min(tab, tabs.length - 1), routes: tabs }}
          onIndexChange={setTab}
          renderTabBar={props => <ThemedTabBar {...props} />}
          renderScene={({ route }) => (
            <CartTabContent
              lines={route.lines}
              actions={{ openFund, openIncomeFund, changeStart, remove }}
              hasBuys={hasBuys}
              isTicked={isTicked}
              onTick={setIsTicked}
            />
          )}
        />
      )}
      {order.dialogs}
    </ScreenContainer>
  );
}

const report = (eventAction: string) => triggerScreenGTMEvent('MF_cart_screen', { eventAction });
