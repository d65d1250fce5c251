import { useEffect, useState } from 'react';
import { TabView } from 'react-native-tab-view';
import { isStopSip, orderTypeOf } from '../../core/adviceLines';
import { triggerLandingGTMEvent } from '../../core/analytics';
import type { SaveOrderItem } from '../../core/orderLines';
import type { CartItem, RebalancingLine } from '../../core/records';
import { clientAdvice, clientPortfolio } from '../../core/store/reducers';
import { useMfSelector } from '../../core/store/store';
import { isBuy, isSale } from '../../core/transactionTypes';
import { Button } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { ScreenContainer, ThemedTabBar } from '../../kit/frames';
import { EmptyState, ErrorView } from '../../kit/status';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { chooseDebitAccount } from '../../ordering/debitAccount';
import { joinsCart } from '../../ordering/joinsCart';
import { useSaveOrder } from '../../ordering/useSaveOrder';
import { saleKinds } from '../selling/saleKinds';
import { isPending } from '../selling/saleLines';
import { AssetAllocationCard } from './AssetAllocationCard';
import { RebalancingTabList } from './RebalancingTabList';
import { nextOrder, planTabs } from './rebalancing';
import { currentShares } from './shares';

const TOO_LITTLE = "You do not have sufficient balance, You can't place order at this moment";

/** What the adviser would change in the portfolio, and the button that does it. */
export function RebalancingScreen({ navigation }: FundScreenProps<'Rebalancing'>) {
  const order = useSaveOrder();
  const portfolio = useMfSelector(clientPortfolio);
  const advice = useMfSelector(clientAdvice) ?? noPlan;
  const plan = advice.filter(line => !line.isFollowed);
  const [tabIndex, setTabIndex] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const tabs = planTabs(plan);
  const index = Math.min(tabIndex, tabs.length - 1);
  const canExecute = plan.some(line => isStopSip(line) || orderTypeOf(line) !== undefined);
  const title = tabs[index]?.title.toLowerCase();

  useEffect(() => {
    if (title) triggerLandingGTMEvent(`rebalancing_${title}_landing_page`);
  }, [title]);

  const openFund = ({ amfi_code: amfiCode }: RebalancingLine) =>
    navigation.navigate('FundFactSheet', { amfiCode });

  const execute = () =>
    order.press(async () => {
      const { lines, stops, hasBoth } = nextOrder(plan);
      if (hasBoth) await order.tellBuyFirst(true);
      if (lines.some(isSale) && !(await areFree(lines))) return;
      if (!(await order.confirmCutOff(lines.length + stops.length))) return;
      if (lines.length === 0) return place(lines, stops);
      const hasFolios = lines.every(line => line.FolioNo);
      const atOnce = hasFolios ? () => orderAtOnce(lines, stops) : undefined;
      await order.checkOut(lines, { stopSipData: stops }, atOnce);
    });

  /** What waits in the cart to be sold isn't sold past it, too. */
  async function areFree(sales: SaveOrderItem[]): Promise<boolean> {
    const isIn = (cart: CartItem[]) => sales.some(sale => isPending(cart, saleKinds.Sell, sale));
    const cart = await order.ask(joinsCart({ isIn, text: saleKinds.Sell.pendingText }));
    if (cart.ended !== 'done') await order.tell(cart.text);
    return cart.ended === 'done';
  }

  async function orderAtOnce(lines: SaveOrderItem[], stops: RebalancingLine[]) {
    if (!(await order.mayOrder())) return;
    const account = lines.some(isBuy)
      ? await chooseDebitAccount(lines, order, undefined, TOO_LITTLE)
      : '';
    if (account === undefined) return;
    const paid = lines.map(line => (isBuy(line) ? { ...line, BankAccountNumber: account } : line));
    await place(paid, stops);
  }

  /** After a failure nobody can be sure what was ordered: this page starts nothing more. */
  async function place(lines: SaveOrderItem[], stops: RebalancingLine[]) {
    if ((await order.place(lines, { stops })) === 'failed') setHasFailed(true);
  }

  const isShown = tabs.length > 0 && !hasFailed;
  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={order.isBusy}
      header={
        <ScreenHeader navigation={navigation} name="Rebalancing" leftIcon="back" rightIcon="cart" />
      }
      footer={isShown && <Button label="Execute" disabled={!canExecute} onPress={execute} />}
    >
      {hasFailed && <ErrorView />}
      {tabs.length === 0 && !hasFailed && (
        <EmptyState image="MyMfEmpty" message="Your portfolio is as it should be." />
      )}
      {isShown && (
        <>
          {portfolio && (
            <Box padding="s" gap="s">
              <AssetAllocationCard caption="Current Portfolio" {...currentShares(portfolio)} />
              <AssetAllocationCard
                caption="Suggested Portfolio"
                {...currentShares(portfolio, advice)}
              />
              <Text variant="smallText">
                Portfolio Distribution is after executing given suggestions
              </Text>
            </Box>
          )}
          <TabView
            navigationState={{ index, routes: tabs }}
            onIndexChange={setTabIndex}
            renderTabBar={props => <ThemedTabBar {...props} />}
            renderScene={({ route }) => (
              <RebalancingTabList data={route.rows} onSelectFund={openFund} />
            )}
          />
        </>
      )}
      {order.dialogs}
    </ScreenContainer>
  );
}

const noPlan: RebalancingLine[] = [];
