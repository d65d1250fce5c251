import { type Day, dayOf, formatDay } from '../../common/kolkata';
import type { Underway } from '../../common/underway';
import { ask, type Ending } from './endings';
import { amountText, sumInRupees } from './money';
import { type LandlordTenant, namesOf, partiesOn, plain } from './party';
import { rentStatus } from './rentStatus';
import { type deedNames, rentSession } from './session';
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
} as const satisfies Record<(typeof deedNames)[number], object>;

/** Who has just pressed "Pay Rent" isn't to take the last payment for this one. */
const hasGoneThrough = (again: string) =>
  `It has gone through. The new one has not gone out yet. Do you want to ${again.toLowerCase()}?`;

/** Something that goes out, and to whom. */
export interface Doubt {
  deed: keyof typeof deeds;
  /** The landlord or tenant by what names him: his id, his UPI address, the number of his account. */
  party: string[];
  amount: number | string;
  /** The record of a payment. */
  paymentId?: string;
  /** The property whose rent it pays. When that is paid already, the customer is asked first. */
  propertyId?: string;
}

type Reaching = Pick<Doubt, 'party'>;

/** The same as it is noted. An earlier release has noted neither its amount nor its day. */
export interface NotedDoubt extends Omit<Doubt, 'amount'> {
  amount?: number;
  /** When it went out. */
  day?: Day;
  /** The properties whose rent was due to him when it went out. */
  due: string[];
  /** Whether the customer has read that it was done; absent while nobody has told him. */
  isRead?: boolean;
}

/**
 * What the customer is asked about before he does the like again; nothing, once he can't do it by mistake.
 *
 * - Nobody knows how a payment has ended: only its number tells, once the bank lists it. That a rent is paid doesn't, since it
 *   may have been before.
 * - It was done. Home still asks for the rent, until the bank marks as paid what was due.
 * - It was done, but no rent was due to him, so that home says nothing of it: until he has read it.
 * - It was done, and the news is on its way to him: until he has read it, whatever the bank lists. On some phones what he is
 *   doing comes up above the news, or in its place.
 */
function openEnd({ paymentId, due, isRead }: NotedDoubt): 'unclear' | 'done' | undefined {
  if (isRead === false) return 'done';
  if (!isRead && !isListed(paymentId)) return 'unclear';
  if (isRead && due.length === 0) return undefined;
  return due.some(propertyId => rentOf(propertyId) === 'paid') ? undefined : 'done';
}

/** To be called before it goes out. */
export function noteDoubt(doubt: Doubt) {
  const { doubts, decided } = rentSession;
  const isSame = likeness(doubt);
  const amount = sumInRupees(doubt.amount);
  const due = doubt.deed === 'payment' ? reach(doubt).due : [];
  const noted: NotedDoubt = { ...doubt, amount, day: dayOf(), due };
  doubts.note(noted);

  /** He has chosen to do it again, and this was it: with another amount it would be something else. */
  const isRepeated = (one: NotedDoubt) =>
    decided.includes(one) &&
    isSame(one) &&
    one.deed === doubt.deed &&
    one.amount === amount &&
    openEnd(one) === 'unclear';

  return {
    /** For who hears of it late: he may have done another meanwhile. */
    named: (text: string) => `${nameOf(noted)}: ${text}`,
    strikeOut: () => doubts.strikeOut(one => one === noted),
    /** He is about to read that it was done. */
    announce: () => mark(doubts, noted, false),
    /** The customer reads that it was done. Then it has also settled what it repeats. That is one: the next may be a deposit. */
    read() {
      const repeated = doubts.find(isRepeated);
      doubts.strikeOut(one => one === repeated);
      mark(doubts, noted, true);
    },
    /** He has chosen to do it again without knowing that it was done, and hasn't been home since. */
    isDecided: () => !noted.isRead && rentSession.decided.includes(noted),
  };
}

/** It was done. Also one that was struck out meanwhile may be open again. */
function mark(doubts: Underway<NotedDoubt>, done: NotedDoubt, isRead: boolean) {
  doubts.strikeOut(one => one === done);
  done.isRead = isRead;
  if (openEnd(done)) doubts.note(done);
}

/** A dashboard has come. What it lists as paid is recorded. */
export function settleShown() {
  rentSession.unrecorded.strikeOut(({ paymentId }) => isListed(paymentId));
  rentSession.doubts.strikeOut(doubt => !openEnd(doubt));
}

