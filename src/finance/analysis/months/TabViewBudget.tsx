/*
 * Holds the chosen tab and the picker's month, and cuts the account's summary down to the records
 * of the month that counts. From these records come the tabs with their amounts and the page of
 * each tab. Two contexts carry the state down: one gives the month picker its value and setter,
 * the other tells pages which tab is in front. A tab press is reported first, then moves the tab
 * view, which calls back with the new position.
 */
import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { usePageWidth } from '../../../common/pageSides';
import { type Month, monthOfKey, monthOption, thisMonth } from '../../core/months';
import { useStores } from '../../core/stores/StoreContext';
import { palette, Text } from '../../kit';
import { AnalysisTabBar } from './AnalysisTabBar';
import {
  analysisTabs,
  hasCashFlowTab,
  type MonthRecords,
  recordsOfMonth,
  type TabKey,
} from './analysisTabs';
import { type AnalysisTabName, AppContext, DropDownContext } from './choices';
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
  const width = usePageWidth();
  const [pickerMonth, setPickerMonth] = useState(thisMonth);
  // The key is kept, not the position, because positions shift: investments are at 3 with a cash
  // flow tab and at 2 without. fromWhere counts at the first render only.
  const [chosen, choose] = useState(fromWhere);
  const { hasBudget } = BudgetStore;
  // With a budget but no ring month this is undefined, and every record of the month is then
  // missing.
  const month = hasBudget ? currentMonth : pickerMonth;
  const { reportPress, reportPage } = useTabReports(month);

  const summary = getSnapshot(AccountWiseSummary.data).find(one => one.accountNumber === account);
  const records = recordsOfMonth(summary, { month, hasBudget });
  // The months on offer come from the income series alone, whichever tab is in front.
  const monthData = (summary?.income.txnSummary ?? []).map(optionOf);
  // The month of the rings decides here, not the picker's, so picking a month neither adds nor
  // removes the tab.
  const tabs = analysisTabs(records, hasCashFlowTab(summary, currentMonth));
  const place = tabs.findIndex(({ key }) => key === chosen);
  // The last tab takes the place of one that the account lacks.
  const index = place < 0 ? tabs.length - 1 : place;

  const dropDown = {
    dropdownVal: month && optionOf(month).value,
    // A key that gives no month leaves the picker where it is. With a budget the setter has no
    // visible effect, since the ring month counts.
    dispatch: (monthKey: string) => setPickerMonth(monthOfKey(monthKey) ?? pickerMonth),
  };

  // The position refers to the tabs of this render; one outside them is ignored.
  function showPage(position: number) {
    const key = tabs[position]?.key;
    if (!key) return;
    reportPage(key);
    choose(key);
  }

  return (
    <DropDownContext value={dropDown}>
      <AppContext value={{ tab: tabName(tabs[index]?.key, records) }}>
        <TabView
          navigationState={{ index, routes: tabs }}
          initialLayout={{ width }}
          lazy
          swipeEnabled={false}
          pagerStyle={styles.pages}
          onIndexChange={showPage}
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
          renderScene={({ route: { key } }) => (
            <TabPage tab={key} {...{ summary, records, monthData, toTab }} />
          )}
        />
      </AppContext>
    </DropDownContext>
  );
});

const optionOf = ({ month = 0, year = 0 }: Partial<Month>) => monthOption(month, year);

/**
 * Pages compare this name with their own kind to learn whether they are in front; MonthPage folds
 * its panel when they differ. The shared balance key is split by the budget record, as in the tab
 * titles.
 */
function tabName(key: TabKey = 'income', { budget }: MonthRecords): AnalysisTabName {
  if (key !== 'balance') return key;
  return budget ? 'Budget' : 'Balance';
}

const styles = StyleSheet.create({
  pages: { backgroundColor: palette.white },
  placeholder: { padding: 24, textAlign: 'center' },
});
