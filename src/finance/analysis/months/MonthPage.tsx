import { observer } from 'mobx-react-lite';
import type { SnapshotOut } from 'mobx-state-tree';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollArea } from '../../../common/ScrollArea';
import { type MonthOption, monthName } from '../../core/months';
import type { TransactionKind } from '../../core/stores/AllTransactionList';
import type { InvestmentMonthModel } from '../../core/stores/accountSummary';
import { BottomSheet } from '../../kit';
import { IncomeChart } from '../charts/IncomeChart';
import { useReport } from '../useReport';
import { categoryRow } from './categoryRows';
import { AppContext } from './choices';
import { EmptyNote } from './EmptyNote';
import { MonthPicker } from './MonthPicker';
import { SlidingPanel } from './SlidingPanel';

export interface MonthPageProps {
  /** What the bank has of the month. */
  data: SnapshotOut<typeof InvestmentMonthModel>;
  monthData: readonly MonthOption[];
}

interface KindOfMonthPageProps extends MonthPageProps {
  type: TransactionKind;
  /** Stands above the picker. */
  banner?: ReactNode;
  /** Stands at the left of the picker. */
  controls?: ReactNode;
  /** Takes the place of picker, chart and panel, such as the merchants of the month. */
  otherView?: ReactNode;
  /** Stands below the chart. */
  children?: ReactNode;
}

/** What came in, went out or was invested in a month: its chart, and a panel with its categories. */
export const MonthPage = observer(function MonthPage(props: KindOfMonthPageProps) {
  const { type, data, monthData, banner, controls, otherView, children } = props;
  const { month = 0, year = 0, categories = [] } = data;
  const { hasBudget, report } = useReport(screenNames[type]);
  const isShown = use(AppContext).tab === type;
  const window = useWindowDimensions();
  const [isExpanded, setExpanded] = useState(false);
  const [pageHeight, setPageHeight] = useState<number>();

  useEffect(() => {
    if (!isShown) setExpanded(false);
  }, [isShown]);

  const folded = Math.max(
    foldedShare(type, hasBudget) * window.height,
    headingHeight * window.fontScale,
  );
  const height = isExpanded ? (hasBudget ? 0.5 : 0.6) * window.height : folded;
  const around = controlsHeight + (children ? noteHeight * window.fontScale : 0);
  const hasPanel = categories.length > 0 && !otherView && isShown && monthData.length > 0;

  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
    >
      {/* The tooltip of the lowest slice comes out from behind the panel, too. */}
      <ScrollArea contentContainerStyle={{ paddingBottom: hasPanel ? folded + 40 : 24 }}>
        {banner}
        <View style={[styles.controls, hasBudget && styles.centred]}>
          {controls}
          {!otherView && !hasBudget && (
            <View style={styles.picker}>
              <MonthPicker
                monthData={monthData}
                onPick={() =>
                  report(['spend_analyzer', `${type}_spend_analyzer`, 'month_dropdown'])
                }
              />
            </View>
          )}
        </View>
        {otherView || (
          <>
            {categories.length > 0 ? (
              pageHeight && (
                <IncomeChart
                  {...{ type, month, year, monthData }}
                  data={categories}
                  onthersData={data}
                  // A short phone shows all of it above the folded panel, too.
                  room={pageHeight - folded - around}
                />
              )
            ) : (
              <EmptyNote text={`No transactions done in ${monthName(month)} ${year}`} />
            )}
            {children}
          </>
        )}
      </ScrollArea>
      {hasPanel && (
        <BottomSheet show height={height}>
          <SlidingPanel
            {...{ type, month, year, monthData, isExpanded }}
            rows={categories.map(categoryRow)}
            handleToggle={setExpanded}
          />
        </BottomSheet>
      )}
    </View>
  );
});

/** As reports know the pages. */
const screenNames: Record<TransactionKind, string> = {
  income: 'InflowLanding',
  expense: 'ExpenseLanding',
  investment: 'InvestmentLanding',
};

const controlsHeight = 56;
/** Of what stands below the chart. */
const noteHeight = 76;

/** The folded panel always has room for its heading. */
const headingHeight = 82;

/** How much of the screen the folded panel takes. */
function foldedShare(type: TransactionKind, hasBudget: boolean): number {
  if (type === 'expense') return 0.1;
  if (Platform.OS === 'ios') return 0.25;
  return hasBudget ? 0.1 : 0.2;
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  centred: { justifyContent: 'center' },
  picker: { flexGrow: 1, alignItems: 'flex-end' },
});
