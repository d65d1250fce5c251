import { useEffect } from 'react';
import { Button } from '../../shell/kit/Button';
import { Page } from '../../shell/kit/Page';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { cleverTapTrackEvent, gaTrackEvent, gaTrackView } from '../core/analytics';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { BookedTrain } from './BookedTrain';
import { DeadlineBanner } from './DeadlineBanner';
import { FareCard } from './FareCard';

/** What will be booked and what it costs. */
export function ReviewItenary({ navigation }: RailScreenProps<'ReviewItenary'>) {
  const { avlFeeDayList } = RailData;

  useEffect(() => {
    restartSessionExpiry();
    gaTrackView('REVIEW_ITENARY');
  }, []);

  function goToPayment() {
    gaTrackEvent('PAYREVIEW_PROCEED_BUTTON');
    cleverTapTrackEvent('Proceed to Payment');
    navigation.navigate('ItenaryPayment');
  }

  return (
    <Page
      title="Review Itenary"
      onBack={navigation.goBack}
      banner={<DeadlineBanner />}
      footer={<Button title="Proceed to Book" onPress={goToPayment} />}
    >
      <BookedTrain />
      {avlFeeDayList && (
        <FareCard fare={avlFeeDayList} ticketFare={avlFeeDayList.totalCollectibleAmount} />
      )}
    </Page>
  );
}
