import type { SettingNames } from '../../common/settings';

/** What the program must be told when it is built. */
export const settingNames = {
  gatewayBaseUrl: 'text',
  /** Gateway keys: of the mutual-fund services, one-time passwords, CRM and the KYC agency's route. */
  gatewayKey: 'text',
  otpGatewayKey: 'text',
  crmGatewayKey: 'text',
  kycGatewayKey: 'text',

  /** Sixteen characters each: what encrypts the bodies of the one-time-password service. */
  otpRequestKey: 'text',
  otpRequestIv: 'text',
  /** PEM texts: whose key wraps the request key, and what opens the replies. */
  otpServiceCertificate: 'text',
  otpPrivateKey: 'text',

  /** The adviser's platform: its credentials are held and sent enciphered. */
  adviserPassPhrase: 'text',
  adviserUser: 'text',
  adviserPassword: 'text',

  clientIpAddress: 'text',
  nominationUser: 'text',
  nominationPassword: 'text',
  coreBankingNamespace: 'text',

  kycNamespace: 'text',
  kycPassword: 'text',
  kycPassKey: 'text',
  kycPosCode: 'text',
  kycUser: 'text',

  /** How the CRM files the drop-off lead. */
  crmCampaign: 'text',
  crmLayout: 'text',
  crmProductCategory: 'text',
  crmProduct: 'text',
  crmRating: 'text',
  crmSalutation: 'text',
  crmStatus: 'text',
  crmBusinessLine: 'text',
  crmLeadSource: 'text',

  commissionsPage: 'text',
  schemeDocumentsPage: 'text',
  termsPage: 'text',
  /** Where investors bring their KYC up to date, at the registrar of the fund houses. */
  kycUpdatePage: 'text',
  customerCarePhone: 'text',
  /** First words of fund houses, separated by blanks. */
  recommendedFundHouses: 'text',
  /** The addresses of the dashboard's four videos, separated by blanks, and that of a video's picture: "{video}" stands for what an address ends in. */
  trendingVideos: 'text',
  videoPicture: 'text',
} as const satisfies SettingNames;
