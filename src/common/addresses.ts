const parts = /^(https?:\/\/[^/?#]+)([^?#]*)/i;

/** "https://bank.example" of a page's address, as the page itself names it; nothing for any other text. */
export function originOf(address: string): string | undefined {
  const origin = parts.exec(address)?.[1]?.toLowerCase();
  // The usual port goes without saying.
  return origin?.replace(/^(http:.*):80$|^(https:.*):443$/, '$1$2');
}

/** Whether both lead to the same page, whatever they carry behind its path. */
export function isSamePage(one: string, other: string): boolean {
  const path = (address: string) => parts.exec(address)?.[2] || '/';
  const origin = originOf(one);
  return origin !== undefined && origin === originOf(other) && path(one) === path(other);
}
