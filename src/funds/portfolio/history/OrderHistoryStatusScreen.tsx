/*
 * Shows the order history in three tabs, one for each outcome. The route params hold both the open
 * tab and each tab's period, so the screen keeps no state of its own: swiping writes the tab into
 * the params, and the next render reads the index back from them. Each tab has its own useOrders,
 * whose result is spread into its OrderHistoryList.
 */
import { useEffect } from 'react';
import { TabView } from 'react-native-tab-view';
import { triggerAPIGTMEvent, triggerOpenGTMEvent } from '../../core/analytics';
import { ScreenContainer, ThemedTabBar } from '../../kit/frames';
import type { DrawerRoutes, DrawerScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { OrderHistoryList } from './OrderHistoryList';
import { useOrders } from './useOrders';

const nothing = (kind: string) =>
  `There are no ${kind} Transactions\n\nHurry up add new transaction!!`;

const tabs = [
  {
    key: 'inProcess',
    title: 'In Process',
    emptyMessage: nothing('Pending'),
    event: 'transaction_history_in_progress',
  },
  {
    key: 'processed',
    title: 'Processed',
    emptyMessage: nothing('Processed'),
    event: 'transaction_history_processed',
  },
  {
    key: 'failed',
    title: 'Failed',
    emptyMessage: nothing('Failed'),
    event: 'transaction_history_failed',
  },
] as const;

/** The client's former orders by what became of them. */
export function OrderHistoryStatusScreen({
  navigation,
  route: { params = {} },
}: DrawerScreenProps & {
  route: { params?: DrawerRoutes['OrderHistory'] };
}) {
  // findIndex gives -1 for a missing or unknown tab, and Math.max turns that into 0, which opens
  // "In Process".
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === params.tab),
  );
  // These are hooks, so all three run on every render in the same order, whichever tab is open. A
  // period missing from the params falls back to the default in useOrders.
  const orders = {
    inProcess: useOrders('inProcess', params.inProcess),
    processed: useOrders('processed', params.processed),
    failed: useOrders('failed', params.failed),
  };

  // Runs for the first tab shown and for each change of index; a new period alone leaves the index
  // as it is and reports nothing.
  useEffect(() => reportTab(tabs[index]?.event), [index]);

  return (
    <ScreenContainer
      ownScroll
      noPadding
      header={
        <ScreenHeader
          navigation={navigation}
          name="Order History Report"
          onBackExit
          onBackHome
          leftIcon="menu"
          rightIcon="cart"
        />
      }
    >
      <TabView
        navigationState={{ index, routes: [...tabs] }}
        onIndexChange={next => navigation.setParams({ tab: tabs[next]?.key })}
        renderTabBar={props => <ThemedTabBar {...props} />}
        renderScene={({ route: { key, emptyMessage } }) => (
          <OrderHistoryList
            type={key}
            emptyMessage={emptyMessage}
            {...orders[key]}
            onChoosePeriod={() =>
              navigation.navigate('ChoosePeriod', {
                type: key,
                selectedPeriod: orders[key].chosen.period,
              })
            }
          />
        )}
      />
    </ScreenContainer>
  );
}

function reportTab(event: string | undefined): void {
  triggerAPIGTMEvent('report_status_landing_page', event);
  triggerOpenGTMEvent({ eventCategory: 'MF_order_history_report', screen_name: 'mutual_fund' });
}
