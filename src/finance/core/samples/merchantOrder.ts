import type allTransaction from './allTransaction.json';

type Months = { month: number; year: number; txns: { merchantName: string }[] }[];

/** The sample transactions, each month's by merchant: 1 orders them from A to Z, -1 from Z to A. */
export async function sampleByMerchant(direction: 1 | -1): Promise<{ default: unknown }> {
  const sample: { default: typeof allTransaction } = await import('./allTransaction.json');
  const { income, investment, expense } = sample.default.txnsList;
  const sorted = (months: Months) =>
    months.map(month => ({
      ...month,
      txns: [...month.txns].sort(
        (one, other) => direction * one.merchantName.localeCompare(other.merchantName),
      ),
    }));
  const txnsList = {
    income: sorted(income),
    investment: sorted(investment),
    expense: sorted(expense),
  };
  return { default: { txnsList } };
}
