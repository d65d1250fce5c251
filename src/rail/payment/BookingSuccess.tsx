import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { useDialogs } from '../../shell/kit/dialogs';
import { TextDivider } from '../../shell/kit/Lines';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import {
  appsFlyerTrackEvent,
  cleverTapTrackEvent,
  gaTrackEvent,
  gaTrackView,
} from '../core/analytics';
import type { RailScreenProps } from '../core/routes';
import { CateringBanner } from '../kit/CateringBanner';
import { JourneyCard } from '../kit/JourneyCard';
import { SuccessBanner } from '../kit/SuccessBanner';
import { bookedJourney, overallStatus } from './bookingResult';
import { offerETicket } from './eTicket';
import { FareCard } from './FareCard';
import { tellsHowItEnded } from './resultLink';

/** How the booking ended, with the ticket when there is one. */
export function BookingSuccess({ navigation, route }: RailScreenProps<'BookingSuccess'>) {
  const { bookingResponse, booking } = route.params;
  const { errorMessage, pnrNumber, psgnDtlList = [] } = bookingResponse;
  const { primary, onPrimary } = useKitColors();
  const dialogs = useDialogs();
  const journey = booking && bookedJourney(booking);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    restartSessionExpiry();
    gaTrackView('BOOKING_SUCCESS');
    cleverTapTrackEvent('Rail Ticket Success', { StatusCode: bookingResponse.statusCode });
    appsFlyerTrackEvent('APPSFLYER_BOOKING_SUCCESS');
  }, []);

  const eTicket = {
    transactionId: bookingResponse.clientTransactionId ?? '',
    pnr: pnrNumber ?? '',
    fromCode: booking?.searchForm.frmStCode ?? '',
    toCode: booking?.searchForm.toStCode ?? '',
  };

  function getESR() {
    gaTrackEvent('SECCESS_SCREEN_SHAREERS');
    offerETicket(dialogs, eTicket, 'share');
  }

  function downloadESR() {
    gaTrackEvent('SECCESS_SCREEN_DOWNLOADERS');
    offerETicket(dialogs, eTicket, 'download');
  }

  const home = <Button title="Home" onPress={navigation.popToTop} />;

  if (errorMessage) {
    return (
      <Page title="IRCTC Ticketing" onBack={navigation.popToTop} footer={home}>
        <View style={[styles.banner, { backgroundColor: primary }]}>
          <Icon name="warning" size={36} color={onPrimary} />
          <Text accessibilityRole="header" style={[styles.outcome, { color: onPrimary }]}>
            {tellsHowItEnded(bookingResponse) ? 'Booking failed' : 'Booking not confirmed'}
          </Text>
          <Text style={[styles.reason, { color: onPrimary }]}>{errorMessage.trim()}</Text>
        </View>
      </Page>
    );
  }

  return (
    <Page title="IRCTC Ticketing" onBack={navigation.popToTop} footer={home}>
      <SuccessBanner title="Booking Successful" />
      <View style={styles.summary}>
        <Text style={text.title}>Enjoy your trip</Text>
        {journey && (
          <>
            <Text style={text.body}>{`${journey.from} - ${journey.to}`}</Text>
            <Text style={text.strong}>{journey.train}</Text>
          </>
        )}
        <Text style={text.body}>
          Booking ID : <Text style={text.strong}>{bookingResponse.reservationId}</Text>
        </Text>
      </View>
      <JourneyCard
        journey={journey && { ...journey, train: undefined }}
        travellers={bookingResponse.numberOfAdults}
        pnr={pnrNumber}
        status={overallStatus(psgnDtlList)}
      />
      <View style={styles.links}>
        <LinkButton title="Share ERS" icon="share" onPress={getESR} />
        <LinkButton title="Download ERS" icon="download" onPress={downloadESR} />
      </View>
      <CateringBanner pnrNumber={pnrNumber} />
      <Card title="Traveller Details">
        {psgnDtlList.map(passenger => (
          <View key={passenger.passengerName + passenger.currentBerthNo} style={styles.traveller}>
            <TextDivider />
            <View style={styles.row}>
              <Text style={[text.strong, styles.grow]}>{passenger.passengerName}</Text>
              <Text style={styles.booked}>Booked</Text>
              <Icon name="check" size={18} color={colors.good} />
            </View>
            <Text style={text.label}>
              {`Current Status : ${[
                passenger.currentStatus,
                passenger.currentCoachId,
                passenger.currentBerthNo,
                passenger.bookingBerthNo,
              ].join('/')}`}
            </Text>
          </View>
        ))}
      </Card>
      {booking?.avlFeeDayList && (
        <FareCard fare={booking.avlFeeDayList} ticketFare={booking.avlFeeDayList.totalFare} />
      )}
      <Text style={text.label}>* ERS - Electronic Reservation Slip</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 8, padding: 24, borderRadius: 12 },
  outcome: { fontSize: 20, fontWeight: '800' },
  reason: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  summary: { alignItems: 'center', gap: 4, paddingVertical: 4 },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  traveller: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  grow: { flex: 1 },
  booked: { fontSize: 13, fontWeight: '700', color: colors.good },
});
