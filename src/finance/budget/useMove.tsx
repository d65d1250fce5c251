import { useState } from 'react';
import { useLock } from '../../common/useLock';
import { useStores } from '../core/stores/StoreContext';
import { BusyCover, ErrorAlert, ModalPop } from '../kit';
import { moveFailure, moveTransactions, type TransactionsMove } from './moveTransactions';

/**
 * For a press on a category to which transactions are to go: one press, one move. What the customer sees
 * meanwhile, and when they couldn't be moved, is `progress`, which belongs on the page.
 */
export function useMove() {
  const stores = useStores();
  const { isBusy, run } = useLock();
  const [isRefused, setRefused] = useState(false);

  const move = (transactions: TransactionsMove, onMoved: () => void) =>
    run(async () => {
      const { ended } = await moveTransactions(stores, transactions);
      if (ended === 'done') onMoved();
      else if (ended !== 'overtaken') setRefused(true);
    });

  const progress = (
    <>
      <BusyCover visible={isBusy} text="Moving your transactions" />
      <ModalPop visible={isRefused} onClose={() => setRefused(false)}>
        <ErrorAlert message={moveFailure} removeFAQScreen={setRefused} />
      </ModalPop>
    </>
  );
  return { move, progress };
}
