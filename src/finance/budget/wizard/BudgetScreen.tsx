import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { useLock } from '../../../common/useLock';
import { useReport } from '../../analysis/useReport';
import { writeAmount } from '../../core/amounts';
import { mainBridge } from '../../core/hostBridge';
import { openRoute, type PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { failureText } from '../../core/stores/secureLoad';
import {
  BusyCover,
  Button,
  Loader,
  ModalError,
  palette,
  Text,
  typography,
  useAlert,
} from '../../kit';
import { moveFailure, moveTransactions, moveUnknown } from '../moveTransactions';
import type { MoveSaveParams } from '../routes';
import { BudgetAmountDialog } from '../split/BudgetAmountDialog';
import { BudgetCategoryDistribution } from '../split/BudgetCategoryDistribution';
import { type Share, totalOf } from '../split/shares';
import { monthIncome } from './monthIncome';
import { useProposal } from './useProposal';
import { useWizardReport } from './useWizardReport';
import { WizardButton, WizardPage } from './WizardPage';

/** The last step to a budget: what each category gets. It may also move transactions to a new one. */
export const BudgetScreen = observer(function BudgetScreen({
  navigation,
  route: { params },
}: PlentoraScreenProps<'budgetCategoryDistribution'>) {
  const stores = useStores();
  const { BudgetStore, spendingStore } = stores;
  const { report, tellCampaigns } = useWizardReport('budgetScreen');
  const { report: reportCard } = useReport('SuggestionCard');
  const { proposal, failure } = useProposal(params);
  const [isDialogOpen, openDialog] = useState(false);
  const { tell, alert } = useAlert();
  /** The bank's last words on a move count for later ones, too. */
  const moveText = useRef(moveFailure);
  const { isBusy, run } = useLock();

  const [changed, change] = useState<readonly Share[]>();
  const shares = changed ?? proposal?.shares;
  const { income = 0 } = monthIncome(getSnapshot(spendingStore.spending));
  // What is proposed can be saved, so it can also be divided anew: before payday there is no income yet.
  const most = Math.max(income, totalOf(proposal?.shares ?? []));
  const move = params.redirectToStep3 === 'allTransaction' ? params : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a visit
  useEffect(() => {
    if (failure) report('Budget_Set', 'Failed');
  }, [failure]);

  async function save(split: readonly Share[]) {
    tellCampaigns('Create_Budget Save Budget');
    reportCard(['Plentora', 'Budget_Analyzer', 'Create_Budget'], { withSegment: false });
    const rows = split.map(({ catName, budgetAmt }) => ({ catName, budgetAmt }));
    const outcome = await BudgetStore.createUpdateBudget(totalOf(split), rows);
    if (outcome.ended === 'overtaken') return;
    if (outcome.ended === 'unknown') return tell({ text: saveUnknown });
    if (outcome.ended !== 'done') return tell({ text: failureText(outcome) });
    mainBridge()?.trackAppsFlyers('Harlune-SetBudget-Success');
    tellCampaigns('Create_Budget Success');
    if (move) return moveSelected(move);
    if (params.redirectToStep3 === 'plentora') report('CategoryDistribution', 'SaveBudget');
    // The steps are done: the way back from the analysis leads home.
    openRoute(navigation, 'dashboard');
    openRoute(navigation, 'plentora', {
      budgetCreatedNow: true,
      fromPage: 'plentora',
      fromWhere: 'balance',
    });
  }

  async function moveSelected(to: MoveSaveParams) {
    const { acntNo, txnType, selectedTransaction, newSelectedItem } = to;
    if (selectedTransaction.length === 0) return;
    const outcome = await moveTransactions(stores, {
      accountNumber: acntNo,
      txnType,
      transactions: selectedTransaction,
      targetCatName: newSelectedItem[0]?.catName,
    });
    if (outcome.ended === 'done') return showList(to);
    if (outcome.ended === 'unknown') {
      return tell({ text: moveUnknown, onRead: () => showList(to) });
    }
    if (outcome.ended === 'refused') moveText.current = outcome.text;
    tell({ text: `${onlySaved} ${moveText.current.trim()}` });
  }

  function showList({ acntNo, month, year, monthData, sortBy }: MoveSaveParams) {
    openRoute(navigation, 'allTransaction', {
      type: 'expense',
      tnxCategory: 'all',
      accountNumber: acntNo,
      ...{ month, year, monthData, sortBy },
    });
  }

  function goBack() {
    report('CategoryDistribution', 'BackButton');
    openRoute(navigation, 'budgetStep2');
  }

  return (
    <WizardPage
      step={3}
      title="Category distribution"
      texts={['How do you want to divide your budget?']}
      onBack={goBack}
      footer={
        <WizardButton
          text={move ? 'SAVE AND MOVE TRANSACTION' : 'SAVE BUDGET'}
          disabled={!shares}
          onPress={() => shares && run(() => save(shares))}
        />
      }
    >
      {proposal && shares ? (
        <>
          <SplitHeading
            origin={move ? 'spending history' : 'prior inputs'}
            total={totalOf(shares)}
            onEdit={() => openDialog(true)}
          />
          <BudgetCategoryDistribution
            budgetPropValue={shares}
            budgetModalprops={proposal.shares}
            modifiedBudgetFromChild={change}
            income={most}
            incrementDecrementValue={proposal.step}
          />
          <BudgetAmountDialog
            form="total"
            visible={isDialogOpen}
            onClose={() => openDialog(false)}
            onChange={change}
            proposed={proposal.shares}
            step={proposal.step}
            income={most}
            shares={shares}
          />
        </>
      ) : (
        !failure && <Loader />
      )}
      {failure !== '' && <ModalError message={failure} name="budget-3" />}
      <BusyCover visible={isBusy} text="Saving your budget" />
      {alert}
    </WizardPage>
  );
});

const saveUnknown =
  'We got no answer: your budget may have been saved. Please save it again to be sure.';

const onlySaved = 'Your budget was saved, but your transactions were not moved.';

interface SplitHeadingProps {
  /** What the bank has made the split from. */
  origin: string;
  total: number;
  onEdit: () => void;
}

function SplitHeading({ origin, total, onEdit }: SplitHeadingProps) {
  return (
    <View style={styles.heading}>
      <Text
        preset="fieldLabel"
        text={`These values have been set as per your ${origin}`}
        style={styles.note}
      />
      <View style={styles.total}>
        <View style={styles.pointer} />
        <View style={styles.figures}>
          <Text text="Total budget amt." style={styles.caption} />
          <Text text={`₹${writeAmount('exact', total)}`} style={styles.amount} />
        </View>
        <Button
          preset="link"
          accessibilityLabel="Edit the amounts"
          hitSlop={0}
          style={styles.edit}
          onPress={onEdit}
        >
          <Icon name="edit" size={20} color={palette.darkRed} />
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14 },
  note: { flexGrow: 1, flexBasis: 120 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    paddingLeft: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  pointer: {
    position: 'absolute',
    left: -7,
    width: 12,
    height: 12,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
    transform: [{ rotate: '45deg' }],
  },
  figures: { flexGrow: 1, paddingVertical: 10 },
  caption: { fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 16 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 17, lineHeight: 24 },
  edit: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
