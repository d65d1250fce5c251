import { memo } from 'react';
import type { SchemeRecord } from '../../core/records';
import { Box, Card, Text } from '../../kit/base';
import { BuyButton } from '../lists/BuyButton';

/** A new offer, and until when it can be subscribed. */
export const NfoSchemeCard = memo(function NfoSchemeCard({
  item,
  addedToCart,
  onCartPress,
}: {
  item: SchemeRecord;
  addedToCart: boolean;
  onCartPress: (item: SchemeRecord) => void;
}) {
  const { SCM_SCHEME_NAME: name, NFOISSUECLOSURE: closure = '' } = item;
  return (
    <Card variant="marivelSip" role="group" aria-label={name} style={card}>
      <Box flexDirection="row" gap="s">
        <Text variant="text14Bold" color="title" flex={1}>
          {name}
        </Text>
        <BuyButton fund={name} addedToCart={addedToCart} onPress={() => onCartPress(item)} />
      </Box>
      <Text variant="smallLight">{`Closure Date: ${closure}`}</Text>
    </Card>
  );
});

const card = { marginBottom: 12 };
