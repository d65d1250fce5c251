import { textsOf } from '../../common/reading';
import { rentEventNames as events, rentScreenNames as views } from '../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../core/analytics';
import { RentApi } from '../core/api';
import { tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { upiCollection } from '../core/upiRoads';
import { useChain } from '../core/useChain';
import { NewPartyPage, useResult } from './NewPartyPage';
import type { NewPartyCardCollection, NewPartyUpiCollection } from './routes';

/** Asks a tenant who has just been added to pay by card or net banking. */
export function CardCollectionPage({ record }: { record: NewPartyCardCollection }) {
  const { payerName: tenantName, payLater: isScheduled, scheduleDate } = record;
  const { agreementEndDt, address, pin } = record;
  const chain = useChain();
  const showResult = useResult(record);

  function confirm() {
    const counts = chain.start({
      send: () => RentApi.collectByCard(requestOf(record)),
      done({ ReferenceNumber: referenceNumber }) {
        gaRentTrackEvent(events.COLLECTRENT_SUCCESS);
        const when = isScheduled ? { isScheduled, scheduleDate } : { referenceNumber };
        return showResult({ tenantName, agreementEndDt, address, pin, ...when });
      },
      refused: ({ bodyText }) =>
        tell('Failure', bodyText || 'Please try again after sometime', undefined, 'Ok'),
      reaches: { deed: 'collection', party: [record.landlordTenantId], amount: record.tranAmount },
    });
    if (!counts) return;
    gaRentTrackView(views.OWNER_COLLECT_RENT_CC);
    gaRentTrackEvent(events.COLLECTRENT_PROCEED_TO_COLLECT_BUTTON);
    gaRentTrackEvent(
      events.COLLECT_RENT_CARDS_AND_NETBANKING_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON,
    );
  }

  return (
    <NewPartyPage
      view={views.COLLECT_RENT_CARDS_AND_NETBANKING_PRE_CONFIRMATION}
      record={record}
      onConfirm={confirm}
    />
  );
}

/** What the bank wants to know of the record. */
function requestOf(record: NewPartyCardCollection) {
  const texts = textsOf(
    record,
    'qoid',
    'mobileno',
    'propertyId',
    'tranAmount',
    'propertName',
    'remarks',
    'landlordTenantId',
    'payerName',
    'payeeName',
    'scheduleDate',
    'scheduleType',
    'numberofInstallments',
  );
  return { ...texts, payOrCollect: 'C' } as const;
}

/** Sends him a collect request by UPI. */
export function UpiCollectionPage({ record }: { record: NewPartyUpiCollection }) {
  const { vpa, virtualAddress, payerName: tenantName, tranAmount: amount } = record;
  const { agreementEndDt, address, pin, landlordTenantId } = record;
  const chain = useChain();
  const navigation = useRentNavigation();
  const showResult = useResult(record);

  function confirm() {
    const addresses = { payeeVPA: vpa, payerVPA: virtualAddress };
    const road = upiCollection(
      { own: vpa, other: virtualAddress, landlordTenantId, amount },
      {
        navigation,
        unknownAddress: ({ bodyText }) => bodyText || 'Vpa Validation failed',
        sent: () => showResult({ tenantName, ...addresses, agreementEndDt, address, pin }),
      },
    );
    if (!chain.start(road)) return;
    gaRentTrackView(views.OWNER_COLLECT_RENT);
    gaRentTrackEvent(events.COLLECT_RENT_VPA_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON);
  }

  return (
    <NewPartyPage
      view={views.COLLECT_RENT_VPA_PRE_CONFIRMATION}
      record={record}
      addresses={{ from: vpa, to: virtualAddress }}
      onConfirm={confirm}
    />
  );
}
