import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { ask } from '../core/endings';
import { restartSessionExpiry } from '../core/keeper';
import { useRentNavigation } from '../core/navigation';
import { rentStore } from '../core/store';
import { useKnownPress } from '../kit/known';
import { ArrowListItem } from './ArrowListItem';

/** Leads an owner to the enrolment for collections by card. Who is enrolled already may go on from here. */
export function EnrollItem({ goOn }: { goOn: () => void }) {
  const { open } = useRentNavigation();

  const goOnOrEnrol = useKnownPress(() => {
    if (!rentStore.read().dashboardData.merchantDetails) return open('MerchantRegistration');
    const text =
      'You are already enrolled for collections through Cards/Net banking. Press OK if you want to collect rent now.';
    ask('Collection Request', text, [{ text: 'Ok', onPress: goOn }, { text: 'cancel' }]).show();
  });

  function enrol() {
    restartSessionExpiry();
    gaRentTrackEvent(rentEventNames.ENROLL_BUTTON);
    goOnOrEnrol();
  }

  return (
    <ArrowListItem
      picture="card"
      title="Enroll"
      description="CreditCard/NetBanking Collections"
      onSelected={enrol}
    />
  );
}
