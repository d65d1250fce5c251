import { ActivityIndicator } from 'react-native';
import { useMfTheme } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { AddIcon, Sign } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';

/** The button of a fund in a list: a plus to buy it, or a check mark once it is in the cart. */
export function BuyButton({
  fund,
  addedToCart,
  loading = false,
  onPress,
}: {
  fund: string;
  addedToCart: boolean;
  loading?: boolean;
  onPress: () => void;
}) {
  const { colors } = useMfTheme();
  if (addedToCart && !loading) {
    return (
      <Sign name={`${fund} is in the cart`} style={room}>
        <Picture name="greenCheck" width={26} height={26} />
      </Sign>
    );
  }
  return (
    <IconButton name={`Buy ${fund}`} onPress={onPress} style={room}>
      {loading ? <ActivityIndicator color={colors.primary} /> : <AddIcon />}
    </IconButton>
  );
}

/** The sign itself ends where the rest of the card does. */
const room = {
  width: 44,
  height: 44,
  marginTop: -9,
  marginRight: -9,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
