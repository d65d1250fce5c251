/*
 * Shows the client's running plans in tabs by kind, across schemes. One useStopping without a
 * scheme code is shared by the tabs, the lists and the busy state. The plans are loaded on every
 * focus, whereas the first tab is reported once on mount.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { triggerAPIGTMEvent } from '../../core/analytics';
import { ScreenContainer } from '../../kit/frames';
import { returnToTab } from '../../navigation/enter';
import type { DrawerScreenProps } from '../../navigation/routes';
import { ScreenHeader } from '../../navigation/ScreenHeader';
import { PlanTabs } from './PlanTabs';
import { SystematicPlanList } from './SystematicPlanList';
import { useStopping } from './useStopping';

/** The client's running plans in all schemes. */
export function SystematicTransactionsScreen({ navigation }: DrawerScreenProps) {
  const stopping = useStopping();
  const { load, isBusy, dialogs } = stopping;

  // PlanTabs opens on SIP without calling onOpen, so that first view is reported here; later
  // changes of tab arrive through onOpen.
  useEffect(() => reportTab('SIP'), []);

  // The store may hold the plans of a single scheme, which another page has loaded since the last visit.
  useFocusEffect(load);

  return (
    <ScreenContainer
      ownScroll
      noPadding
      isBusy={isBusy}
      header={
        <ScreenHeader
          navigation={navigation}
          name="Systematic Transactions"
          onBackExit
          onBackHome
          leftIcon="menu"
          rightIcon="cart"
        />
      }
    >
      <PlanTabs stopping={stopping} onOpen={reportTab}>
        {kind => (
          <SystematicPlanList
            kind={kind}
            stopping={stopping}
            onStart={() => returnToTab(navigation, 'PopularInvestment')}
          />
        )}
      </PlanTabs>
      {dialogs}
    </ScreenContainer>
  );
}

/**
 * Sends the kind in lower case, so "SIP" is reported as "sip".
 */
const reportTab = (kind: string) =>
  triggerAPIGTMEvent('systematic_transaction_landing_page', kind.toLowerCase());
