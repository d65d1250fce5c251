import { events } from './events';

/** Every call that a program made to its host or phone, in order: module, method, arguments. */
export const calls: unknown[][] = [];
export function recordCall(module: string, method: string, ...args: unknown[]) {
  calls.push([module, method, ...args]);
  const words = args.map(arg => (typeof arg === 'string' ? `"${arg}"` : JSON.stringify(arg)));
  const line = `${module}.${method}(${words.join(', ')})`;
  events.add({ kind: 'call', line: line.slice(0, 300), detail: words.join('\n') });
}

// biome-ignore lint/suspicious/noExplicitAny: each method of a bridge has its own arguments
type Methods = Record<string, (...args: any[]) => unknown>;

/** A native module of the host: its methods do what the host would do, and every call is recorded. */
export function defineBridge<M extends Methods>(module: string, methods: M): M {
  const recorded = Object.entries(methods).map(([name, method]) => [
    name,
    (...args: unknown[]) => {
      recordCall(module, name, ...args);
      return method(...args);
    },
  ]);
  return Object.fromEntries(recorded);
}
