import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import { Overlay } from '../../common/Overlay';
import { linkUrl } from '../core/linkUrl';
import { Box, Text } from '../kit/base';
import { IconButton } from '../kit/IconButton';
import { CrossIcon } from '../kit/icons';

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
      style={{ height: height - top - bottom }}
      header={
        <Box flexDirection="row" alignItems="center" paddingRight="m">
          <IconButton name="Close" onPress={onClose}>
            <CrossIcon width={16} height={16} />
          </IconButton>
          <Text role="heading" variant="text22Bold" fontSize={20} flex={1} textAlign="right">
            TERMS AND CONDITIONS
          </Text>
        </Box>
      }
    >
      <WebView
        source={{ uri: linkUrl.termsAndConditions }}
        style={{ height: height - top - bottom - 60 }}
      />
    </Overlay>
  );
}
