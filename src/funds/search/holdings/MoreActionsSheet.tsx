/*
 * Offers the given actions as a list of cards in an overlay from the bottom and answers with the
 * page of the one pressed. It starts nothing itself: MyMFScreen picks the entries and acts on the
 * answer. The close icon and the back button share onClose, so both mean that nothing was chosen.
 */
import { Pressable, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '../../../common/Overlay';
import { Box, Card, Text } from '../../kit/base';
import { IconButton } from '../../kit/IconButton';
import { CrossIcon } from '../../kit/icons';
import { Picture } from '../../kit/pictures/Picture';
import type { MoreAction } from './holdingActions';

/** The rarer things that can be done with a holding, over the whole screen. */
export function MoreActionsSheet({
  visible,
  onClose,
  onSelect,
  moreActionData,
}: {
  visible: boolean;
  onClose: () => void;
  /**
   * The page is the title on the card, its key and the answer at once. New wording for it would
   * also change the value that MyMFScreen compares with FIP and SWP.
   */
  onSelect: (page: MoreAction['page']) => void;
  /**
   * May be empty, which leaves the heading without cards below it.
   */
  moreActionData: MoreAction[];
}) {
  const { height } = useWindowDimensions();
  // The sheet ends below the status bar or notch: a window of 800 with an inset of 40 gives a
  // height of 760.
  const { top } = useSafeAreaInsets();
  return (
    <Overlay
      visible={visible}
      name="More"
      place="bottom"
      onBackPress={onClose}
      style={{ height: height - top }}
      header={
        <IconButton name="Close" onPress={onClose} style={{ alignSelf: 'flex-end', margin: 4 }}>
          <CrossIcon width={16} height={16} />
        </IconButton>
      }
    >
      <Box padding="sm" paddingTop="null" gap="sm">
        <Text role="heading" variant="text18" color="primary">
          Select the action that you would like to perform
        </Text>
        {moreActionData.map(({ page, details, picture }) => (
          <Pressable
            key={page}
            role="button"
            aria-label={page}
            aria-valuetext={details}
            onPress={() => onSelect(page)}
          >
            <Card
              variant="marivelSip"
              style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}
            >
              <Picture name={picture} width={90} height={90} />
              <Box flex={1}>
                <Text variant="text16Regular" color="title">
                  {page}
                </Text>
                <Text variant="smallLight" marginTop="xs">
                  {details}
                </Text>
              </Box>
              <Picture name="rightAngle" />
            </Card>
          </Pressable>
        ))}
      </Box>
    </Overlay>
  );
}
