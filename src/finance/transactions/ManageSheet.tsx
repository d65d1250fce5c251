import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { allAccounts } from '../analysis/months/analysisTabs';
import { useReport } from '../analysis/useReport';
import { MoveTarget } from '../budget/MoveTarget';
import { useMove } from '../budget/useMove';
import { type RouteParameters, useOpenRoute } from '../core/navigation/routes';
import type { TransactionRecord } from '../core/stores/AllTransactionList';
import { useStores } from '../core/stores/StoreContext';
import { useAbsence } from '../core/stores/useLoad';
import {
  BottomSheet,
  Button,
  CloseButton,
  palette,
  smallCaps,
  Text,
  typography,
  Waiting,
} from '../kit';

/** Transactions are read, ticked, or about to go to another category. */
export type ManageMode = 'read' | 'tick' | 'move';

interface ManageSheetProps {
  mode: ManageMode;
  onMode: (mode: ManageMode) => void;
  /** The ticked transactions. */
  selected: readonly TransactionRecord[];
  /** What the screen was opened with. */
  params: RouteParameters<'allTransaction'>[0];
  /** The transactions are in this category now; "all" when nobody knows where they are. */
  onMoved: (category: string) => void;
}

/** Lies over the foot of the list while transactions are ticked, and moves them to another category. */
export const ManageSheet = observer(function ManageSheet(props: ManageSheetProps) {
  const { mode, onMode, selected, params, onMoved } = props;
  const { type, accountNumber, month, year, monthData } = params;
  const { CategoryList } = useStores();
  const { hasBudget, report } = useReport('allTransaction');
  const openRoute = useOpenRoute();
  const { width, height, fontScale } = useWindowDimensions();
  // Also of a phone or a tablet that is turned.
  const side = Math.min(width, height);
  const { move, progress } = useMove();
  const [catalogue] = getSnapshot(CategoryList.data);
  const absence = useAbsence(CategoryList);
  const isMoving = mode === 'move';
  const count = selected.length;
  const offersBudget = type === 'expense' && hasBudget && accountNumber === allAccounts;
  // A turned phone, or a small one with large text, needs the room for the list: the words wait until the next step.
  const isLow = height / fontScale < 500;
  const least = ((offersBudget ? 184 : 146) - (isLow ? 24 : 0)) * Math.max(fontScale, 1);

  function chooseTarget() {
    const action = `${type}_spend_analyzer_transaction`;
    if (!hasBudget) report([action, `${action}_manage`, 'move_to_another_category_click']);
    onMode('move');
  }

  function moveTo(targetCatName: string) {
    const transactions = { accountNumber, txnType: type, transactions: selected, targetCatName };
    move(transactions, onMoved);
  }

  function addToBudget() {
    report(['Create_Budget', 'SelectCategory', 'Add_Category']);
    openRoute('budgetStep2', {
      screen: 'allTransaction',
      accountNo: accountNumber,
      txnType: type,
      selectedTransaction: [...selected],
      month,
      year,
      monthData,
    });
  }

  function leaveForBudget() {
    onMode('read');
    addToBudget();
  }

  return (
    <>
      <BottomSheet
        show={mode !== 'read'}
        height={isMoving ? 1.1 * side : Math.max(isLow ? 0 : 0.5 * side, least)}
        showBackdrop={isMoving}
        onOuterClick={() => onMode('read')}
      >
        <View style={styles.bar}>
          <Text
            text={`${count} transaction${count > 1 ? 's' : ''} selected`}
            style={styles.count}
          />
          <CloseButton ink={palette.darkRed} onPress={() => onMode('read')} />
        </View>
        <View style={styles.body}>
          {(isMoving || !isLow) && (
            <>
              <Text
                accessibilityRole="header"
                text={isMoving ? 'Move Transactions' : 'Manage Transactions'}
                style={styles.title}
              />
              <Text preset="fieldLabel" text="Add the selected transactions to any category." />
            </>
          )}
          {isMoving ? (
            <ScrollView style={styles.targets}>
              {catalogue ? (
                <>
                  {catalogue[type].categories.map(({ catName, iconUrl }) => (
                    <MoveTarget
                      key={catName}
                      name={catName}
                      iconUrl={iconUrl}
                      sign={catName.slice(0, 2)}
                      onPress={() => moveTo(catName)}
                    />
                  ))}
                  {offersBudget && (
                    <MoveTarget
                      name={budgetText}
                      sign="+"
                      disabled={count === 0}
                      onPress={addToBudget}
                    />
                  )}
                </>
              ) : (
                <Waiting error={absence} onRetry={CategoryList.getDataFromApi} />
              )}
            </ScrollView>
          ) : (
            <Button
              preset="accent"
              text="Move to another category"
              disabled={count === 0}
              style={[styles.move, count === 0 && styles.disabled]}
              textStyle={styles.moveText}
              onPress={chooseTarget}
            />
          )}
          {offersBudget && (
            <Button
              preset="link"
              text={`+ ${budgetText}`}
              disabled={count === 0}
              style={[styles.budget, count === 0 && styles.disabled]}
              textStyle={smallCaps}
              onPress={leaveForBudget}
            />
          )}
        </View>
      </BottomSheet>
      {progress}
    </>
  );
});

const budgetText = 'Add a category to your budget';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 4,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.bgOrange,
  },
  count: { fontFamily: typography.MulishBold, fontSize: 13, color: palette.darkRed },
  body: { flex: 1, paddingHorizontal: 16, paddingTop: 12 },
  title: { fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 23 },
  move: { marginTop: 14 },
  moveText: { fontSize: 13 },
  disabled: { opacity: 0.5 },
  budget: { alignItems: 'center', paddingVertical: 12 },
  targets: { flex: 1, marginTop: 8 },
});
