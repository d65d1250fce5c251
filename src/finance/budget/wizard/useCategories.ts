import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useState } from 'react';
import { useStores } from '../../core/stores/StoreContext';
import { generalMessage } from '../../core/stores/secureLoads';

/** The categories that a budget can cover. The bank is asked once, as the screen opens. */
export function useCategories() {
  const { CategoryList } = useStores();
  const [isLoading, setLoading] = useState(true);
  const { data, error, budgetStep2 } = CategoryList;
  const { categories = [], ...texts } = getSnapshot(budgetStep2);

  useEffect(() => {
    CategoryList.getDataFromApi().then(() => setLoading(false));
  }, [CategoryList]);

  return {
    categories,
    /** Those of the customer's budget; without one, those that the bank suggests. */
    covered: categories.filter(({ budgetSelected }) => budgetSelected),
    texts,
    isThere: !isLoading && data.length > 0,
    /** Why there are none; empty while they load. */
    error: isLoading ? '' : error || generalMessage,
  };
}
