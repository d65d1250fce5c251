/*
 * Shows the orders of one tab under the name of their period, with a button below that leads to
 * another period. The orders come from the store, while the loading state, fault and load function
 * are handed in from useOrders. The state decides what is drawn: "here" gives the list or the
 * empty message, "missing" an error with a retry, and "awaited" the loader on top. The key of a
 * row joins order number and index, so two rows with the same number still have different keys.
 */
import { FlatList } from 'react-native';
import type { OrderStatus } from '../../core/records';
import { useMfSelector } from '../../core/store/store';
import { Button } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { EmptyState, ErrorView, OverlayLoader } from '../../kit/status';
import type { ChosenPeriod } from '../period/periods';
import { OrderHistoryCard } from './OrderHistoryCard';
import type { useOrders } from './useOrders';

/** The orders of one tab, for a period of its own. */
export function OrderHistoryList({
  type,
  emptyMessage,
  chosen,
  state,
  fault,
  load,
  onChoosePeriod,
}: {
  type: OrderStatus;
  emptyMessage: string;
  onChoosePeriod: () => void;
} & ReturnType<typeof useOrders>) {
  const orders = useMfSelector(state => state.report.orderHistory[type]);
  return (
    <Box flex={1}>
      <Text variant="text14Bold" color="title" style={{ margin: 12, marginBottom: 0 }}>
        {periodText(chosen)}
      </Text>
      {state === 'here' && orders.length > 0 ? (
        <FlatList
          data={orders}
          keyExtractor={({ OrderNo }, index) => `${OrderNo} ${index}`}
          renderItem={({ item }) => <OrderHistoryCard order={item} />}
          contentContainerStyle={{ padding: 12, gap: 12 }}
        />
      ) : (
        <Box flex={1}>
          {state === 'here' && <EmptyState message={emptyMessage} />}
          {state === 'missing' && <ErrorView message={fault} onRetry={load} />}
        </Box>
      )}
      <Button label="Choose Time Period" onPress={onChoosePeriod} />
      <OverlayLoader isLoading={state === 'awaited'} />
    </Box>
  );
}

const periodText = ({ period, from, to }: ChosenPeriod) =>
  period?.value === 'custom' ? `${period.label}: ${from} - ${to}` : period?.label;
