import type { Transaction } from '../../core/orderLines';
import type { CartItem, FolioRecord, PortfolioHolding } from '../../core/records';
import type { FolioChoice } from './folioChoice';
import type { SaleKind } from './saleKinds';

/** A line for each folio of which something goes. `detailsOf` has what a kind of sale adds. */
export const saleLines = (
  { type }: SaleKind,
  holding: PortfolioHolding,
  { mode, entries }: FolioChoice,
  detailsOf: (folio: FolioRecord) => Transaction,
): Transaction[] =>
  entries
    .filter(({ isSelected }) => isSelected)
    .map(entry => {
      // A field may end in a point.
      const amount = String(Number(entry.amount));
      return {
        TransactionType: type,
        AllorPartial: entry.isSelectedAll ? 'A' : 'P',
        AmountOrUnit: mode === 'Units' ? 'U' : 'A',
        CostofInvestment: amount,
        FolioNo: entry.folio.FolioNo,
        FundCode: holding.SchemeCode,
        FundName: holding.SchemeName,
        FundCategory: holding.Category,
        TxnAmountUnit: amount,
        ...detailsOf(entry.folio),
      };
    });

/** Whether the cart has a line of this kind for the same folio of the scheme. */
export const isPending = (
  cart: CartItem[],
  { type }: SaleKind,
  line: { FundCode?: string; FolioNo?: string },
) =>
  cart.some(
    ({ TransactionType, schemeCode, FolioNo }) =>
      TransactionType === type &&
      schemeCode === line.FundCode &&
      FolioNo?.trim() === line.FolioNo?.trim(),
  );
