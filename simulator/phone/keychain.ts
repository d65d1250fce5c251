/** The phone's key store. It outlives a program, as the storage beside it does. */
const nameOf = (options?: { service?: string }) => `keychain ${options?.service ?? ''}`;

export async function getGenericPassword(options?: { service?: string }) {
  const kept = localStorage.getItem(nameOf(options));
  return kept === null ? false : { ...JSON.parse(kept), service: options?.service };
}

export async function setGenericPassword(
  username: string,
  password: string,
  options?: { service?: string },
) {
  localStorage.setItem(nameOf(options), JSON.stringify({ username, password }));
  return { service: options?.service ?? '', storage: 'simulator' };
}
