/**
 * Where an Android keeps what the pages on which the customer signs in or pays leave behind: cookies, which each page
 * forgets as it begins, and whatever else a server remembers him by, which nothing there forgets.
 */
export const webProfile = { name: 'mini-apps' };

/** To be called with every start: each customer has his own. */
export function restartWebProfile(customer = '') {
  webProfile.name = `mini-apps ${customer}`;
}
