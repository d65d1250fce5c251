/** A flag as servers send it and get it back. */
export type Flag = boolean | string | number;

const no = ['', '0', 'n', 'no', 'false'];

/** Servers say yes and no with booleans, numbers and words. */
export const isSet = (flag: unknown): boolean =>
  flag != null && !no.includes(String(flag).trim().toLowerCase());

/** For records: a flag as it came, nothing for anything else. */
export function flagOf(value: unknown): Flag | undefined {
  const isFlag = ['boolean', 'string', 'number'].includes(typeof value);
  return isFlag ? (value as Flag) : undefined;
}
