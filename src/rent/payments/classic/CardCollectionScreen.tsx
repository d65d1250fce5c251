import { useState } from 'react';
import { Card } from '../../../shell/kit/Card';
import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { type AnyRequest, next } from '../../core/chain';
import { after, go, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { namesOf } from '../../core/party';
import type { CardPaymentRequest } from '../../core/payment';
import { rentSession } from '../../core/session';
import { useRentState } from '../../core/store';
import { useChain } from '../../core/useChain';
import { ClctnCustomAlert } from '../../kit/ClctnCustomAlert';
import { firstFault } from '../../kit/fields/inputConfig';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { collectChecks, collectForm } from './collectForm';
import { entryFaults, type WholeEntry } from './rentEntry';
import { useRentEntry } from './useRentEntry';

const form = { ...collectForm, remarks: { ...collectForm.remarks, placeholder: 'Remarks' } };

/** An owner asks a tenant to pay the rent of a property by card or net banking. */
export function CardCollectionScreen() {
  const accountNo = useRentState(state => state.dashboardData.merchantDetails?.accountNo);
  const [isAsked, setAsked] = useState(false);
  const chain = useChain();
  const { open, back } = useRentNavigation();
  const { entry, fields, page, start } = useRentEntry(chain, form, () =>
    after(500, tell('Info', 'No linked Tenants to this property.')),
  );
  const fault = firstFault(collectChecks, entryFaults(entry, form));

  function askConfirmation() {
    const enroll =
      'Please go to Dashboard and “Enroll for collection through Cards/Netbanking” to collect rent from your tenant through this mode.';
    const counts = start(fault, ({ party }) =>
      party.qoid ? go(() => setAsked(true)) : tell('Enroll', enroll, () => open('NewDashboard')),
    );
    if (counts) gaRentTrackEvent(events.COLLECTRENT_PROCEED_TO_COLLECT_BUTTON);
  }

  function collect() {
    if (!start(fault, asking)) return;
    gaRentTrackEvent(events.COLLECTRENT_TERMS_AND_CONDITIONS_ALERT_CONTINUE);
    setAsked(false);
  }

  function asking(whole: WholeEntry): AnyRequest {
    return next({
      send: () => RentApi.collectByCard(requestOf(whole)),
      done() {
        gaRentTrackEvent(events.COLLECTRENT_SUCCESS);
        return tell('Success', 'Collect request sent to Tenant successfully.', back, 'Ok');
      },
      refused({ bodyText }) {
        gaRentTrackEvent(events.COLLECTRENT_FAILURE);
        return tell('Failure', bodyText || 'Please try again after sometime', back, 'Ok');
      },
      reaches: { deed: 'collection', party: namesOf(whole.party), amount: whole.amount },
    });
  }

  const closeTerms = () => setAsked(false);
  return (
    <ClassicPage
      ref={page}
      title="Collect Rent"
      view={rentScreenNames.OWNER_COLLECT_RENT_CC}
      footer={<GradientButton title="PROCEED TO COLLECT" onPress={askConfirmation} />}
    >
      <Card>
        {fields.property}
        {fields.party}
      </Card>
      {entry.party && (
        <Card>
          {fields.amount}
          {fields.remarks}
        </Card>
      )}
      <ClctnCustomAlert
        visible={isAsked}
        title="Dear Customer"
        infoMessage={
          accountNo
            ? `Your account<${accountNo}>will be credited as per the Terms and Conditions`
            : ''
        }
        message="Please read and understand “Terms and Conditions” before proceeding to collect from your tenant."
        actions={[
          { text: 'Continue', onPress: collect },
          { text: 'Cancel', onPress: closeTerms },
        ]}
        onClose={closeTerms}
      />
    </ClassicPage>
  );
}

function requestOf({ property, party, amount, remarks }: WholeEntry): CardPaymentRequest {
  return {
    qoid: party.qoid,
    mobileno: party.mobileNo,
    payOrCollect: 'C',
    propertyId: property.propertyId,
    tranAmount: amount,
    propertName: property.name,
    remarks,
    landlordTenantId: party.landlordTenantId,
    payerName: party.name,
    payeeName: rentSession.user.fullName ?? '',
  };
}
