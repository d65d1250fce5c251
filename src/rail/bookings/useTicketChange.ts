import { useNavigation } from '@react-navigation/native';
import { createContext, use } from 'react';
import { returnTo } from '../../common/navigation';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';
import { useRailDialogs } from '../kit/useRailDialogs';

/** The list of bookings is loaded when it is seen for the first time, and after a ticket may have changed. */
export const TicketList = createContext({ isStale: true });

/** `failed` is what the customer reads when nobody knows whether the ticket has changed. */
type ChangeRules<Data> = ReplyRules<Data> & { failed: string };

/**
 * Gives a function that asks for a cancellation or files a TDR, once a press. After a refusal the customer can
 * try again; when nobody knows how it has ended, the list tells him.
 */
export function useTicketChange() {
  const dialogs = useRailDialogs();
  const navigation = useNavigation();
  const list = use(TicketList);
  const showList = () => returnTo(navigation, 'MyBookings');

  return async <Data>(send: () => Promise<RailEnvelope>, rules: ChangeRules<Data>) => {
    list.isStale = true;
    const reply = await dialogs.untilDone(send);
    if (!reply || !dialogs.isHere()) return undefined;
    const reading = readReply(reply, rules);
    if (reading.ok) return reading.data;
    dialogs.showError(reading.text, reading.text === rules.failed ? showList : undefined);
    return undefined;
  };
}
