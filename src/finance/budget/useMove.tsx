import { useState } from 'react';
import { useLock } from '../../common/useLock';
import { useStores } from '../core/stores/StoreContext';
import { BusyCover, ErrorAlert, ModalPop } from '../kit';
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
  const [alert, setAlert] = useState<{ text: string; onRead?: () => void }>();

  /** `showList` shows the transactions anew: those of the category, or all when nobody knows where they are. */
  const move = (
    transactions: TransactionsMove & { targetCatName: string },
    showList: (category: string) => void,
  ) =>
    run(async () => {
      const { ended } = await moveTransactions(stores, transactions);
      if (ended === 'done') showList(transactions.targetCatName);
      else if (ended === 'unknown') setAlert({ text: moveUnknown, onRead: () => showList('all') });
      else if (ended !== 'overtaken') setAlert({ text: moveFailure });
    });

  function closeAlert() {
    setAlert(undefined);
    alert?.onRead?.();
  }

  const progress = (
    <>
      <BusyCover visible={isBusy} text="Moving your transactions" />
      <ModalPop visible={alert !== undefined} onClose={closeAlert}>
        <ErrorAlert message={alert?.text} removeFAQScreen={closeAlert} />
      </ModalPop>
    </>
  );
  return { move, progress };
}
