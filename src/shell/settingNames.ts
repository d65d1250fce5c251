import type { SettingNames } from '../common/settings';

/** What the travel-and-rent program must be told when it is built. */
export const settingNames = {
  railRootUrl: 'text',
  railOperatorSiteUrl: 'text',
  railCateringSiteUrl: 'text',
  railHelpDeskNumber: 'text',
  railHelpDeskEmail: 'text',
  railPassPhrase: 'text',
  railPaymentCode: 'text',
  bankSiteUrl: 'text',
  bankSiteName: 'text',
  bankLogoUrl: 'text',
  rentBaseUrl: 'text',
  rentPayeeCode: 'text',
  cabOperatorUrl: 'text',
  cabBankUrl: 'text',
  cabSupportUrl: 'text',
  cabHelpCentreUrl: 'text',
  mapUrl: 'text',
  mapKey: 'text',
} as const satisfies SettingNames;
