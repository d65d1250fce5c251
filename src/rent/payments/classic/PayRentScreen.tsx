import { useState } from 'react';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { ChipField } from '../../../shell/kit/ChipField';
import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import type { AnyRequest } from '../../core/chain';
import { after, type Ending, go, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { isOwnBank } from '../../core/party';
import type { RentScreenProps } from '../../core/routes';
import { useChain } from '../../core/useChain';
import { ClctnCustomAlert } from '../../kit/ClctnCustomAlert';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicPage } from '../../kit/pages';
import { type PaymentPlan, payNow, payRentFault, payRentForm } from './payRentForm';
import { accountRoad, cardRoad, invitation, upiRoad } from './payRentRoads';
import type { WholeEntry } from './rentEntry';
import { PaymentDay, SeriesFields } from './SeriesFields';
import { frequencies, instalmentsField } from './series';
import { useRentEntry } from './useRentEntry';

/** A tenant pays the rent of a property: from an account, by UPI or by card. */
export function PayRentScreen({ route }: RentScreenProps<'PayRent'>) {
  const [plan, setPlan] = useState(payNow);
  const [isAsked, setAsked] = useState(false);
  const chain = useChain();
  const navigation = useRentNavigation();
  const { entry, fields, page, start } = useRentEntry(chain, payRentForm, () => {
    gaRentTrackEvent(events.PAYRENT_NO_LINKED_LRDS);
    return after(500, tell('Info', 'No linked landLords to this property.'));
  });

  const press = (road: (whole: WholeEntry) => AnyRequest | Ending) =>
    start(payRentFault(entry, plan), road);

  function onNextPress() {
    const counts = press(whole => accountRoad(whole, plan, navigation));
    if (counts) gaRentTrackEvent(events.PAYRENT_PAY_WITH_ACC_BUTTON);
  }

  function upiPayment() {
    const counts = press(whole => upiRoad(whole, plan, navigation));
    if (counts) gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_BUTTON);
  }

  function askConfirmation() {
    const counts = press(whole =>
      whole.party.qoid ? go(() => setAsked(true)) : invitation(chain, whole, navigation),
    );
    if (counts) gaRentTrackEvent(events.PAYRENT_PAY_WITH_CC_BUTTON);
  }

  function creditCardPayment() {
    if (!press(whole => cardRoad(whole, navigation))) return;
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_CC_TERMS_AND_CONDITIONS_CONTINUE);
    setAsked(false);
  }

  const closeTerms = () => setAsked(false);
  return (
    <ClassicPage
      ref={page}
      title="Pay Rent"
      view={rentScreenNames.PAYRENT_PAGE}
      footer={
        <>
          <GradientButton title="Pay with Account" onPress={onNextPress} />
          <Button look="plain" title="Pay with upi" onPress={upiPayment} />
        </>
      }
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
      {entry.party && route.params?.schedule && (
        <Card>
          <PlanFields plan={plan} onChange={change => setPlan({ ...plan, ...change })} />
        </Card>
      )}
      {isOwnBank(entry.party?.account) && (
        <Button look="plain" title="Pay with Credit Card" onPress={askConfirmation} />
      )}
      <ClctnCustomAlert
        visible={isAsked}
        title="Dear Customer"
        infoMessage=" "
        message="Please read and understand “Terms and Conditions” before proceeding to pay rent to your landlord."
        actions={[
          { text: 'Continue', onPress: creditCardPayment },
          { text: 'Cancel', onPress: closeTerms },
        ]}
        onClose={closeTerms}
      />
    </ClassicPage>
  );
}

function PlanFields({
  plan,
  onChange,
}: {
  plan: PaymentPlan;
  onChange: (change: Partial<PaymentPlan>) => void;
}) {
  return (
    <>
      <ChipField
        label="Transfer"
        options={[
          { code: 'N', name: 'Now' },
          { code: 'L', name: 'Later' },
        ]}
        selected={plan.whenToPay}
        onSelect={whenToPay => onChange({ whenToPay })}
      />
      <PaymentDay
        day={plan.day}
        disabled={plan.whenToPay === 'N'}
        onChange={day => onChange({ day })}
      />
      <ChipField
        label="Payment Type"
        options={[
          { code: 'O', name: 'One Time' },
          { code: 'R', name: 'Recurring' },
        ]}
        selected={plan.paymentType}
        onSelect={paymentType => onChange({ paymentType })}
      />
      {plan.paymentType === 'R' && (
        <SeriesFields
          series={plan}
          onChange={onChange}
          frequencies={frequencies}
          placeholder="Please select Payment Frequency"
          instalmentsField={{
            ...instalmentsField,
            placeholder: 'Please enter no.of Installments',
          }}
        />
      )}
    </>
  );
}
