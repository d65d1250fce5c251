import { WebPage } from '../../common/WebPage';
import { Constants } from '../../shell/constants';
import { LoadingNote, WebPageFrame } from '../../shell/kit/WebPageFrame';
import { cleverTapTrackEvent } from '../core/analytics';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { settleDebit } from './debits';
import { bookingResponseOf, isBankPage, readResultLink, tellsHowItEnded } from './resultLink';

/** The rail operator's page, where the customer signs in and the paid booking is made. */
export function WaitPage({ navigation }: RailScreenProps<'WaitPage'>) {
  const transaction = encodeURIComponent(RailData.clientTransactionId ?? '');

  function readResult(message: string) {
    const link = readResultLink(message);
    if (!link) return;
    if (link.withoutTicket) cleverTapTrackEvent('Rail Ticket Status', { StatusCode: 'failure' });
    const response = bookingResponseOf(link.record);
    RailData.bookingResponse = response;
    if (link.screen !== 'success') return;
    if (tellsHowItEnded(response)) settleDebit();
    navigation.push('BookingSuccess');
  }

  return (
    <WebPageFrame onClose={navigation.goBack}>
      <WebPage
        address={`${Constants.URL.redirectURL}/${transaction}`}
        isOwnPage={isBankPage}
        onMessage={readResult}
        loading={<LoadingNote />}
      />
    </WebPageFrame>
  );
}
