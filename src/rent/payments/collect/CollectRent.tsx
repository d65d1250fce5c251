import { useEffect } from 'react';
import { rentEventNames, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent, gaRentTrackView } from '../../core/analytics';
import type { Next } from '../../core/chain';
import { go, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { rentRemarks } from '../../core/payment';
import { rentDue } from '../../core/property';
import { rentSession } from '../../core/session';
import { type CollectMode, rentStore, useRentState } from '../../core/store';
import { upiCollection } from '../../core/upiRoads';
import { useChain } from '../../core/useChain';
import { useUpiPress } from '../../kit/useOwnUpiAddress';
import { CardFields } from './CardFields';
import { RentCollectPage, type RentInHand } from './RentCollectPage';
import { useUpiAddresses } from './useUpiAddresses';
import { WayCard } from './WayCard';

const cardNotice =
  'Dear Customer, due to a scheduled maintenance activity, rent collection using Cards/Net banking is currently unavailable in Dravolumen. To collect rent, please use VPA ID as an alternate medium. Apologies for the inconvenience caused.';

/** The open way stands in the store, where `PropertyResultScreen` finds it after the first request to a new tenant. */
function openWay(crexpanded: CollectMode) {
  rentStore.dispatch({ type: 'UPDATE_CR_EXPANDED', payload: { crexpanded } });
}

/** An owner asks a tenant for the rent of a property. */
export function CollectRent({ rent }: { rent: RentInHand }) {
  const { property, party: tenant, isNew } = rent;
  const amount = rentDue(property);
  const way = useRentState(state => state.crexpanded);
  const chain = useChain();
  const navigation = useRentNavigation();
  const { open, finish } = navigation;
  const { own, other, formCheck, fields } = useUpiAddresses(chain, tenant, false);
  useEffect(() => openWay('vpa'), []);

  const roads: Record<CollectMode, () => void> = {
    vpa: useUpiPress(isNew ? passValue : vpaPaymentProcess),
    netbank: () => chain.start(tell('Alert', cardNotice)),
  };

  function vpaPaymentProcess() {
    const asking = (): Next =>
      upiCollection(
        { own, other, landlordTenantId: tenant.landlordTenantId, amount },
        { navigation, sent: () => go(openResult), formCheck },
      );
    if (!chain.start(formCheck(asking))) return;
    gaRentTrackView(rentScreenNames.OWNER_COLLECT_RENT);
    gaRentTrackEvent(rentEventNames.COLLECTRENT_UPI);
    gaRentTrackEvent(rentEventNames.COLLECTRENT_UPI_PROCEED_TO_COLLECT);
  }

  function openResult() {
    const { name: propertyName, propertyId, dueDt: dueDate, aggrementEndDt } = property;
    const collectRentVpaSuccessObj = {
      propertyName,
      propertyId,
      tenantName: tenant.name,
      rentAmount: amount,
      dueDate,
      payeeVPA: own,
      payerVPA: other,
      frequency: 'Monthly',
      agreementEndDt: aggrementEndDt,
    };
    finish('CRVpaConfirm', { collectRentVpaSuccessObj });
  }

  /** The next page asks a tenant who was only just added. */
  function passValue() {
    const { landlordTenantId, qoid, mobileNo, name: payerName } = tenant;
    const ConfirmationReqObj = {
      virtualAddress: other,
      vpa: own,
      qoid,
      mobileNo,
      payOrCollect: 'C',
      propertyId: property.propertyId,
      tranAmount: amount,
      propertName: property.name,
      remarks: rentRemarks(),
      landlordTenantId,
      payerName,
      payeeName: rentSession.user.fullName ?? '',
      dueDate: property.dueDt,
      frequency: 'Monthly',
      agreementEndDt: property.aggrementEndDt,
      address: property.address,
      pin: property.pin,
    } as const;
    const confirm = () => open('AllPropertyPreConfirmation', { ConfirmationReqObj });
    chain.start(formCheck(() => go(confirm)));
  }

  const card = (name: CollectMode) => ({ isOpen: way === name, onOpen: () => openWay(name) });
  return (
    <RentCollectPage isTenant={false} rent={rent} button="Collect Rent" onPress={roads[way]}>
      <WayCard title="VPA ID" {...card('vpa')}>
        {fields}
      </WayCard>
      <WayCard title="Cards / NetBanking" {...card('netbank')}>
        <CardFields property={property} />
      </WayCard>
    </RentCollectPage>
  );
}
