// Both read a text once from left to right: a pattern with nested repeats freezes the screen on an
// address that isn't finished yet.

/** Addresses on the forms that also take "_" beside letters and digits. */
export const plainEmail = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;

/** Addresses of the newer landlord and tenant form. */
export const partyEmail =
  /^(?=[^@]*[A-Za-z])[A-Za-z0-9]+(?:[._-][A-Za-z0-9]+)*@(?:[A-Za-z0-9-]+\.)+[A-Za-z]{2,}$/;
