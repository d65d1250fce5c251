import { useLock } from '../../common/useLock';
import { useStores } from '../core/stores/StoreContext';
import { BusyCover, useAlert } from '../kit';
import {
  moveFailure,
  moveTransactions,
  moveUnknown,
  type TransactionsMove,
} from './moveTransactions';

/**
 * For a press on a category to which transactions are to go: one press, one move. What the customer sees
 * meanwhile, and when they couldn't be moved, is `progress`, which belongs on the page.
 */
export function useMove() {
  const stores = useStores();
  const { isBusy, run } = useLock();
  const { tell, alert } = useAlert();

  /** `showList` shows the transactions anew: those of the category, or all when nobody knows where they are. */
  const move = (
    transactions: TransactionsMove & { targetCatName: string },
    showList: (category: string) => void,
  ) =>
    run(async () => {
      const { ended } = await moveTransactions(stores, transactions);
      if (ended === 'done') showList(transactions.targetCatName);
      else if (ended === 'unknown') tell({ text: moveUnknown, onRead: () => showList('all') });
      else if (ended !== 'overtaken') tell({ text: moveFailure });
    });

  const progress = (
    <>
      <BusyCover visible={isBusy} text="Moving your transactions" />
      {alert}
    </>
  );
  return { move, progress };
}
