/**
 * The facts of one customer's session, readable from everywhere in a feature. The host may keep a
 * program loaded between two customers, so every start calls `restart` before it writes anything.
 */
export function sessionRecord<Facts extends object>(
  fresh: () => Facts,
): { record: Facts; restart: () => void } {
  const record = fresh();
  function restart() {
    for (const name of Object.keys(record)) Reflect.deleteProperty(record, name);
    Object.assign(record, fresh());
  }
  return { record, restart };
}