/**
 * The question before whatever is to reach the same landlord or tenant next, or pays a rent that is paid; nothing when all is
 * clear.
 */
export function questionBefore(next: Doubt, goOn: (decided: Doubt) => void): Ending | undefined {
  const { doubts, decided } = rentSession;
  const alike = doubts.all().filter(likeness(next));
  const isDecided = (one: NotedDoubt) => decided.includes(one) && one.isRead !== false;
  const open = alike.filter(one => !isDecided(one) && openEnd(one));

  function question(title: string, textNow: () => string, yes: string): Ending {
    const text = textNow();
    const done = open.filter(one => openEnd(one) === 'done');
    /** Whatever he answers, he has read what was done. About those in spite of which he goes on he isn't asked again on his way. */
    function decide(inSpiteOf: NotedDoubt[]) {
      rentSession.decided = inSpiteOf;
      for (const one of done) mark(doubts, one, true);
    }
    /** When he has heard more of one meanwhile, he is asked anew. */
    function confirm() {
      if (textNow() !== text) return question(title, textNow, yes).show();
      decide(alike);
      goOn({ ...next, propertyId: undefined });
    }
    return ask(title, text, [
      { text: 'Cancel', onPress: () => decide([]) },
      { text: yes, onPress: confirm },
    ]);
  }

  const doubt = open.findLast(({ deed }) => deed === next.deed) ?? open.at(-1);
  if (doubt) {
    const { title, again } = deeds[doubt.deed];
    return question(title, () => inWords(open), doubt.deed === next.deed ? again : 'Go on');
  }
  const property = rentStore.read().properties.find(one => one.propertyId === next.propertyId);
  if (!property || rentOf(property.propertyId) !== 'paid') return undefined;
  return question('Rent Paid', () => `The rent of ${property.name} is paid.`, deeds.payment.again);
}

/** Names all of them, since his answer counts for all, and says how they have ended. What isn't open any more was done. */
function inWords(open: NotedDoubt[]): string {
  const namesByEnd = new Map<string, string[]>();
  for (const one of open) {
    const { unclear, again } = deeds[one.deed];
    const end = openEnd(one) === 'unclear' ? unclear : hasGoneThrough(again);
    namesByEnd.set(end, [...(namesByEnd.get(end) ?? []), nameOf(one)]);
  }
  return [...namesByEnd].map(([end, names]) => `${names.join(', ')}: ${end}`).join('\n\n');
}

function nameOf({ amount, day }: NotedDoubt): string {
  return day ? `₹${amountText(amount)} on ${formatDay(day, 'DD MMM')}` : 'An earlier one';
}

/** Tells whether another one may do the same again. */
function likeness(doubt: Reaching) {
  const { marks } = reach(doubt);
  return (other: Reaching) => reach(other).marks.some(mark => marks.includes(mark));
}

/**
 * Whom it reaches: what has a mark in common with another one may do the same again. Of landlords the flat counts, whose rent
 * is paid to any of them; who owns two flats gets two rents. Money that goes to a typed account or UPI address may reach
 * somebody whom the customer has added.
 */
function reach({ party }: Reaching) {
  const { landLords, tenants } = rentStore.read();
  const all = [...landLords, ...tenants];
  const typed = party.map(plain).filter(Boolean);
  const has = (one: LandlordTenant, name: string) => namesOf(one).map(plain).includes(name);
  const meant = all.filter(({ landlordTenantId }) => typed.includes(plain(landlordTenantId)));
  const known = meant.length > 0 ? meant : all.filter(one => typed.some(name => has(one, name)));
  const strangers = typed.filter(name => !known.some(one => has(one, name)));
  const rented = known.filter(({ type }) => type === 'LRD').map(({ propertyId }) => propertyId);
  return {
    marks: [
      ...strangers,
      ...known.map(one =>
        one.type === 'LRD' ? `rent of ${one.propertyId}` : one.landlordTenantId,
      ),
    ],
    /** The properties whose rent is still to be paid to him. */
    due: rented.filter(propertyId => rentOf(propertyId) === 'due'),
  };
}

function isListed(number?: string): boolean {
  const { payments = [] } = rentStore.read().dashboardData;
  return payments.some(one => one.paymentId === number && one.paymentStauts === 'S');
}

function rentOf(propertyId: string) {
  return rentStatus(partiesOn(propertyId, rentStore.read().landLords));
}
