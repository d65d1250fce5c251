/** Whether the rail operator takes a text for an e-mail address. */
export function isEmail(text: string): boolean {
  const words = /^[^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*$/;
  const quoted = /^".+"$/;
  const domain = /^(\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;
  const at = text.lastIndexOf('@');
  const local = text.slice(0, Math.max(at, 0));
  return (words.test(local) || quoted.test(local)) && domain.test(text.slice(at + 1));
}
