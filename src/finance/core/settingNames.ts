import type { SettingNames } from '../../common/settings';

/** What the program must be told when it is built. */
export const settingNames = {
  gatewayBaseUrl: 'text',
  /** Sent with every secure request; also the client id of the access token. */
  gatewayKey: 'text',
  clientSecret: 'text',
  /** The keys that the host gets before a request, 16 characters each. */
  generalRequestKey: 'text',
  spendingRequestKey: 'text',
  serviceRequestKey: 'text',
  accountsRequestKey: 'text',
  /**
   * The customer record, as JSON text, of a start without one. It opens this customer's finances: a release names nobody
   * real.
   */
  fallbackUserData: 'text',
  sampleCharacterListUrl: 'text',
  /** The video about the score, when the bank names none. */
  faqDefaultVideoId: 'text',
} as const satisfies SettingNames;
