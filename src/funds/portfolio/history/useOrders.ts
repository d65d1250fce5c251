/*
 * Ties the order history of one tab to its chosen period. It loads on mount and whenever the
 * requested range changes, and returns the state, the fault text and a load function that also
 * serves as retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useKnown } from '../../../common/bankCopy';
import { dayText } from '../../core/orderDays';
import type { OrderStatus } from '../../core/records';
import { orderHistory } from '../../core/services/reports';
import { awaitsOrder } from '../../core/session';
import { type ChosenPeriod, lastTransactions } from '../period/periods';

const usualPeriod: ChosenPeriod = { period: lastTransactions };

/** Loads the orders of one tab, and again for every new period. */
export function useOrders(type: OrderStatus, chosen = usualPeriod) {
  const orders = orderHistory[type];
  const timeRange = chosen.period?.value === 'L5' ? 'L5' : 'Date';
  const customFromDate = dayText(chosen.from);
  const customToDate = dayText(chosen.to);
  const { is: state } = useKnown(orders);

  useFocusEffect(
    useCallback(() => {
      // On the first focus nothing may have been asked yet, and the effect below does the loading
      // then.
      if (awaitsOrder() && orders.wasAsked) orders.changed();
    }, [orders]),
  );

  // void drops the promise, because React would take a returned value for the cleanup of the
  // effect.
  const load = () => void orders.load({ timeRange, customFromDate, customToDate });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is asked for has changed
  useEffect(load, [timeRange, customFromDate, customToDate]);

  return { chosen, state, fault: orders.failure?.text, load };
}
