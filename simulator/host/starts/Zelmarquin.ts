import type { StartChoice } from '../choice';

export const customerNames: string[] = [];

export function startProps(_choice: StartChoice): object {
  return {};
}
