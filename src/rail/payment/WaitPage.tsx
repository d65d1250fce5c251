import { useEffect, useRef, useState } from 'react';
import { WebPage } from '../../common/WebPage';
import { Constants } from '../../shell/constants';
import { LoadingNote, WebPageFrame } from '../../shell/kit/WebPageFrame';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { cleverTapTrackEvent } from '../core/analytics';
import { getBookingHistory } from '../core/pastBookings';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { closeDebit, closeListed, debitOf } from './debits';
import { bookingResponseOf, readResultLink, tellsHowItEnded } from './resultLink';

/** The rail operator's page, where the customer signs in and the paid booking is made. */
export function WaitPage({ navigation, route }: RailScreenProps<'WaitPage'>) {
  const { transactionId } = route.params;
  const [booking] = useState(debitOf(transactionId)?.booking);
  /** Each look at the bank's list keeps the session alive, and a page of others may ask for them for ever. */
  const looksLeft = useRef(3);

  useEffect(() => {
    RailData.transactionToSignIn = transactionId;
  }, [transactionId]);

  /** A page of others may tell anything: then the bank's list says whether he has his ticket. */
  async function lookForTicket() {
    if (looksLeft.current-- <= 0) return;
    const reply = await getBookingHistory();
    // Where he has gone meanwhile, the list is asked anew. Closed behind that page's back, his booking could be paid twice.
    if (!navigation.isFocused()) return;
    closeListed(reply);
    if (!debitOf(transactionId)) navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
  }

  function readResult(message: string, isFromBank: boolean) {
    const link = readResultLink(message);
    const hasFailed = isFromBank && link?.withoutTicket;
    if (hasFailed) cleverTapTrackEvent('Rail Ticket Status', { StatusCode: 'failure' });
    if (link?.screen !== 'success') return;
    if (!isFromBank) return lookForTicket();
    const params = { bookingResponse: bookingResponseOf(link.record), booking };
    if (!tellsHowItEnded(params.bookingResponse)) return navigation.push('BookingSuccess', params);
    closeDebit(transactionId);
    // This page could still cancel the ticket: no way leads back to it.
    navigation.reset({ index: 1, routes: [{ name: 'Home' }, { name: 'BookingSuccess', params }] });
  }

  return (
    <WebPageFrame onClose={navigation.goBack}>
      <WebPage
        address={`${Constants.URL.redirectURL}/${encodeURIComponent(transactionId)}`}
        // The program sends nothing meanwhile: his way through the pages keeps the session alive.
        onAddress={restartSessionExpiry}
        onMessage={readResult}
        loading={<LoadingNote />}
      />
    </WebPageFrame>
  );
}
