/*
 * Draws one former order as a card that folds. The scheme name, status and four main facts are in
 * view from the start; units, NAV and folio number are rendered only while the card is unfolded,
 * and FoldBar flips that state through toggle. Units and NAV pass through threeDecimals, which
 * strips the separators, rounds to three places and turns the text back into a number, so
 * "12.50000" reaches formatAmount as 12.5.
 */
import { memo } from 'react';
import { formatAmount, removeComma } from '../../core/amounts';
import type { OrderHistoryRecord } from '../../core/records';
import { Box, Card, Text } from '../../kit/base';
import { FoldBar } from '../../kit/FoldBar';
import { useUnfolding } from '../../kit/useUnfolding';
import { SmallFacts } from '../../ordering/LineFacts';

/**
 * memo compares the order by reference, so a changed order has to arrive as a new object to be
 * drawn anew.
 */
export const OrderHistoryCard = memo(function OrderHistoryCard({
  order,
}: {
  order: OrderHistoryRecord;
}) {
  const { isOpen, toggle } = useUnfolding();
  return (
    <Card variant="regular" style={{ padding: 0, overflow: 'hidden' }}>
      <Box padding="sm">
        <Text role="heading" variant="text16Regular" color="title">
          {order.FundName}
        </Text>
        <Text variant="smallLight" marginTop="xs">{`Order Status: ${order.OrderStatus}`}</Text>
        <SmallFacts
          facts={[
            { label: 'Order ID', value: order.OrderNo },
            { label: 'Transaction Type', value: order.InvestmentType },
            { label: 'Amount', value: formatAmount(order.InvestmentAmount) },
            { label: 'Date', value: order.InvestmentDate },
          ]}
        />
        {isOpen && (
          <SmallFacts
            facts={[
              { label: 'Units', value: threeDecimals(order.NumberOfUnits) },
              { label: 'NAV', value: threeDecimals(order.PurchaseNav) },
              { label: 'Folio Number', value: order.FolioNo },
            ]}
          />
        )}
      </Box>
      <FoldBar name={`Details of order ${order.OrderNo}`} isOpen={isOpen} onPress={toggle} />
    </Card>
  );
});

/** Orders that have no units yet come with 0 of them, which says nothing. */
const threeDecimals = (value: string | number | undefined) =>
  formatAmount(Number(Number(removeComma(value)).toFixed(3)));
