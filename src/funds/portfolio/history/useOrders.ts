import { useEffect } from 'react';
import { dayText } from '../../core/orderDays';
import type { OrderStatus } from '../../core/records';
import { fetchOrderHistoryReport } from '../../core/services/reports';
import { useMfSelector } from '../../core/store/store';
import { useLoad } from '../../core/useLoad';
import { type ChosenPeriod, lastTransactions } from '../period/periods';

/** What the bank calls the orders of each tab. */
const orderStatuses = { inProcess: 'IP', processed: 'P', failed: 'F' };

const usualPeriod: ChosenPeriod = { period: lastTransactions };

/** Loads the orders of one tab into the store, and again for every new period and after every order. */
export function useOrders(type: OrderStatus, chosen = usualPeriod) {
  const timeRange = chosen.period?.value === 'L5' ? 'L5' : 'Date';
  const customFromDate = dayText(chosen.from);
  const customToDate = dayText(chosen.to);
  const orderStatus = orderStatuses[type];
  const isOrdering = useMfSelector(state => state.appState.saveOrderLoading === true);
  const { state, load } = useLoad(() =>
    fetchOrderHistoryReport({ timeRange, customFromDate, customToDate, orderStatus, type }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is asked for has changed
  useEffect(() => {
    if (!isOrdering) load();
  }, [timeRange, customFromDate, customToDate, isOrdering]);

  return { chosen, state, load };
}
