import { useEffect } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { dayText } from '../../core/orderDays';
import type { OrderStatus } from '../../core/records';
import { orderHistory } from '../../core/services/reports';
import { useMfSelector } from '../../core/store/store';
import { type ChosenPeriod, lastTransactions } from '../period/periods';

const usualPeriod: ChosenPeriod = { period: lastTransactions };

/** Loads the orders of one tab, and again for every new period and after every order. */
export function useOrders(type: OrderStatus, chosen = usualPeriod) {
  const orders = orderHistory[type];
  const timeRange = chosen.period?.value === 'L5' ? 'L5' : 'Date';
  const customFromDate = dayText(chosen.from);
  const customToDate = dayText(chosen.to);
  const isOrdering = useMfSelector(state => state.appState.saveOrderLoading === true);
  const { is: state } = useKnown(orders);

  const load = () => void orders.load({ timeRange, customFromDate, customToDate });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is asked for has changed
  useEffect(() => {
    if (!isOrdering) load();
  }, [timeRange, customFromDate, customToDate, isOrdering]);

  return { chosen, state, fault: orders.failure?.text, load };
}
