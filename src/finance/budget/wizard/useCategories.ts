import { getSnapshot } from 'mobx-state-tree';
import { useStores } from '../../core/stores/StoreContext';
import { useAbsence, useLoad, useRound } from '../../core/stores/useLoad';

/** The categories that a budget can cover. The bank is asked as the screen opens. */
export function useCategories() {
  const { CategoryList } = useStores();
  const [round, loadAgain] = useRound();
  const load = useLoad(() => CategoryList.getDataFromApi(), [round]);
  const { categories = [], ...texts } = getSnapshot(CategoryList.budgetStep2);
  return {
    categories,
    covered: CategoryList.covered,
    texts,
    /** Those of an earlier visit serve as well when the bank can't be reached. */
    isThere: load !== undefined && CategoryList.data.length > 0,
    /** Why there are none; empty while they load. */
    failure: useAbsence(CategoryList),
    loadAgain,
  };
}
