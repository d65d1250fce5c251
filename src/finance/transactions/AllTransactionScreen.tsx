import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { onDemand } from '../../common/onDemand';
import { singleAccount } from '../analysis/months/analysisTabs';
import { useReport } from '../analysis/useReport';
import { monthOfKey, monthOption, withMonth } from '../core/months';
import type { PlentoraScreenProps } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { generalMessage } from '../core/stores/secureLoads';
import { useRound } from '../core/stores/useLoad';
import { BackNav, Dropdown, palette, Screen, TopBar, Waiting } from '../kit';
import { ChipStrip } from './ChipStrip';
import { categoryChips, categoryMonths, isSameCategory } from './categories';
import { ListHeading } from './ListHeading';
import { type ManageMode, ManageSheet } from './ManageSheet';
import type { TransactionSort } from './routes';
import { tickedOf } from './sections';
import { TransactionList } from './TransactionList';
import { useTransactions } from './useTransactions';

const BarGraph = onDemand(() => import('../analysis/charts/BarGraph'), 'BarGraph');

/** What came in, went out or was invested in a month, one by one. */
export const AllTransactionScreen = observer(function AllTransactionScreen({
  route: { params },
}: PlentoraScreenProps<'allTransaction'>) {
  const { type, monthData, sortBy = 'date', tnxCategory = 'all' } = params;
  const { AllTransactionList, CategoryWiseGraphSummary } = useStores();
  const { hasBudget, report } = useReport('allTransaction');
  const window = useWindowDimensions();
  const [monthKey, setMonthKey] = useState(monthOption(params.month, params.year).value);
  const [sort, setSort] = useState<TransactionSort>(sortBy);
  const [category, setCategory] = useState(tnxCategory);
  const [mode, setMode] = useState<ManageMode>('read');
  const [round, loadAgain] = useRound();

  // Who opens the screen again names the category anew; month and order stay the customer's.
  const [opened, setOpened] = useState(params);
  if (opened !== params) {
    setOpened(params);
    setCategory(tnxCategory);
    setMode('read');
  }

  const month = monthOfKey(monthKey) ?? monthData[0] ?? params;
  const account = singleAccount(params.accountNumber);
  const choice = { month, category, sort, account };
  const { sections, setSections, isLoading, failure } = useTransactions(params, choice, round);
  const [ofAll, ...ofEach] = getSnapshot(CategoryWiseGraphSummary.data);
  const graphs = account ? ofEach.find(one => one.accountNumber === account) : ofAll;
  const chips = graphs ? categoryChips(graphs[type], month, category) : [];
  const hasTransactions = chips.some(({ count }) => count > 0);
  const graph = graphs && hasTransactions && categoryMonths(graphs[type], month, category);
  // The bank counts some, but its answer had no list of them.
  const lacksList = !isLoading && hasTransactions && AllTransactionList[type].length === 0;
  const fault = failure || (lacksList ? generalMessage : '');

  /** With a budget the pickers report by themselves. */
  function reportChoice(label: string) {
    const isOfMerchants = type === 'expense' && params.sortBy !== 'date';
    const place = isOfMerchants ? 'expense_spend_analyzer_merchant' : `${type}_spend_analyzer`;
    if (!hasBudget) report([place, `${type}_spend_analyzer_transaction`, label]);
  }

  function chooseMonth(key: string) {
    reportChoice('month_dropdown');
    setMonthKey(key);
  }

  function chooseSort(chosen: TransactionSort) {
    reportChoice('sort_dropdown');
    setSort(chosen);
  }

  function chooseCategory(name: string) {
    reportChoice(name);
    setCategory(name);
  }

  function toggleManaging() {
    reportChoice(mode === 'read' ? 'manage_click' : 'done_click');
    setMode(mode === 'read' ? 'tick' : 'read');
  }

  /** Shows them where they are now, if that is a category of this month's. */
  function showMoved(target: string) {
    const isShown = chips.some(({ filterName }) => isSameCategory(filterName, target));
    setCategory(isShown ? target : 'all');
    setMode('read');
  }

  // A small phone with large text needs the room for the list.
  const isHeadingFixed = isSameCategory(category, 'all') && window.height / window.fontScale > 500;
  const hasList = isLoading ? hasTransactions : sections.length > 0;
  const heading = hasList && (
    <ListHeading
      type={type}
      sort={sort}
      isManaging={mode !== 'read'}
      onSort={chooseSort}
      onManage={toggleManaging}
    />
  );

  return (
    <Screen wallpaper="budget">
      <TopBar>
        <BackNav
          url="plentora"
          fromWhere={type}
          BudgetCreatedFlag={hasBudget}
          sortByForExpense={sortBy}
        />
        <Dropdown
          title="Month"
          type={`${type}Month`}
          data={withMonth(monthData, monthKey)}
          defaultValue={monthKey}
          parentCallback={chooseMonth}
        />
      </TopBar>
      <View style={styles.sheet}>
        {hasTransactions && <ChipStrip chips={chips} onChoose={chooseCategory} />}
        {isHeadingFixed && heading}
        <TransactionList
          // Another month or category begins at the top.
          key={`${category} ${monthKey}`}
          finalFilteredListData={sections}
          showManage={mode !== 'read'}
          selectedMonth={month.month}
          selectedYear={month.year}
          parentSendSelected={setSections}
          header={
            isHeadingFixed ? undefined : (
              <>
                {graph && <BarGraph {...graph} tab={type} type={category} style={styles.graph} />}
                {heading}
              </>
            )
          }
          placeholder={
            isLoading || fault ? (
              <Waiting error={fault} onRetry={loadAgain} style={styles.waiting} />
            ) : undefined
          }
        />
      </View>
      <ManageSheet
        mode={mode}
        onMode={setMode}
        selected={tickedOf(sections)}
        params={params}
        onMoved={showMoved}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginTop: 8,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: palette.white,
  },
  // The amounts of the highest bar stand above it.
  graph: { paddingTop: 48, paddingBottom: 12 },
  waiting: { minHeight: 360, padding: 24 },
});
