const parts = /^(https?:\/\/[^/?#]+)([^?#]*)/i;

/** "https://bank.example" of a page's address, as the page itself names it; nothing for any other text. */
export function originOf(address: string): string | undefined {
  const origin = parts.exec(address)?.[1]?.toLowerCase();
  // The usual port goes without saying.
  return origin?.replace(/^(http:.*):80$|^(https:.*):443$/, '$1$2');
}

/** Whether it leads to the same server, and there to a path with this beginning. */
export function beginsWith(address: string, beginning: string): boolean {
  const path = (whole: string) => parts.exec(whole)?.[2] || '/';
  const origin = originOf(beginning);
  const isSameServer = origin !== undefined && origin === originOf(address);
  return isSameServer && path(address).startsWith(path(beginning));
}
