import { getSnapshot } from 'mobx-state-tree';
import { useStores } from '../../core/stores/StoreContext';
import { failureText } from '../../core/stores/secureLoad';
import { generalMessage } from '../../core/stores/secureLoads';
import { useLoad } from '../../core/stores/useLoad';

/** The categories that a budget can cover. The bank is asked once, as the screen opens. */
export function useCategories() {
  const { CategoryList } = useStores();
  const load = useLoad(() => CategoryList.getDataFromApi(), []);
  const { categories = [], ...texts } = getSnapshot(CategoryList.budgetStep2);
  return {
    categories,
    /** Those of the customer's budget; without one, those that the bank suggests. */
    covered: categories.filter(({ budgetSelected }) => budgetSelected),
    texts,
    /** Those of an earlier visit serve as well when the bank can't be reached. */
    isThere: load !== undefined && CategoryList.data.length > 0,
    /** Why there are none; empty while they load. */
    failure: load ? failureText(load) || generalMessage : '',
  };
}
