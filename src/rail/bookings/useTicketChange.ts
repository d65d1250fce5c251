import { useNavigation } from '@react-navigation/native';
import { createContext, use } from 'react';
import { returnTo } from '../../common/navigation';
import type { RailEnvelope, ReplyRules } from '../core/replies';
import { useRailDialogs } from '../kit/useRailDialogs';

interface TicketListState {
  /** The list is loaded when it is seen for the first time, and after a ticket may have changed. */
  isStale: boolean;
}

export const TicketList = createContext<TicketListState>({ isStale: true });

/**
 * Gives a function that asks for a cancellation or files a TDR, once a press. After a refusal the customer can
 * try again; when nobody knows how it has ended, the list tells him.
 */
export function useTicketChange() {
  const { submit } = useRailDialogs();
  const navigation = useNavigation();
  const list = use(TicketList);

  return <Data>(send: () => Promise<RailEnvelope>, rules: ReplyRules<Data>) => {
    list.isStale = true;
    return submit(send, rules, () => returnTo(navigation, 'MyBookings'));
  };
}
