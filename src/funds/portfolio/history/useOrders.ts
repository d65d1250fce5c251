import { useEffect, useState } from 'react';
import { dayText } from '../../core/orderDays';
import type { OrderStatus } from '../../core/records';
import { fetchOrderHistoryReport } from '../../core/services/reports';
import { useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';
import { type ChosenPeriod, lastTransactions } from '../period/periods';

/** What the bank calls the orders of each tab. */
const orderStatuses = { inProcess: 'IP', processed: 'P', failed: 'F' };

const usualPeriod: ChosenPeriod = { period: lastTransactions };

/** Loads the orders of one tab into the store, and again for every new period and after every order. */
export function useOrders(type: OrderStatus, chosen = usualPeriod) {
  const { ask } = useBank();
  const [state, setState] = useState<'awaited' | 'here' | 'missing'>('awaited');
  const [tries, setTries] = useState(1);
  const timeRange = chosen.period?.value === 'L5' ? 'L5' : 'Date';
  const customFromDate = dayText(chosen.from);
  const customToDate = dayText(chosen.to);
  const isOrdering = useMfSelector(state => state.appState.saveOrderLoading === true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every try is a load of its own
  useEffect(() => {
    setState('awaited');
    if (isOrdering) return;
    const orderStatus = orderStatuses[type];
    const request = { timeRange, customFromDate, customToDate, orderStatus, type };
    ask(fetchOrderHistoryReport(request)).then(({ ended }) =>
      setState(ended === 'done' ? 'here' : 'missing'),
    );
  }, [ask, timeRange, customFromDate, customToDate, type, isOrdering, tries]);

  return { chosen, state, reload: () => setTries(tries + 1) };
}
