import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onDemand } from '../../common/onDemand';
import { useReport } from '../analysis/useReport';
import { monthOfKey, monthOption, withMonth } from '../core/months';
import type { PlentoraScreenProps } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { failureText } from '../core/stores/secureLoad';
import { useLoad } from '../core/stores/useLoad';
import { BackNav, Dropdown, palette, Screen, Waiting } from '../kit';
import { ChipStrip } from './ChipStrip';
import { categoryChips, categoryMonths } from './categories';
import { ListHeading } from './ListHeading';
import type { TransactionSort } from './routes';
import { type TransactionSection, transactionSections } from './sections';
import { TransactionList } from './TransactionList';

const BarGraph = onDemand(() => import('../analysis/charts/BarGraph').then(file => file.BarGraph));

/** How the bank is asked for each order of the list. */
const listOrders = {
  date: ['date', 'desc'],
  merchant_atoz: ['merchant', 'asc'],
  merchant_ztoa: ['merchant', 'desc'],
} as const;

/** What came in, went out or was invested in a month, one by one. */
export const AllTransactionScreen = observer(function AllTransactionScreen({
  route: { params },
}: PlentoraScreenProps<'allTransaction'>) {
  const { type, monthData, sortBy = 'date', tnxCategory = 'all' } = params;
  const { AllTransactionList, CategoryList, CategoryWiseGraphSummary } = useStores();
  const { hasBudget, report } = useReport('allTransaction');
  const [monthKey, setMonthKey] = useState(monthOption(params.month, params.year).value);
  const [sort, setSort] = useState<TransactionSort>(sortBy);
  const [category, setCategory] = useState(tnxCategory);
  const [isManaging, setManaging] = useState(false);
  const [sections, setSections] = useState<readonly TransactionSection[]>([]);

  // Who opens the screen again names the category anew; month and order stay the customer's.
  const [opened, setOpened] = useState(params);
  if (opened !== params) {
    setOpened(params);
    setCategory(tnxCategory);
    setManaging(false);
  }

  const graphLoad = useLoad(
    () => CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi(),
    [params],
  );
  const listLoad = useLoad(() => {
    CategoryList.getDataFromApi();
    const [by, order] = listOrders[sort];
    return AllTransactionList.getAllTransactionList(by, order);
  }, [params, monthKey, sort, category]);

  const month = monthOfKey(monthKey) ?? params;
  const [graphs] = getSnapshot(CategoryWiseGraphSummary.data);
  const chips = graphs ? categoryChips(graphs[type], month, category) : [];
  const hasTransactions = chips.some(({ count }) => count > 0);
  const graph = graphs && hasTransactions && categoryMonths(graphs[type], month, category);
  const isLoading = !listLoad || (!graphs && !graphLoad);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever else changes is loaded first
  useLayoutEffect(() => {
    if (!listLoad) return;
    const months = getSnapshot(AllTransactionList[type]);
    setSections(transactionSections(months, { month, category, sort }));
  }, [listLoad]);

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
    reportChoice(isManaging ? 'done_click' : 'manage_click');
    setManaging(!isManaging);
  }

  const isFiltered = category.toLowerCase() !== 'all';
  const hasList = isLoading ? hasTransactions : sections.length > 0;
  const heading = hasList && (
    <ListHeading {...{ type, sort, isManaging }} onSort={chooseSort} onManage={toggleManaging} />
  );
  const failure = failureText(listLoad);

  return (
    <Screen wallpaper="budget">
      <View style={styles.header}>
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
      </View>
      <View style={styles.sheet}>
        {hasTransactions && <ChipStrip chips={chips} onChoose={chooseCategory} />}
        {!isFiltered && heading}
        <TransactionList
          finalFilteredListData={isLoading ? noSections : sections}
          showManage={isManaging}
          selectedMonth={month.month}
          selectedYear={month.year}
          parentSendSelected={setSections}
          header={
            isFiltered ? (
              <>
                {graph && <BarGraph {...graph} tab={type} type={category} style={styles.graph} />}
                {heading}
              </>
            ) : undefined
          }
          placeholder={
            isLoading || failure ? <Waiting error={failure} style={styles.waiting} /> : undefined
          }
        />
      </View>
    </Screen>
  );
});

const noSections: TransactionSection[] = [];

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 16,
    paddingVertical: 4,
  },
  sheet: {
    flex: 1,
    marginTop: 8,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: palette.white,
  },
  // The amounts of the highest bar stand above it.
  graph: { paddingTop: 48 },
  waiting: { minHeight: 240, padding: 24 },
});
