import type { Category } from '../../core/stores/CategoryList';
import type { RootStore } from '../../core/stores/RootStore';

/** How many categories a budget has at least. The bank chooses them itself when it gets fewer. */
export const FEWEST_CATEGORIES = 5;

export interface Budget {
  amount: number;
  categories: readonly Category[];
}

/** The budget that the bank has now. Without its total or its categories it isn't to be had. */
export async function currentBudget(stores: RootStore): Promise<Budget | undefined> {
  const { spendingStore, CategoryList } = stores;
  const [money, catalogue] = await Promise.all([
    spendingStore.bank.need(),
    CategoryList.bank.need(),
  ]);
  const amount = money?.spending.budget?.expenses?.budgetAmount;
  const categories = catalogue?.covered ?? [];
  // An answer without a catalogue leaves the categories as they were before.
  if (amount && catalogue?.data.length && categories.length > 0) return { amount, categories };
  // Half an answer is none: whoever tries again asks the bank.
  for (const { bank } of [spendingStore, CategoryList]) bank.forget();
  return undefined;
}

/** The categories of a budget with one more. After a save without an answer the bank may cover it already. */
export function withCategory(categories: readonly Category[], added: Category): Category[] {
  return [added, ...categories.filter(({ catName }) => catName !== added.catName)];
}
