import { settings } from './settings';

/** Pages outside the program. */
export const linkUrl = {
  /** What the bank earns by distributing funds. */
  commissions: settings.commissionsPage,
  /** Scheme information documents and key information memoranda. */
  sidKim: settings.schemeDocumentsPage,
  termsAndConditions: settings.termsPage,
  kycUpdate: settings.kycUpdatePage,
};
