/**
 * The facts of one customer's session, readable from everywhere in a feature. The host may keep a
 * program loaded between two customers, so every start calls `restart` before it writes anything.
 *
 * What nobody knows yet, such as whether a payment has gone through, has to outlast a new start of the same
 * customer: the facts named as `lasting` come back with him, also when another one has been here meanwhile.
 */
export function sessionRecord<Facts extends object>(
  fresh: () => Facts,
  lasting: (keyof Facts)[] = [],
): { record: Facts; restart: (customer?: string) => void } {
  const record = fresh();
  const kept = new Map<string, object>();
  let owner: string | undefined;
  function restart(customer?: string) {
    if (owner) kept.set(owner, Object.fromEntries(lasting.map(name => [name, record[name]])));
    owner = customer;
    for (const name of Object.keys(record)) Reflect.deleteProperty(record, name);
    Object.assign(record, fresh(), customer && kept.get(customer));
  }
  return { record, restart };
}
