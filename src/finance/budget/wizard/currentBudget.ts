import { getSnapshot, type Instance } from 'mobx-state-tree';
import type { CategoryListModel } from '../../core/stores/CategoryList';
import type { RootStore } from '../../core/stores/RootStore';

/** The budget that the bank has now. Without its total or its categories it isn't to be had. */
export async function currentBudget({ spendingStore, CategoryList }: RootStore) {
  const [money, catalogue] = await Promise.all([
    spendingStore.bank.need(),
    CategoryList.bank.need(),
  ]);
  const amount = money?.spending.budget?.expenses?.budgetAmount;
  return catalogue && amount ? { amount, categories: coveredBy(catalogue) } : undefined;
}

/** The categories of the customer's budget; without one, those that the bank suggests. */
export function coveredBy({
  budgetStep2,
}: Pick<Instance<typeof CategoryListModel>, 'budgetStep2'>) {
  const { categories = [] } = getSnapshot(budgetStep2);
  return categories.filter(({ budgetSelected }) => budgetSelected);
}
