import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { type Month, monthOfKey, monthOption, thisMonth } from '../../core/months';
import { useStores } from '../../core/stores/StoreContext';
import { palette, Text } from '../../kit';
import { AppContext } from '../choices';
import { AnalysisTabBar } from './AnalysisTabBar';
import { allAccounts, analysisTabs, recordOf, recordsOfMonth, type TabKey } from './analysisTabs';
import { TabPage } from './TabPage';
import { useTabReports } from './useTabReports';

interface TabViewBudgetProps {
  account: string;
  /** The month of the ring strip; it counts once there is a budget. */
  currentMonth?: Month;
  /** The tab that shows first. */
  fromWhere?: TabKey;
  /** The view of the budget that shows first. */
  toTab?: string;
}

/** A month of an account: what came in, went out, was left and was invested, a tab each. */
export const TabViewBudget = observer(function TabViewBudget(props: TabViewBudgetProps) {
  const { account, currentMonth, fromWhere = 'income', toTab } = props;
  const { AccountWiseSummary, BudgetStore } = useStores();
  const { width } = useWindowDimensions();
  const [pickerMonth, setPickerMonth] = useState(thisMonth);
  const [chosen, choose] = useState(fromWhere);
  const hasBudget = BudgetStore.budget.isBudgetCreated === true;
  const month = hasBudget ? currentMonth : pickerMonth;
  const { reportPress, reportPage } = useTabReports(month);

  const summary = getSnapshot(AccountWiseSummary.data).find(one => one.accountNumber === account);
  const records = recordsOfMonth(summary, { month, hasBudget });
  const isAll = account === allAccounts;
  const hasCashFlow =
    isAll || !currentMonth || recordOf(summary?.balance.txnSummary, currentMonth) !== undefined;
  const tabs = analysisTabs(records, { hasCashFlow });
  const place = tabs.findIndex(({ key }) => key === chosen);
  // A tab that this account lacks gives way to the last one.
  const index = place < 0 ? tabs.length - 1 : place;
  const shown = tabs[index]?.key ?? 'income';
  const monthData = (summary?.income.txnSummary ?? []).map(one =>
    monthOption(one.month ?? 0, one.year ?? 0),
  );

  function followPage(position: number) {
    const key = tabs[position]?.key;
    if (!key) return;
    reportPage(key);
    choose(key);
  }

  return (
    <AppContext
      value={{ tab: shown === 'balance' ? (records.budget ? 'Budget' : 'Balance') : shown }}
    >
      <TabView
        navigationState={{ index, routes: tabs }}
        initialLayout={{ width }}
        lazy
        swipeEnabled={false}
        pagerStyle={styles.pages}
        onIndexChange={followPage}
        renderLazyPlaceholder={() => <Text text="Loading..." style={styles.placeholder} />}
        renderTabBar={({ jumpTo }) => (
          <AnalysisTabBar
            tabs={tabs}
            index={index}
            onPress={key => {
              reportPress(key);
              jumpTo(key);
            }}
          />
        )}
        renderScene={({ route }) => (
          <TabPage
            tab={route.key}
            {...{ summary, records, monthData, toTab }}
            parentTabCall={key => setPickerMonth(shown => monthOfKey(key) ?? shown)}
          />
        )}
      />
    </AppContext>
  );
});

const styles = StyleSheet.create({
  pages: { backgroundColor: palette.white },
  placeholder: { padding: 24, textAlign: 'center' },
});
