import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, Text } from '../kit/base';
import { IconButton } from '../kit/IconButton';
import { AngleLeft, CrossIcon } from '../kit/icons';
import { palette } from '../kit/theme';

interface LandingHeaderProps {
  /** The title. */
  name?: string;
  onPressLeftIcon?: () => void;
  /** Shows a cross. */
  rightIcon?: boolean;
  onPressRightIcon?: () => void;
}

/** The white header of pages that introduce something. */
export function LandingHeader({
  name,
  onPressLeftIcon,
  rightIcon,
  onPressRightIcon,
}: LandingHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Box backgroundColor="white" style={{ paddingTop: top }}>
      <StatusBar barStyle="dark-content" backgroundColor={palette.white} />
      <Box flexDirection="row" alignItems="center" padding="xs">
        {onPressLeftIcon ? (
          <IconButton name="Back" onPress={onPressLeftIcon}>
            <Round>
              <AngleLeft width={7} height={12} />
            </Round>
          </IconButton>
        ) : (
          <Box width={44} />
        )}
        <Text role="heading" variant="largeLight" style={{ flex: 1 }}>
          {name}
        </Text>
        {rightIcon ? (
          <IconButton name="Close" onPress={onPressRightIcon}>
            <Round>
              <CrossIcon width={9} height={9} />
            </Round>
          </IconButton>
        ) : (
          <Box width={44} />
        )}
      </Box>
    </Box>
  );
}

/** The circle around a sign that closes or leads back. */
export const Round = ({ children }: { children: ReactNode }) => (
  <Box
    width={24}
    height={24}
    borderWidth={0.5}
    borderColor="border"
    alignItems="center"
    justifyContent="center"
    style={{ borderRadius: 12 }}
  >
    {children}
  </Box>
);
