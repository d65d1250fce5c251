import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKnown } from '../../../common/bankCopy';
import { sayAloud } from '../../../common/sayAloud';
import type { Month } from '../../core/months';
import type { PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { useAbsence, useLoad, useRound } from '../../core/stores/useLoad';
import { BackNav, palette, Screen, TopBar, Waiting } from '../../kit';
import { useReport } from '../useReport';
import { AccountPicker } from './AccountPicker';
import { allAccounts } from './analysisTabs';
import { BUDGET_SAVED, Congratulations } from './Congratulations';
import { AccountConetext } from './choices';
import { MonthRingStrip } from './MonthRingStrip';
import { monthRings } from './monthRings';
import { TabViewBudget } from './TabViewBudget';

/** Where the customer's money comes from and goes, by account and month. */
export const PlentoraScreen = observer(function PlentoraScreen({
  route: { params },
}: PlentoraScreenProps<'plentora'>) {
  const { AccountWiseSummary, AllAccount, BudgetStore } = useStores();
  const [round, loadAgain] = useRound();
  const load = useLoad(() => {
    AllAccount.getAllAccounts();
    return AccountWiseSummary.getAccountWiseSummary();
  }, [params, round]);
  const [account, setAccount] = useState(allAccounts);
  const [ringMonth, setRingMonth] = useState<Month>();
  const { hasBudget, report } = useReport('spend_analyzer_landing');

  const absence = useAbsence(AccountWiseSummary);
  const summaries = getSnapshot(AccountWiseSummary.data);
  const total = summaries.find(({ accountNumber }) => accountNumber === allAccounts);
  const rings = total ? monthRings(total) : [];
  const currentMonth = ringMonth ?? rings.at(-1);
  // What this start has loaded serves until it has come again: on a slow line that takes minutes.
  const isHere = useKnown(AccountWiseSummary.bank).is === 'here';
  const isThere = (isHere || load !== undefined) && summaries.length > 0;
  const { isOld } = AccountWiseSummary;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(() => {
    if (!hasBudget) report(['spend_analyzer', 'landing'], { name: 'open_screen' });
  }, []);

  useEffect(() => {
    if (!params?.budgetCreatedNow) return;
    BudgetStore.bugetCreated(true);
    // The band with it is gone before who listens comes to it.
    sayAloud(BUDGET_SAVED);
    // A budget is for all accounts together, and its page shows only with them.
    setAccount(allAccounts);
  }, [params, BudgetStore]);

  function chooseAccount(accountNumber: string) {
    report([hasBudget ? 'Budget_Analyzer' : 'spend_analyzer', 'All_Accounts']);
    setAccount(accountNumber);
  }

  return (
    <Screen wallpaper="budget">
      <TopBar>
        <BackNav url="dashboard" fromWhere="Plentora" />
        <AccountPicker
          accounts={getSnapshot(AllAccount.allAccounts)}
          chosen={account}
          onChoose={chooseAccount}
        />
      </TopBar>
      {hasBudget && !isOld && rings.length > 0 && (
        <MonthRingStrip entries={rings} chosen={currentMonth} onChoose={setRingMonth} />
      )}
      <View style={styles.page}>
        {isThere && (
          <AccountConetext value={{ accountNumber: account }}>
            <TabViewBudget
              {...{ account, currentMonth }}
              fromWhere={params?.fromWhere}
              toTab={params?.toTab}
            />
          </AccountConetext>
        )}
        {/* Over the tabs, which keep what the customer has chosen there. */}
        {(!isThere || isOld) && (
          <View style={styles.waiting}>
            {/* Else a failure here would read as one of the budget. */}
            <Congratulations />
            <Waiting error={load ? absence : ''} onRetry={loadAgain} />
          </View>
        )}
      </View>
    </Screen>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    marginTop: 8,
    padding: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: palette.white,
  },
});
