/*
 * Shows a client without investments a centred picture, a line of text and a button; it keeps no
 * state, and the caller decides through onClick what the button starts.
 */
import { CardButton } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { Picture } from '../../kit/pictures/Picture';

/** For a client who holds nothing yet. */
export function NoInvestmentView({ onClick }: { onClick: () => void }) {
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="m">
      <Picture name="MyMfEmpty" width={288} height={198} />
      <Text variant="cardHeaderLarge">You currently do not have any investments</Text>
      <CardButton label="Start Investments" onPress={onClick} />
    </Box>
  );
}
