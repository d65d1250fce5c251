import { observer } from 'mobx-react-lite';
import { type ReactNode, use, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollArea } from '../../common/ScrollArea';
import { type Month, monthName, monthOption } from '../core/months';
import type { TransactionKind } from '../core/stores/AllTransactionList';
import { useStores } from '../core/stores/StoreContext';
import { BottomSheet, palette, Text, typography } from '../kit';
import { AppContext } from './choices';
import { MonthPicker, type MonthPickerProps } from './MonthPicker';

interface MonthPageProps extends Pick<MonthPickerProps, 'monthData' | 'parentTabCall' | 'onPick'> {
  type: TransactionKind;
  month: Partial<Month>;
  /** Without categories the page says that nothing happened in the month. */
  hasCategories: boolean;
  /** Stands above the picker. */
  banner?: ReactNode;
  /** Stands at the left of the picker. */
  controls?: ReactNode;
  /** Takes the place of picker, chart and panel, such as the merchants of the month. */
  otherView?: ReactNode;
  /** The chart of the month, with what belongs below it. */
  children: ReactNode;
  /** The content of the panel at the foot. */
  panel: (panel: PanelState) => ReactNode;
}

export interface PanelState {
  isExpanded: boolean;
  handleToggle: (isExpanded: boolean) => void;
}

/** What came in, went out or was invested in a month: its chart, and a panel with its categories. */
export const MonthPage = observer(function MonthPage(props: MonthPageProps) {
  const { type, month, hasCategories, banner, controls, otherView, children, panel } = props;
  const hasBudget = useStores().BudgetStore.budget.isBudgetCreated === true;
  const isShown = use(AppContext).tab === type;
  const window = useWindowDimensions();
  const [isExpanded, setExpanded] = useState(false);
  const year = month.year ?? 0;
  const number = month.month ?? 0;

  useEffect(() => {
    if (!isShown) setExpanded(false);
  }, [isShown]);

  const folded = foldedHeight(type, hasBudget) * window.height;
  const height = isExpanded ? (hasBudget ? 0.5 : 0.6) * window.height : folded;
  const hasPanel = hasCategories && !otherView && isShown && props.monthData.length > 0;

  return (
    <View style={styles.page}>
      <ScrollArea contentContainerStyle={{ paddingBottom: hasPanel ? folded + 16 : 24 }}>
        {banner}
        <View style={styles.controls}>
          {controls}
          {!otherView && (
            <View style={styles.picker}>
              <MonthPicker {...props} selected={monthOption(number, year).value} />
            </View>
          )}
        </View>
        {otherView}
        {!otherView && !hasCategories && (
          <View style={styles.empty}>
            <Text
              text={`No transactions done in ${monthName(number)} ${year}`}
              style={styles.emptyText}
            />
          </View>
        )}
        {!otherView && hasCategories && children}
      </ScrollArea>
      {hasPanel && (
        <BottomSheet show height={height}>
          {panel({ isExpanded, handleToggle: setExpanded })}
        </BottomSheet>
      )}
    </View>
  );
});

/** How much of the screen the folded panel takes. */
function foldedHeight(type: TransactionKind, hasBudget: boolean): number {
  if (type === 'expense') return 0.1;
  if (Platform.OS === 'ios') return 0.25;
  return hasBudget ? 0.1 : 0.2;
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 12,
  },
  picker: { flexGrow: 1, alignItems: 'flex-end' },
  empty: { minHeight: 400, padding: 24, alignItems: 'center', justifyContent: 'center' },
  emptyText: { fontFamily: typography.MulishBold, color: palette.red, textAlign: 'center' },
});
