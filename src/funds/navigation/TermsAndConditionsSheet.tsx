import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '../../common/Overlay';
import { onDemand } from '../../common/onDemand';
import { Box, Text } from '../kit/base';
import { IconButton } from '../kit/IconButton';
import { CrossIcon } from '../kit/icons';

const HEADER_HEIGHT = 44;
/** What a sheet leaves free below the status bar. */
const GAP = 24;
const TermsText = onDemand(() => import('./terms/TermsText'), 'TermsText');

/** The whole terms, over the whole screen. */
export function TermsAndConditionsSheet({
  isModalVisible,
  onClose,
}: {
  isModalVisible: boolean;
  onClose: () => void;
}) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Overlay
      visible={isModalVisible}
      name="TERMS AND CONDITIONS"
      place="bottom"
      ownScroll
      onBackPress={onClose}
      header={
        <Box flexDirection="row" alignItems="center" paddingRight="m" height={HEADER_HEIGHT}>
          <IconButton name="Close" onPress={onClose}>
            <CrossIcon width={16} height={16} />
          </IconButton>
          <Text role="heading" variant="text22Bold" fontSize={20} flex={1} textAlign="right">
            TERMS AND CONDITIONS
          </Text>
        </Box>
      }
    >
      <Box style={{ height: height - top - GAP - HEADER_HEIGHT - bottom }}>
        <TermsText />
      </Box>
    </Overlay>
  );
}
