import { eventNames, screenNames } from './railAnalytics';
import { rentEventNames, rentScreenNames } from './rentAnalytics';
import { settings } from './settings';

/** Fixed values that rail and rent share. */
export const Constants = {
  AppName: 'HarluneIrctc',
  /** Milliseconds that a rail request may take. */
  responseTimeout: 190_000,
  isProd: true,
  URL: {
    root: settings.railRootUrl,
    redirectURL: `${settings.railRootUrl}/v2/redirect/toirctc`,
    isProd: true,
    logo: settings.bankLogoUrl,
    irctcURL: settings.railOperatorSiteUrl,
    qorviBankURL: settings.bankSiteUrl,
  },
  /** The largest amount, in rupees, that may be paid by IMPS. */
  IMPS_MAX_LIMIT: 500_000,
  /** The smallest amount that may be paid by RTGS. */
  RTGS_MIN_LIMIT: 200_000,
  screenNames,
  eventNames,
  MY_BOOKINGS_NOTES1:
    'If you have booked train ticket from Harlune below version 9.0 ,then request to check the ticket in ',
  MY_BOOKINGS_NOTES2: settings.bankSiteName,
  MY_BOOKINGS_NOTES3:
    ' for doing cancellation and checking ticket status as the same will be not available here .',
  MY_BOOKINGS_NOTES4: 'Tickets booked from Harlune can be viewed/cancelled only from Harlune.',
  rentEventNames,
  rentScreenNames,
} as const;
