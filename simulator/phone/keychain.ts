/** The phone's key store. It outlives a program, as the storage beside it does. */
const nameOf = (options?: { service?: string }) => `keychain ${options?.service ?? ''}`;

export async function getGenericPassword(options?: { service?: string }) {
  const kept = localStorage.getItem(nameOf(options));
  if (kept === null) return false;
  // A backup brings back what another phone has written, but not the key to it.
  if (!kept.startsWith('{')) throw new Error('Decryption failed: decrypted with the wrong key.');
  return { ...JSON.parse(kept), service: options?.service };
}

export async function setGenericPassword(
  username: string,
  password: string,
  options?: { service?: string },
) {
  localStorage.setItem(nameOf(options), JSON.stringify({ username, password }));
  return { service: options?.service ?? '', storage: 'simulator' };
}
