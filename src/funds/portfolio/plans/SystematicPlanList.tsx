/*
 * Lists the running plans of one kind across schemes and stops the ticked ones. Plans and ticks
 * both live in the store, so the ticks outlast this component. A press on the button leads through
 * the questions of isSure, then submit, the result message and a fresh load.
 */
import { useSteady } from '../../../common/useSteady';
import { triggerCustomGTMEvent } from '../../core/analytics';
import type { SystematicTransaction, SystematicType } from '../../core/records';
import {
  resetSelectedSystematicTransactions,
  setSelectedSystematicTransactions,
} from '../../core/store/actions';
import { useMfDispatch, useMfSelector } from '../../core/store/store';
import { Button } from '../../kit/Button';
import { FlexiblePlanCard, PlanCard, TransferPlanCard } from './PlanCards';
import { PlanList } from './PlanList';
import { StopReasonSheet } from './StopReasonSheet';
import { stopPlans, stopQuestion } from './stopPlans';
import type { Stopping } from './useStopping';

/**
 * Transfers need a card with two funds, and flexible plans one with amount and frequency among the
 * figures.
 */
const cards = { SIP: PlanCard, FIP: FlexiblePlanCard, SWP: PlanCard, STP: TransferPlanCard };

const SIP_QUESTION = `An ideal way to maximize gains through SIPs is to remain invested for a longer period and avail the benefits of compounding.

Are you sure you want to stop the transaction?`;
const sipAnswers = { no: 'No', yes: 'Yes', align: 'left' } as const;

/** The running plans of one kind, in all schemes. What is ticked stays so until it has been stopped. */
export function SystematicPlanList({
  kind,
  stopping: { submit, press, put, tell, confirm, load },
  onStart,
}: {
  kind: SystematicType;
  stopping: Stopping;
  /** Leads to funds. */
  onStart: () => void;
}) {
  const dispatch = useMfDispatch();
  const { systematicTransactionsData, selectedSystematicTransactions } = useMfSelector(
    state => state.systematicTransactions,
  );
  // For SWP and STP the empty button becomes false rather than undefined, and PlanList then shows
  // no button at all instead of its disabled stop button.
  const canStart = kind === 'SIP' || kind === 'FIP';

  const tick = useSteady(({ RequestID: requestId }: SystematicTransaction, isSelected: boolean) =>
    dispatch(setSelectedSystematicTransactions({ type: kind, requestId, isSelected })),
  );

  // Resolves to true on submit and false on cancel; the reason itself isn't passed on.
  const askReason = () =>
    put<boolean>((answer, isOpen) => (
      <StopReasonSheet
        visible={isOpen}
        onHandleSubmit={() => answer(true)}
        onCancel={() => answer(false)}
      />
    ));

  // A SIP takes two steps: a no to the question ends it at once, and a yes opens the reason sheet,
  // whose answer becomes the result. Other kinds ask just once.
  const isSure = (plans: SystematicTransaction[]) =>
    kind === 'SIP'
      ? confirm(stopQuestion(plans, SIP_QUESTION), sipAnswers).then(yes => yes && askReason())
      : confirm(stopQuestion(plans));

  const stop = (plans: SystematicTransaction[]) =>
    press(async () => {
      if (!(await isSure(plans))) return;
      triggerCustomGTMEvent('stop_selected_transaction', kind, 'MF_systematic_transactions');
      const { areStopped, text } = await submit(stopPlans(plans, kind));
      // The ticks are cleared only after success, so a failed attempt can be repeated with the
      // same selection.
      if (areStopped) dispatch(resetSelectedSystematicTransactions({ type: kind }));
      await tell(text);
      load();
    });

  return (
    <PlanList
      kind={kind}
      plans={systematicTransactionsData[kind]}
      ticked={selectedSystematicTransactions[kind]}
      onTick={tick}
      onStop={stop}
      PlanCard={cards[kind]}
      picture={kind === 'FIP' ? 'noFip' : 'noSip'}
      emptyButton={canStart && <Button label={`Start ${kind}`} onPress={onStart} />}
    />
  );
}
