/*
 * Shows the running plans of a single scheme in tabs by kind, so that some can be stopped. One
 * useStopping, created with the scheme's code, serves the whole screen: PlanTabs reads its loading
 * state, each StopPlanList uses its actions, and its dialogs are drawn beside the tabs.
 */
import { useEffect } from 'react';
import { triggerCustomGTMEvent } from '../../core/analytics';
import { ScreenContainer } from '../../kit/frames';
import type { FundScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { PlanTabs } from './PlanTabs';
import { StopPlanList } from './StopPlanList';
import { useStopping } from './useStopping';

/** The running plans of a scheme that the client holds. */
export function StopTransactionsScreen({
  navigation,
  route: {
    params: { schemeDetails },
  },
}: FundScreenProps<'StopTransactions'>) {
  const { SchemeCode, SchemeName } = schemeDetails;
  const stopping = useStopping(SchemeCode);
  const { load, isBusy, dialogs } = stopping;

  // load is a dependency, so it has to keep its identity between renders; a new one would report
  // the visit and load the plans again.
  useEffect(() => {
    triggerCustomGTMEvent(
      'stop_selected_transaction',
      false,
      'MF_systematic_transactions_Sell_Stop',
    );
    load();
  }, [load]);

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="Stop Transactions"
          leftIcon="back"
          rightIcon="cart"
        />
      }
    >
      <PlanTabs stopping={stopping}>
        {kind => <StopPlanList kind={kind} schemeName={SchemeName} stopping={stopping} />}
      </PlanTabs>
      {dialogs}
    </ScreenContainer>
  );
}
