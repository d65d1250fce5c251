import type { Category } from '../../core/stores/CategoryList';
import type { RootStore } from '../../core/stores/RootStore';

/**
 * The budget that the bank has now, with one category more. Without its total or its categories it isn't to be had.
 */
export async function budgetWith(added: Category, { spendingStore, CategoryList }: RootStore) {
  const [money, catalogue] = await Promise.all([
    spendingStore.bank.need(),
    CategoryList.bank.need(),
  ]);
  const amount = money?.spending.budget?.expenses?.budgetAmount;
  // An answer without a catalogue leaves the categories as they were before.
  if (!catalogue?.data.length || !amount) return undefined;
  // After a save without an answer the bank may cover it already.
  const others = catalogue.covered.filter(({ catName }) => catName !== added.catName);
  return { amount, categories: [added, ...others] };
}
