import { useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { RentApi } from '../../core/api';
import { go, invalid } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { rentDue } from '../../core/property';
import { scheduleSending } from '../../core/schedules';
import { useChain } from '../../core/useChain';
import { DoneSheet } from '../../kit/DoneSheet';
import type { ScheduleToChange } from '../routes';
import { accountFault, firstChoice } from './accountChoice';
import { CardFields, collectionFault, firstCollection } from './CardFields';
import { PayingAccount } from './PayingAccount';
import { RentCollectPage, type RentInHand } from './RentCollectPage';
import { WayCard } from './WayCard';

/** Changes a payment or a collection that is planned. Of a collection the amount can change. */
export function ScheduleChange({
  isTenant,
  rent,
}: {
  isTenant: boolean;
  rent: RentInHand<ScheduleToChange>;
}) {
  const { property: schedule, party } = rent;
  const amount = rentDue(schedule);
  const [choice, setChoice] = useState(() => firstChoice(amount));
  const [collection, setCollection] = useState(() => firstCollection(schedule));
  const [isSaved, setSaved] = useState(false);
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open } = useRentNavigation();

  function schedulePayment() {
    const fault = isTenant
      ? accountFault(choice, party, schedule.rentAmount)
      : collectionFault(collection);
    const { installmentAmount, paymentDt, paymentId, paymentType, propertyId } = schedule;
    const change = {
      noOfInstallment: installmentAmount,
      paymentDt,
      paymentId,
      paymentType: paymentType === 'R' ? 'R' : 'O',
      propertyId,
      tranAmount: isTenant ? amount : Number(collection.amount),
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
    <RentCollectPage
      ref={page}
      isTenant={isTenant}
      rent={rent}
      button="Save Changes"
      onPress={schedulePayment}
    >
      <WayCard isOpen title={isTenant ? 'Account' : 'Cards / NetBanking'} onOpen={() => {}}>
        {isTenant ? (
          <PayingAccount landlord={party} amount={amount} choice={choice} onChange={setChoice} />
        ) : (
          <CardFields collection={collection} onChange={setCollection} />
        )}
      </WayCard>
      <DoneSheet
        visible={isSaved}
        title="Changes Saved."
        text={`Modified Scheduled ${isTenant ? 'payment' : 'collection'} changes have been successfully saved.`}
        onOkay={showList}
      />
    </RentCollectPage>
  );
}
