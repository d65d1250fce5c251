import { keepOnPhone, type Place } from './keepOnPhone';
import { Underway } from './underway';

/** For so long at most the phone is waited for: also without its storage the customer can go on. */
const patience = 2000;

/**
 * The facts of one customer's session, readable from everywhere in a feature. The host may keep a
 * program loaded between two customers, so every start calls `restart` before it writes anything.
 *
 * What nobody knows yet, such as whether a payment has gone through, has to outlast a new start of the same customer, and the
 * app, too: the phone keeps what is `Underway`, and it is there once `recalled` has ended. Other facts that are named as
 * `lasting` stay until `restart` is given another customer, or none.
 */
export function sessionRecord<Facts extends object>(
  fresh: () => Facts,
  place: Place,
  lasting: (keyof Facts)[] = [],
): { record: Facts; restart: (customer?: string) => void; recalled: () => Promise<void> } {
  const record = fresh();
  let owner: string | undefined;
  let recall = Promise.resolve();

  function restart(customer?: string) {
    const isSame = customer !== undefined && customer === owner;
    const kept = isSame ? [...underway(), ...lasting.map(name => [name, record[name]])] : [];
    owner = customer;
    for (const name of Object.keys(record)) Reflect.deleteProperty(record, name);
    Object.assign(record, fresh(), Object.fromEntries(kept));
    if (!isSame) recall = customer ? recallInTime(customer) : Promise.resolve();
  }

  function underway() {
    const isUnderway = (fact: [string, unknown]): fact is [string, Underway<unknown>] =>
      fact[1] instanceof Underway;
    return Object.entries(record).filter(isUnderway);
  }

  function recallInTime(customer: string): Promise<void> {
    return Promise.race([
      keepOnPhone(place, customer, underway()).catch(() => {}),
      new Promise<void>(resolve => setTimeout(resolve, patience)),
    ]);
  }

  return { record, restart, recalled: () => recall };
}
