import type { StartChoice } from '../choice';

export const customerNames: string[] = [];

/** The page to show is named as the target. */
export function startProps({ target }: StartChoice): object {
  return { page: target };
}
