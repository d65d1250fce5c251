import { keepOnPhone, type Place } from './keepOnPhone';
import { Underway } from './underway';

/** For so long at most the phone is waited for: also without its storage the customer can go on. */
const patience = 2000;

/**
 * The facts of one customer's session, readable from everywhere in a feature. The host may keep a
 * program loaded between two customers, so every start calls `restart` before it writes anything.
 *
 * What nobody knows yet, such as whether a payment has gone through, has to outlast a new start of the same
 * customer: the facts named as `lasting` stay until `restart` is given another customer, or none. With a place on the
 * phone, what is `Underway` among them outlasts the app, too: it is there once `recalled` has ended.
 */
export function sessionRecord<Facts extends object>(
  fresh: () => Facts,
  lasting: (keyof Facts & string)[] = [],
  place?: Place,
): { record: Facts; restart: (customer?: string) => void; recalled: () => Promise<void> } {
  const record = fresh();
  let owner: string | undefined;
  let recall = Promise.resolve();

  function restart(customer?: string) {
    const isSame = customer !== undefined && customer === owner;
    const kept = isSame ? lasting.map(name => [name, record[name]]) : [];
    owner = customer;
    for (const name of Object.keys(record)) Reflect.deleteProperty(record, name);
    Object.assign(record, fresh(), Object.fromEntries(kept));
    if (!isSame) recall = place && customer ? recallInTime(place, customer) : Promise.resolve();
  }

  function recallInTime(from: Place, customer: string): Promise<void> {
    const facts = lasting.flatMap((name): [string, Underway<unknown>][] => {
      const fact: unknown = record[name];
      return fact instanceof Underway ? [[name, fact]] : [];
    });
    return Promise.race([
      keepOnPhone(from, customer, facts).catch(() => {}),
      new Promise<void>(resolve => setTimeout(resolve, patience)),
    ]);
  }

  return { record, restart, recalled: () => recall };
}
