import { Pressable } from 'react-native';
import { Box, Text, useMfTheme } from '../kit/base';
import { DrawerActiveRadioIcon, DrawerInactiveRadioIcon } from '../kit/icons';
import type { MfImageName } from '../kit/pictures/mfImages';
import { Picture } from '../kit/pictures/Picture';

/** One of the customer's client codes. */
export function ClientAccountCard({
  name,
  bankAccountNo,
  selected = false,
  marginBottom = 6,
  avatar,
  onPress,
}: {
  name: string;
  bankAccountNo?: string;
  selected?: boolean;
  marginBottom?: number;
  /** Shown instead of the radio mark. */
  avatar?: MfImageName;
  onPress: () => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  const account = `Acc No.: ${bankAccountNo ?? ''}`;
  const RadioIcon = selected ? DrawerActiveRadioIcon : DrawerInactiveRadioIcon;
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={name}
      aria-valuetext={account}
      onPress={onPress}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          padding: 12,
          marginBottom,
          borderRadius: borderRadii.l,
          backgroundColor: selected ? colors.primary : colors.gray4,
        },
        selected && shadow,
      ]}
    >
      {avatar ? <Picture name={avatar} width={40} height={40} /> : <RadioIcon />}
      <Box marginLeft={12} flex={1}>
        <Text variant="cardHeaderLarge" color="white">
          {name}
        </Text>
        <Text variant="smallText" color="white" marginTop={2}>
          {account}
        </Text>
      </Box>
    </Pressable>
  );
}

const shadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.25,
  shadowRadius: 4,
  elevation: 4,
};
