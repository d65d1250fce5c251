import { createContext, use } from 'react';
import type { RailEnvelope, ReplyRules } from '../core/replies';
import { useRailDialogs } from '../kit/useRailDialogs';

/** Counts the requests that may have changed a ticket; each makes the list of bookings load again. */
export const TicketChanges = createContext({ count: 0, add() {} });

/**
 * Gives a function that asks for a cancellation or files a TDR, once a press. What the list then shows of
 * the ticket is the truth, also when no answer has come.
 */
export function useTicketChange() {
  const { ask } = useRailDialogs();
  const { add } = use(TicketChanges);

  return <Data>(send: () => Promise<RailEnvelope>, rules: ReplyRules<Data>) =>
    ask(async () => {
      const reply = await send();
      add();
      return reply;
    }, rules);
}
