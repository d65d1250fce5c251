import { useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { RentApi } from '../../core/api';
import { go, invalid } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { rentDueText } from '../../core/property';
import { scheduleSending } from '../../core/schedules';
import { useChain } from '../../core/useChain';
import { DoneSheet } from '../../kit/DoneSheet';
import { RevampAmountInput } from '../../kit/fields';
import { isValidText } from '../../kit/fields/inputConfig';
import { amountField } from '../../kit/paymentFields';
import type { ScheduleToChange } from '../routes';
import { CardTerms } from './CardFields';
import { RentCollectPage, type RentInHand } from './RentCollectPage';
import { WayCard } from './WayCard';

/** Changes the amount of a planned collection: nothing else of it can change. */
export function CollectionChange({ rent }: { rent: RentInHand<ScheduleToChange> }) {
  const schedule = rent.property;
  const [amount, setAmount] = useState(() => rentDueText(schedule));
  const [isSaved, setSaved] = useState(false);
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open } = useRentNavigation();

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
    chain.start(invalid(fault, page) ?? sending);
  }

  function showList() {
    setSaved(false);
    open('ScheduledPayCollect');
  }

  return (
    <RentCollectPage ref={page} isTenant={false} rent={rent} button="Save Changes" onPress={save}>
      <WayCard isOpen title="Cards / NetBanking" onOpen={() => {}}>
        <RevampAmountInput config={amountField} value={amount} onChangeText={setAmount} />
        <CardTerms />
      </WayCard>
      <DoneSheet
        visible={isSaved}
        title="Changes Saved."
        text="Modified Scheduled collection changes have been successfully saved."
        onOkay={showList}
      />
    </RentCollectPage>
  );
}
