/*
 * Frames the open list of offers with two more ways to close it: the small score above, if the
 * store wants it displayed, and a button below. The props go on to CuratedList unchanged, so its
 * collapse button reports to the same parent.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { useStores } from '../../core/stores/StoreContext';
import { Button, Icon, palette } from '../../kit';
import { TovrixSmall } from '../score/TovrixSmall';
import { CuratedList, type CuratedListProps } from './CuratedList';

/** The list of offers in the place of the score, to which the small one leads back. */
export const OpenOffers = observer(function OpenOffers(props: CuratedListProps) {
  // Asks for closed outright instead of switching, so a second press can't open the list again.
  const close = () => props.onShowList(false);
  return (
    <View style={styles.offers}>
      {useStores().curatedStore.tovrix.displayFlag && (
        <Pressable accessibilityRole="button" hitSlop={8} style={styles.score} onPress={close}>
          <TovrixSmall />
        </Pressable>
      )}
      <CuratedList {...props} />
      <Button
        preset="secondary"
        text="Close"
        textStyle={styles.closeText}
        style={styles.close}
        onPress={close}
      >
        <Icon icon="arrow" style={styles.closeIcon} />
      </Button>
    </View>
  );
});

/**
 * The arrow icon is turned by half a circle for the close button.
 */
const styles = StyleSheet.create({
  offers: { gap: 14, padding: 16 },
  score: { alignSelf: 'flex-end' },
  close: { alignSelf: 'center', minWidth: 120, minHeight: 44 },
  closeText: { color: palette.darkRed },
  closeIcon: {
    width: 16,
    height: 16,
    tintColor: palette.darkRed,
    transform: [{ rotate: '180deg' }],
  },
});
