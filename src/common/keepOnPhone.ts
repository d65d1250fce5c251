import { type JsonRecord, readRecord, recordOf } from './reading';
import { openStorage } from './storage';
import type { Keep, Noted, Underway } from './underway';

export interface Place {
  /** Also for notes of another form: those of an earlier release are read as far as they can be. */
  name: string;
  /** By then the customer has seen in his account how it ended; seven if left out. */
  days?: number;
}

/**
 * Lets what a customer has under way outlast the app: the phone keeps it, encrypted, until it is settled. Once this has
 * ended, what is noted is kept before it goes out. Each change touches only what it is about: an earlier start of the
 * program may still wait for an answer.
 */
export async function keepOnPhone(
  { name, days = 7 }: Place,
  customer: string,
  facts: [fact: string, underway: Underway<unknown>][],
): Promise<void> {
  const storage = await openStorage();

  /** All customers' by their ids. The clock of the phone may have been wrong in either direction. */
  function kept(): JsonRecord {
    const all = Object.entries(readRecord(storage.getString(name)) ?? {});
    const age = (one: unknown) => Math.abs(Date.now() - Number(recordOf(one)?.sentAt));
    return Object.fromEntries(all.filter(([, one]) => age(one) < days * 24 * 60 * 60_000));
  }

  for (const [fact, underway] of facts) {
    const isOwn = (one: unknown): one is Noted<unknown> =>
      recordOf(one)?.customer === customer && recordOf(one)?.fact === fact;

    const keep: Keep<unknown> = (added, struckOut) => {
      try {
        const all = kept();
        for (const { id } of struckOut) delete all[id];
        for (const one of added) all[one.id] = { ...one, customer, fact };
        storage.set(name, JSON.stringify(all));
      } catch {
        // It is known as long as the program is loaded.
      }
    };
    underway.outlast(Object.values(kept()).filter(isOwn), keep);
  }
}
