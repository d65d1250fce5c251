/*
 * Shows the recommended groups as a small stack of cards on the dashboard. The groups come from
 * curatedStore, and a press on either of the upper two cards reports itself and then asks the
 * parent to switch the whole list. The card keeps no state of its own: the parent passes in
 * whether the list is open and gets the wanted value back.
 */
import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { mainBridge } from '../../core/hostBridge';
import { useStores } from '../../core/stores/StoreContext';
import { translate } from '../../core/texts';
import { Chevron, cardLook, palette, SectionHeading, smallCaps, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { shownGroups } from './shownGroups';

interface CardProps {
  style?: StyleProp<ViewStyle>;
  /** Whether the whole list is open. */
  currentCuratedState: boolean;
  /**
   * Gets the opposite of currentCuratedState, so the parent must store it and pass it back for the
   * next press to work.
   */
  onShowList: (isOpen: boolean) => void;
}

/** The first groups of offers as a stack, which opens the whole list. */
export const Card = observer(function Card({ style, currentCuratedState, onShowList }: CardProps) {
  // The snapshot is plain data, yet reading it inside an observer still draws the card again when
  // the groups change.
  const { items = [] } = getSnapshot(useStores().curatedStore.curatedForYou);
  const { report } = useReport('Dashboard');
  const [first, second] = items;
  // The total counts the groups that shownGroups keeps, as the numbering in the open list does.
  const count = shownGroups(items).length;

  // Both cards share this, so the reports don't tell which one was pressed.
  function open() {
    report(['Plentora', 'Curated_For_You'], { withSegment: false });
    const payload = JSON.stringify({ testData: 'test' });
    // Skipped where there is no bridge to the host; the list still opens.
    mainBridge()?.trackCleverTap('Plentora_Curated_For_You', payload);
    onShowList(!currentCuratedState);
  }

  // One group gives the front card alone, two add the second, and three or more add an empty strip
  // as the third edge, which can't be pressed. Without groups only the heading remains.
  return (
    <View style={[styles.section, style]}>
      <SectionHeading
        title="Recommended for you"
        subtitle={translate('plentora.curatedForYou.text')}
      />
      {first && (
        <View>
          <Pressable accessibilityRole="button" style={styles.front} onPress={open}>
            <GroupLine heading={first.heading} place={`1/ ${count}`} />
            <Text text={first.productName} style={styles.product} />
          </Pressable>
          {second && (
            <Pressable accessibilityRole="button" style={styles.second} onPress={open}>
              <GroupLine heading={second.heading} place={`2/ ${count}`} />
            </Pressable>
          )}
          {items.length > 2 && <View style={styles.third} />}
        </View>
      )}
    </View>
  );
});

function GroupLine({ heading, place }: { heading?: string; place: string }) {
  return (
    <View style={styles.line}>
      <Text text={heading} style={styles.heading} />
      <Chevron />
      <Text text={place} style={styles.place} />
    </View>
  );
}

/**
 * Side margins of 0, 10 and 20 narrow each layer, and the falling zIndex keeps the front card on
 * top.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  front: { ...cardLook, zIndex: 2, gap: 4 },
  second: {
    zIndex: 1,
    marginHorizontal: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#fbfbfd',
    boxShadow: '0px 2px 8px rgba(65, 65, 65, 0.1)',
  },
  third: {
    height: 12,
    marginHorizontal: 20,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: palette.white,
    boxShadow: '0px 2px 8px rgba(65, 65, 65, 0.1)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  heading: { ...smallCaps, flexShrink: 1, fontSize: 12, lineHeight: 18 },
  place: {
    marginLeft: 'auto',
    fontFamily: typography.MulishSemiBold,
    fontSize: 12,
    color: palette.mediumGreyText,
  },
  product: { fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 24, color: palette.blue },
});
