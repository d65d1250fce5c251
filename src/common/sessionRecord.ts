/**
 * The facts of one customer's session, readable from everywhere in a feature. The host may keep a
 * program loaded between two customers, so every start calls `restart` before it writes anything.
 *
 * What nobody knows yet, such as whether a payment has gone through, has to outlast a new start of the same
 * customer: the facts named as `lasting` stay until `restart` is given another customer, or none.
 */
export function sessionRecord<Facts extends object>(
  fresh: () => Facts,
  lasting: (keyof Facts)[] = [],
): { record: Facts; restart: (customer?: string) => void } {
  const record = fresh();
  let owner: string | undefined;
  function restart(customer?: string) {
    const isSame = customer !== undefined && customer === owner;
    const kept = isSame ? lasting.map(name => [name, record[name]]) : [];
    owner = customer;
    for (const name of Object.keys(record)) Reflect.deleteProperty(record, name);
    Object.assign(record, fresh(), Object.fromEntries(kept));
  }
  return { record, restart };
}
