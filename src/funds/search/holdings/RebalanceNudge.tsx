import { Pressable } from 'react-native';
import { Box, Card, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';
import type { RootNavigation } from '../../navigation/routes';

/** Leads to what the adviser would change in the portfolio. */
export function RebalanceNudge({ navigation }: { navigation: Pick<RootNavigation, 'navigate'> }) {
  return (
    <Pressable role="button" onPress={() => navigation.navigate('Rebalancing')}>
      <Card variant="marivelSip" style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <Picture name="Rebalance" width={40} height={40} />
        <Box flex={1}>
          <Text variant="text14Bold" color="title">
            Your Portfolio Needs Attention!
          </Text>
          <Text variant="smallLight">You might be deviating from your ideal portfolio.</Text>
        </Box>
        <Picture name="CardArrowRight" />
      </Card>
    </Pressable>
  );
}
