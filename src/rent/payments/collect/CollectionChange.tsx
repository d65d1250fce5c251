import { useState } from 'react';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { RentApi } from '../../core/api';
import { dateValidator } from '../../core/dates';
import { go, invalid } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import type { LandlordTenant } from '../../core/party';
import { rentDueText } from '../../core/property';
import { scheduleSending } from '../../core/schedules';
import { useChain } from '../../core/useChain';
import { DoneSheet } from '../../kit/DoneSheet';
import { FactsCard } from '../../kit/FactsCard';
import { FormPage } from '../../kit/FormPage';
import { RevampAmountInput } from '../../kit/fields';
import { isValidText } from '../../kit/fields/inputConfig';
import { amountField } from '../../kit/paymentFields';
import type { ScheduleToChange } from '../routes';

/** Changes the amount of a planned collection: nothing else of it can change. */
export function CollectionChange({
  schedule,
  tenant,
}: {
  schedule: ScheduleToChange;
  tenant: LandlordTenant;
}) {
  const [amount, setAmount] = useState(() => rentDueText(schedule));
  const [isSaved, setSaved] = useState(false);
  const chain = useChain();
  const { open, back } = useRentNavigation();

  function save() {
    const fault = isValidText(amount, amountField) ? undefined : 'Please Enter valid rent amount';
    const { installmentAmount, paymentDt, paymentId, paymentType, propertyId } = schedule;
    const change = {
      noOfInstallment: installmentAmount,
      paymentDt,
      paymentId,
      paymentType: paymentType === 'R' ? 'R' : 'O',
      propertyId,
      tranAmount: Number(amount),
    } as const;
    const sending = scheduleSending('changed', () => RentApi.modifySchedulePayment(change), {
      done: () => go(() => setSaved(true)),
      showList,
    });
    chain.start(invalid(fault) ?? sending);
  }

  function showList() {
    setSaved(false);
    open('ScheduledPayCollect');
  }

  return (
    <FormPage
      title="Collect Rent"
      isTenant={false}
      onBackPress={back}
      footer={<Button icon="chevronRight" title="Save Changes" onPress={save} />}
    >
      <FactsCard
        facts={[
          ['Property Name', schedule.name],
          ['Tenant Name', tenant.name],
          ['Due Date', dateValidator(schedule.dueDt, 'DD/MM/YYYY')],
        ]}
      />
      <Card>
        <RevampAmountInput config={amountField} value={amount} onChangeText={setAmount} />
      </Card>
      <DoneSheet
        visible={isSaved}
        title="Changes Saved."
        text="Modified Scheduled collection changes have been successfully saved."
        onOkay={showList}
      />
    </FormPage>
  );
}
