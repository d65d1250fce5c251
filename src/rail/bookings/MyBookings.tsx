import { useIsFocused } from '@react-navigation/native';
import { memo, use, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IsShownContext, returnTo } from '../../common/navigation';
import { recordsOf } from '../../common/reading';
import { Text } from '../../common/Text';
import { useLock } from '../../common/useLock';
import { useSteady } from '../../common/useSteady';
import { Constants } from '../../shell/constants';
import { pageLook, text } from '../../shell/kit/look';
import { gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { compareDepatureTime } from '../core/journeyTimes';
import { bookingDetailsRules, getBookingHistory } from '../core/pastBookings';
import type { ReplyRules } from '../core/replies';
import type { RailNavigation } from '../core/routes';
import type { Debit } from '../core/session';
import { BookingCard } from '../kit/BookingCard';
import { CateringBanner } from '../kit/CateringBanner';
import { EmptyPlace } from '../kit/EmptyPlace';
import { useRailDialogs } from '../kit/useRailDialogs';
import { closeBooked, openDebits } from '../payment/debits';
import { offerETicket } from '../payment/eTicket';
import { WithoutTicket } from '../payment/WithoutTicket';
import type { BookingsScreenProps } from './routes';
import { TicketActions } from './TicketActions';
import { readTicket, readTicketPassenger, type Ticket, tdrRefusal } from './tickets';
import { TicketList } from './useTicketChange';

/** The bookings, or what is said when there are none. */
const historyRules: ReplyRules<Ticket[] | string> = {
  tatkalWording: true,
  none: { '205': 'No bookings found' },
  read(data) {
    const bookings = recordsOf(data, readTicket);
    return bookings?.length ? bookings.sort(compareDepatureTime) : 'No Bookings found';
  },
};

const detailsRules = bookingDetailsRules(readTicketPassenger);

/** What the customer has booked, and what can be done with each ticket. */
export function MyBookings({ navigation }: BookingsScreenProps<'MyBookings'>) {
  const dialogs = useRailDialogs();
  const { bottom } = useSafeAreaInsets();
  /** The bookings, or what is said when there are none. Nothing when they couldn't be loaded. */
  const [history, setHistory] = useState<Ticket[] | string | undefined>([]);
  /** What may have been paid and isn't among the tickets. */
  const [withoutTicket, setWithoutTicket] = useState<Debit[]>([]);
  const list = use(TicketList);
  const { run } = useLock();
  const isFocused = useIsFocused();
  const isShown = use(IsShownContext);

  useEffect(() => gaTrackView('MY_BOOKINGS'), []);

  // A ticket whose result got lost is found here first, also while another tab is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: at first, and when the customer comes back
  useEffect(() => {
    if (isFocused && (list.isStale || openDebits().length > 0)) run(getMyBookings);
  }, [isFocused, isShown]);

  // The tab begins with the list again when the customer comes back to it. Without need this isn't asked
  // for: it would also bring the rail home to the front.
  useEffect(() => {
    if (!isShown && navigation.getState().index > 0) returnTo(navigation, 'MyBookings');
  }, [isShown, navigation]);

  async function getMyBookings() {
    const { isStale } = list;
    list.isStale = false;
    const found = await dialogs.ask(getBookingHistory, historyRules);
    const tickets = Array.isArray(found) ? found : [];
    // When no new list came, the former goes only if a ticket in it may be cancelled by now.
    if (found || isStale) setHistory(found);
    if (typeof found === 'string') dialogs.showError(found);
    closeBooked(tickets, isShown);
    setWithoutTicket(openDebits());
  }

  async function openTicket(booking: Ticket, route: ChangeRoute) {
    const details = () => RailApi.getBookingDetails(booking.clientTxnId);
    const psgnDtlList = await dialogs.ask(details, detailsRules);
    if (psgnDtlList) navigation.navigate(route, { booking, psgnDtlList });
  }

  function signIn({ transactionId }: Debit) {
    navigation.getParent<RailNavigation>()?.navigate('WaitPage', { transactionId });
  }

  const goToCancelRTdr = useSteady((booking: Ticket, route: ChangeRoute) => {
    const refusal = route === 'TDREntry' && tdrRefusal(booking);
    if (refusal) return dialogs.showError(refusal);
    gaTrackEvent(route === 'TDREntry' ? 'MYBOOKINGS_FILETDR_BUTTON' : 'MYBOOKINGS_CANCEL_BUTTON');
    openTicket(booking, route);
  });

  const getESR = useSteady(({ clientTxnId, pnrNo, frmStation, toStation }: Ticket) => {
    gaTrackView('PRINT_ERS');
    gaTrackEvent('MYBOOKINGS_ESRDOWNLOAD_BUTTON');
    const ticket = {
      transactionId: clientTxnId,
      pnr: pnrNo,
      fromCode: frmStation,
      toCode: toStation,
    };
    offerETicket(dialogs, ticket, 'downloadFromList');
  });

  return (
    <FlatList
      style={pageLook.page}
      contentContainerStyle={[pageLook.content, { paddingBottom: 24 + bottom }]}
      data={Array.isArray(history) ? history : []}
      keyExtractor={booking => booking.clientTxnId}
      ListHeaderComponent={
        <View style={styles.head}>
          <Text style={text.label}>{`Note - ${Constants.MY_BOOKINGS_NOTES4}`}</Text>
          <CateringBanner />
          {typeof history === 'string' && <EmptyPlace icon="ticket" reason="No bookings found." />}
          {history === undefined && (
            <EmptyPlace
              icon="ticket"
              reason="Your bookings could not be loaded."
              action={{ title: 'Try Again', onPress: getMyBookings }}
            />
          )}
          {withoutTicket.map(debit => (
            <WithoutTicket key={debit.transactionId} debit={debit} signIn={() => signIn(debit)} />
          ))}
        </View>
      }
      renderItem={({ item }) => (
        <Row booking={item} onChange={goToCancelRTdr} onDownload={getESR} />
      )}
    />
  );
}

type ChangeRoute = 'CancelTicketEntry' | 'TDREntry';

interface RowProps {
  booking: Ticket;
  onChange: (booking: Ticket, route: ChangeRoute) => void;
  onDownload: (booking: Ticket) => void;
}

const Row = memo(function Row({ booking, onChange, onDownload }: RowProps) {
  return (
    <View role="listitem" aria-label={booking.trainName}>
      <BookingCard booking={booking}>
        <TicketActions
          train={booking.trainName}
          onCancel={() => onChange(booking, 'CancelTicketEntry')}
          onTdr={() => onChange(booking, 'TDREntry')}
          onDownload={() => onDownload(booking)}
        />
      </BookingCard>
    </View>
  );
});

const styles = StyleSheet.create({
  head: { gap: 12 },
});
