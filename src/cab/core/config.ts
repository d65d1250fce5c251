import { settings } from '../../shell/settings';

export const OlaConfig = {
  /** Milliseconds that a request may take: to the bank, and to the operator, whom the customer waits for. */
  bankTimeout: 120_000,
  operatorTimeout: 30_000,
  URL: {
    /** The cab operator's own back end: what it offers and where its cabs are. */
    olaRoot: settings.cabOperatorUrl,
    /** The bank's: everything that books, cancels or calls for help. */
    QorviOlaRoot: settings.cabBankUrl,
  },
} as const;
