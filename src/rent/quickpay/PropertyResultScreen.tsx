import { useEffect, useState } from 'react';
import { Text } from '../../common/Text';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { rentEventNames as events, rentScreenNames as views } from '../../shell/rentAnalytics';
import { gaRentTrackView } from '../core/analytics';
import { dateValidator } from '../core/dates';
import { tell } from '../core/endings';
import { amountText } from '../core/money';
import { goHome } from '../core/navigation';
import type { RentScreenProps } from '../core/routes';
import { type RentState, rentStore, useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { RevampHeader } from '../kit/headers';
import { ResultPage } from '../kit/paymentPages';
import { useReminder } from '../kit/useReminder';
import type { PropertyResult } from './routes';

/** The last page of a payment or collection that followed the adding of a landlord or tenant. */
export function PropertyResultScreen({ route }: RentScreenProps<'AllPropertyConfirm'>) {
  const isTenant = useRentState(state => state.isTenant);
  const byUpi = useRentState(state => state.crexpanded) === 'vpa' && !isTenant;
  const [reported] = useState(() => reportsOf(rentStore.read()));
  const result = route.params.collectRentVpaSuccessObj;
  const { propertyName = '', propertyId = '', rentAmount = '', frequency = '' } = result;
  const party = (isTenant ? result.landlordName : result.tenantName) ?? '';

  const reminder = useReminder(useChain(), {
    pressed: reported?.reminds,
    tellsOutcome: false,
    refused: () => tell('Failure', 'Please try after sometime.'),
    sendsPlainDay: true,
    frequency,
    purpose: isTenant ? 'payment.' : 'collection request.',
    onDone: goHome,
  });

  useEffect(() => {
    if (reported) gaRentTrackView(reported.view);
  }, [reported]);

  function setReminder() {
    const { dueDate = '', agreementEndDt = '' } = result;
    reminder.askFor({
      propertyId,
      name: propertyName,
      dueDt: dueDate,
      aggrementEndDt: agreementEndDt,
    });
  }

  return (
    <ResultPage
      header={
        <RevampHeader
          title={isTenant ? 'Pay Rent' : 'Confirmation'}
          headerType="withHome"
          goHome={goHome}
        />
      }
      footer={<Button icon="bell" title="Set Reminder" onPress={setReminder} />}
      line={isTenant ? paidLine(result) : requestedLine(result)}
      band={isTenant ? undefined : bandOf(result)}
      facts={[
        [isTenant ? 'LandLord Name' : 'Tenant Name', party],
        ['Rent Amount', `₹${amountText(rentAmount)}`],
        ['Payment Mode', isTenant ? modeOf(result) : undefined],
        ['Due Date', inDigits(result.dueDate)],
        ['Frequency', frequency],
        isTenant
          ? ['Agreement Start Date', inDigits(result.agreementStartDate)]
          : ['Agreement End Date', inDigits(result.agreementEndDt)],
        ['From VPA ID', byUpi ? result.payeeVPA : undefined],
        ['To VPA ID', byUpi ? (result.payerVPA ?? '') : undefined],
        ['Schedule Date', isScheduled(result) ? inDigits(result.scheduleDate) : undefined],
      ]}
    >
      {!isTenant && (
        <Card title="Address">
          <Text style={text.body}>{`${result.address ?? ''}\n${result.pin ?? ''}`}</Text>
        </Card>
      )}
      {reminder.sheet}
    </ResultPage>
  );
}

const inDigits = (date: string | undefined) => dateValidator(date, 'DD/MM/YYYY');

function isScheduled(result: PropertyResult): boolean {
  return result.isScheduled === true && result.scheduleDate !== undefined;
}

function modeOf({ paymentMode, paymentType = '' }: PropertyResult): string {
  return paymentMode === 'UPI' ? 'VPA ID' : paymentType;
}

function paidLine(result: PropertyResult): string {
  return isScheduled(result)
    ? 'Your rent payment has been successfully scheduled.'
    : `Your property ${result.propertyName ?? ''} payment is successfully completed.`;
}

function requestedLine(result: PropertyResult): string {
  return isScheduled(result)
    ? 'Your collection request has been successfully scheduled.'
    : 'Your collection request is successfully sent!';
}

function bandOf({ referenceNumber, propertyName = '' }: PropertyResult): string {
  if (referenceNumber === undefined) return `Property Name - ${propertyName}`;
  return `Reference Number - ${referenceNumber}`;
}

type Reports = Partial<Record<string, { view: string; reminds: AnalyticsEvent }>>;

const ownerReports: Reports = {
  netbank: {
    view: views.COLLECT_RENT_CARDS_AND_NETBANKING_SUCCESS,
    reminds: events.COLLECT_RENT_CARDS_AND_NETBANKING_SUCCESS_SET_REMINDER_BUTTON,
  },
  vpa: {
    view: views.COLLECT_RENT_VPA_SUCCESS,
    reminds: events.COLLECT_RENT_VPA_SUCCESS_SET_REMINDER_BUTTON,
  },
};

const tenantReports: Reports = {
  vpa: {
    view: views.PAYRENT_VPA_SUCCESS,
    reminds: events.PAY_RENT_VPA_SUCCESS_SET_REMINDER_BUTTON,
  },
  account: {
    view: views.PAYRENT_ACCOUNT_SUCCESS,
    reminds: events.PAY_RENT_ACCOUNT_SUCCESS_SET_REMINDER_BUTTON,
  },
};

/** What the host hears of the page and its reminder: by side, and by how the customer paid or collected. */
function reportsOf({ isTenant, crexpanded, prexpanded }: RentState) {
  return isTenant ? tenantReports[prexpanded] : ownerReports[crexpanded];
}
