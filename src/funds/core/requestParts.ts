/** A number that tells requests apart, of up to so many digits. */
export function getRandomNumber(digits = 9): number {
  return Math.floor(Math.random() * 10 ** digits);
}

/** A record as text for an address. */
export function getEncodedParams(record: object): string {
  return encodeURI(JSON.stringify(record));
}
