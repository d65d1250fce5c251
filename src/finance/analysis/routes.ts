import type { TransactionKind } from '../core/stores/AllTransactionList';
import type { CuratedItem } from '../core/stores/CuratedStore';

/** The program's home, the score with its offers, and the analysis of spending and budget. */
export type AnalysisRoutes = {
  dashboard: { fromPage?: string } | undefined;
  relationship: { dataValue: CuratedItem; fromWhere?: string };
  plentora:
    | {
        fromWhere?: TransactionKind | 'balance';
        toTab?: string;
        budgetCreatedNow?: boolean;
        fromPage?: string;
      }
    | undefined;
  tovrix: { fromWhere?: string } | undefined;
};
