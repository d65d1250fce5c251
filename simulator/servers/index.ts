import type { BackEnd } from './backEnd';
import { bank } from './bank';

// A state is only ever handed back to the back end that made it.
// biome-ignore lint/suspicious/noExplicitAny: each back end knows its own state
const all: BackEnd<any>[] = [bank];

export const backEnds: BackEnd<unknown>[] = all;
