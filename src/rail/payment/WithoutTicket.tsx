import type { Debit } from '../core/session';
import { EmptyPlace } from '../kit/EmptyPlace';
import { journeyOf } from './debits';

/** A booking for which money has left, or may have left, and of which no result has come. */
export function WithoutTicket({ debit, signIn }: { debit: Debit; signIn: () => void }) {
  return (
    <EmptyPlace
      title={journeyOf(debit)}
      icon="ticket"
      reason="Money for a booking without a ticket may have left your account. If it has, sign in to IRCTC to get your ticket."
      action={{ title: 'Sign in', onPress: signIn }}
    />
  );
}
