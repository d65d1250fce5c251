/**
 * Takes away what browsers and Node have, but not the Hermes of React Native 0.86: a program that needs
 * it fails here too.
 */
export function removeNewer(globals: typeof globalThis) {
  const { getPrototypeOf } = Object;
  // All iterators have these methods from it, like `map` and `toArray`.
  const iterators = getPrototypeOf(getPrototypeOf(globals.Array.of().values()));
  const newer: [object, string[]][] = [
    [globals.Array.prototype, ['toSorted']],
    [globals.Map, ['groupBy']],
    [globals.Object, ['groupBy']],
    [iterators, Object.getOwnPropertyNames(iterators)],
  ];
  for (const [owner, names] of newer) {
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
}
