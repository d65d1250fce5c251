import { serversAddress } from './start';

const made = globalThis as typeof globalThis & { simulatorValues?: Record<string, string> };

/** Fills "{servers}" and the values that the back ends made for themselves into a program's settings. */
export function fillSettings<Values extends Record<string, unknown>>(values: Values): Values {
  const known: Record<string, string> = { ...made.simulatorValues, servers: serversAddress() };
  const filled = Object.entries(values).map(([name, value]) => [
    name,
    typeof value === 'string'
      ? value.replace(/\{(\w+)\}/g, (text, key) => known[key] ?? text)
      : value,
  ]);
  return Object.fromEntries(filled) as Values;
}
