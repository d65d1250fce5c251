import { ask, type Ending } from './endings';
import { namesOf, plain } from './party';
import type { ListedPayment } from './payment';
import { rentSession } from './session';
import { rentStore } from './store';

/**
 * What reaches a landlord or a tenant, in the words that the customer reads of it. Once the answer to it is lost, the
 * bank can't be asked whether it has arrived: he can look himself.
 */
export const deeds = {
  payment: {
    title: 'Your last payment',
    done: 'Payment Processed successfully.',
    unclear: 'The payment may have gone through. Please check your account before you pay again.',
    again: 'Pay again',
  },
  series: {
    title: 'Your last series of payments',
    done: 'Transaction is scheduled successfully.',
    unclear:
      'The payments may have been scheduled. Please ask your bank before you schedule them again.',
    again: 'Schedule again',
  },
  collection: {
    title: 'Your last request',
    done: 'Collect request sent to Tenant successfully.',
    unclear:
      'The request may have been sent. Please check with your tenant before you collect again.',
    again: 'Collect again',
  },
} as const;

/** Something that went out, and to whom. */
export interface Doubt {
  deed: keyof typeof deeds;
  /** The landlord or tenant by what names him: his id, his UPI address, the number of his account. */
  party: string[];
  /** The record of a payment. Until the bank shows it as paid, the customer may take his rent for unpaid. */
  paymentId?: string;
  /** The customer has read that it was done. */
  isRead?: boolean;
}

/** The question before whatever is to reach the same landlord or tenant next; nothing when all is clear. */
export function questionBefore({ deed, party }: Doubt, goOn: () => void): Ending | undefined {
  const names = allNames(party);
  const isSame = (doubt: Doubt) => doubt.party.some(name => names.includes(plain(name)));
  const doubt = rentSession.doubts.find(isSame);
  if (!doubt) return undefined;

  /** He has decided: about this one he isn't asked again. */
  function confirm() {
    rentSession.doubts.strikeOut(isSame);
    goOn();
  }
  const { title, done, unclear, again } = deeds[doubt.deed];
  const yes = doubt.deed === deed ? again : 'Go on';
  const buttons = [{ text: 'Cancel' }, { text: yes, onPress: confirm }];
  return ask(title, doubt.isRead ? done : unclear, buttons);
}

/** Money that goes to a typed account or UPI address may reach somebody whom the customer has added. */
function allNames(party: string[]): string[] {
  const { landLords, tenants } = rentStore.read();
  const typed = party.map(plain).filter(Boolean);
  const known = [...landLords, ...tenants].map(one => namesOf(one).map(plain).filter(Boolean));
  return [...typed, ...known.filter(names => names.some(name => typed.includes(name))).flat()];
}

/**
 * The customer reads that it was done. Of a payment whose record isn't complete, or without the dashboard asked for
 * after it, home may still tell him that his rent is due.
 */
export function readDoubt(doubt: Doubt, hasDashboard: boolean) {
  const { doubts } = rentSession;
  doubts.strikeOut(one => one === doubt);
  if (doubt.paymentId && !(hasDashboard && isRecorded(doubt))) {
    doubts.note({ ...doubt, isRead: true });
  }
}

/**
 * A dashboard has come. What it lists as paid is recorded. The rent of a property can't be taken for unpaid any more: home
 * shows it, but nothing of money that belongs to no property.
 */
export function settleShown(payments: ListedPayment[] = []) {
  const paid = payments.filter(({ paymentStauts }) => paymentStauts === 'S');
  const listed = (one: { paymentId?: string }) =>
    paid.find(({ paymentId }) => paymentId === one.paymentId);
  rentSession.unrecorded.strikeOut(listed);
  rentSession.doubts.strikeOut(one => listed(one)?.propertyId || (one.isRead && isRecorded(one)));
}

function isRecorded({ paymentId }: Doubt): boolean {
  return !rentSession.unrecorded.find(one => one.paymentId === paymentId);
}
