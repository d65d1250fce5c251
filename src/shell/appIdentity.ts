export const AppIdentity = {
  /** The host starts the program by this name. */
  name: 'QorviIrt',
  displayName: 'QorviIrt',
} as const;
