import { CardButton } from '../../kit/Button';
import { Box, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { CrossIcon } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';

/** Reminds of what waits in the cart. It floats over the page: draw it beside what scrolls. */
export function CartNudge({
  onPressCancel,
  onPressGoToCart,
}: {
  onPressCancel: () => void;
  onPressGoToCart: () => void;
}) {
  return (
    <Box position="absolute" top={10} left={10} right={10} alignItems="center">
      <Box
        flexDirection="row"
        alignItems="center"
        gap="s"
        width="100%"
        padding="s"
        borderRadius="lm"
        backgroundColor="headerBg"
        style={shadow}
      >
        <Box style={disc} backgroundColor="white">
          <Picture name="cartNudgeLeftIcon" width={44} height={44} />
        </Box>
        <Text variant="cardHeaderLarge" color="white" flex={1}>
          Hurry up! Your Funds are waiting for you
        </Text>
        <CardButton label="Go to Cart" onPress={onPressGoToCart} btnStyle={whiteButton} />
      </Box>
      <IconButton name="Close" onPress={onPressCancel} style={{ marginTop: -4 }}>
        <Box style={[disc, { width: 30, height: 30 }, shadow]} backgroundColor="white">
          <CrossIcon width={11} height={11} />
        </Box>
      </IconButton>
    </Box>
  );
}

const disc = {
  width: 48,
  height: 48,
  borderRadius: 24,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
const whiteButton = { minWidth: 100, borderWidth: 0, backgroundColor: '#FFFFFF' };
const shadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.2,
  shadowRadius: 6,
  elevation: 5,
};
