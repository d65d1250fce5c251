/*
 * Lists the running plans of one kind in a scheme and stops the ticked ones. The plans come from
 * the store, but the ticks are local to this component and end with it. Stopping runs through the
 * functions of useStopping in a fixed order: confirm, submit, tell, then load the list again.
 */
import { useState } from 'react';
import { useSteady } from '../../../common/useSteady';
import { triggerCustomGTMEvent } from '../../core/analytics';
import type { RequestId, SystematicTransaction, SystematicType } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { Text } from '../../kit/base';
import { StopPlanCard } from './PlanCards';
import { PlanList } from './PlanList';
import { stopPlans, stopQuestion } from './stopPlans';
import type { Stopping } from './useStopping';

const pictures = { SIP: 'noSip', FIP: 'noFip', SWP: 'noSwp', STP: 'noStp' } as const;

/** The running plans of one kind in a scheme. */
export function StopPlanList({
  kind,
  schemeName,
  stopping: { submit, press, tell, confirm, load },
}: {
  kind: SystematicType;
  schemeName?: string;
  stopping: Stopping;
}) {
  const plans = useMfSelector(
    state => state.systematicTransactions.systematicTransactionsData[kind],
  );
  const [ticked, setTicked] = useState<RequestId[]>([]);

  // PlanList needs the same function on every render. The ID is taken out before it is added, so
  // it can't be held twice: with [7, 9], ticking 7 gives [9, 7] and unticking it gives [9].
  const tick = useSteady(({ RequestID }: SystematicTransaction, isTicked: boolean) => {
    const others = ticked.filter(id => id !== RequestID);
    setTicked(isTicked ? [...others, RequestID] : others);
  });

  const stop = (chosen: SystematicTransaction[]) =>
    press(async () => {
      // Both answers are reported, so the event comes before the early return. Nothing is
      // submitted without a yes.
      const isSure = await confirm(stopQuestion(chosen));
      triggerCustomGTMEvent('stop_transaction', isSure ? 'confirm' : 'cancel', 'MF_pop_up');
      if (!isSure) return;
      const { text } = await submit(stopPlans(chosen, kind));
      setTicked([]);
      await tell(text);
      load();
    });

  return (
    <>
      <Text
        role="heading"
        variant="text16Regular"
        color="title"
        style={{ margin: 12, marginBottom: 0 }}
      >
        {schemeName}
      </Text>
      <PlanList
        kind={kind}
        plans={plans}
        ticked={ticked}
        onTick={tick}
        onStop={stop}
        PlanCard={StopPlanCard}
        picture={pictures[kind]}
      />
    </>
  );
}
