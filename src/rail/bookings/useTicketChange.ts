import { createContext, use } from 'react';
import type { RailEnvelope, ReplyRules } from '../core/replies';
import { useRailDialogs } from '../kit/useRailDialogs';

/** The list of bookings is loaded when it is seen for the first time, and after a ticket may have changed. */
export const TicketList = createContext({ isStale: true });

/**
 * Gives a function that asks for a cancellation or files a TDR, once a press. What the list then shows of
 * the ticket is the truth, also when no answer has come.
 */
export function useTicketChange() {
  const { submit } = useRailDialogs();
  const list = use(TicketList);

  return <Data>(send: () => Promise<RailEnvelope>, rules: ReplyRules<Data>) => {
    list.isStale = true;
    return submit(send, rules);
  };
}
