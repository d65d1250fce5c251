/*
 * Lists the groups of offers that shownGroups lets through, each as a card with its first offer.
 * Data flows from curatedStore through CuratedList into CuratedCard, which handles its own
 * presses: the head leads to the relationship screen with the whole group, while the button hands
 * the offer's link to the host app. Whether the list is open is the parent's state, changed
 * through onShowList.
 */
import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { eventLabelCase } from '../../core/analytics';
import { mainBridge } from '../../core/hostBridge';
import { useOpenRoute } from '../../core/navigation/routes';
import type { CuratedItem } from '../../core/stores/CuratedStore';
import { useStores } from '../../core/stores/StoreContext';
import { translate } from '../../core/texts';
import {
  Button,
  Chevron,
  cardLook,
  color,
  Icon,
  palette,
  smallCaps,
  Text,
  Tile,
  typography,
} from '../../kit';
import { useReport } from '../useReport';
import { shownGroups } from './shownGroups';

export interface CuratedListProps {
  style?: StyleProp<ViewStyle>;
  /**
   * Whether the list is open now; the collapse button hands its opposite to onShowList.
   */
  currentCuratedState: boolean;
  onShowList: (isOpen: boolean) => void;
}

/** All groups of offers. It lies on the orange ground. */
export const CuratedList = observer(function CuratedList(props: CuratedListProps) {
  const { style, currentCuratedState, onShowList } = props;
  const { curatedStore } = useStores();
  // Filtered before numbering, so the places run without gaps over the groups that are shown.
  const groups = shownGroups(getSnapshot(curatedStore.curatedForYou).items);
  // The heading is the React key of a card, so two groups in the list must not share one.
  return (
    <View style={[styles.list, style]}>
      <View style={styles.top}>
        <View style={styles.words}>
          <Text accessibilityRole="header" text="Recommended for you" style={styles.title} />
          <Text
            preset="fieldLabel"
            text={translate('curatedForYou.desc')}
            style={styles.subtitle}
          />
        </View>
        <Button
          preset="link"
          accessibilityLabel="Close the offers"
          style={styles.collapse}
          onPress={() => onShowList(!currentCuratedState)}
        >
          <Icon icon="collapseArrow" style={styles.white} />
        </Button>
      </View>
      {groups.map((group, index) => (
        <CuratedCard
          key={group.heading}
          itemIndex={index}
          length={groups.length}
          dataValue={group}
        />
      ))}
    </View>
  );
});

interface CuratedCardProps {
  style?: StyleProp<ViewStyle>;
  /** Its place among those that are shown, from 0. */
  itemIndex: number;
  /**
   * How many groups are shown, not how many offers this one has: index 0 of 4 reads "1/4".
   */
  length: number;
  dataValue: CuratedItem;
}

/** A group with its first offer; where there are more, its head leads to them. */
export function CuratedCard({ style, itemIndex, length, dataValue }: CuratedCardProps) {
  const openRoute = useOpenRoute();
  const { report } = useReport('RelationshipScreen');
  const { iconCatUrl, heading, productName, description, button, subItems } = dataValue;
  // The offer on the card is taken off the count. Four offers leave 3, shown as "Tap to see 3 more
  // products"; one leaves 0, and a group without a list gives -1, which is why the checks below
  // ask for more than 0.
  const others = (subItems?.length ?? 0) - 1;

  // Presses on the head and on the button differ only in this label: the group's heading for one,
  // the offer's product name for the other.
  function reportTap(label?: string) {
    report(['Plentora', 'Curated_For_You', eventLabelCase(label)], { withSegment: false });
  }

  // The screen gets the group itself and loads nothing by a key. No fromWhere is passed, so the
  // screen leaves out its Avail_Now reports.
  function openGroup() {
    reportTap(heading);
    openRoute('relationship', { dataValue });
  }

  // Without a bridge nothing opens, but the tap is still reported. An offer without a link hands
  // over an empty text.
  function openOffer() {
    mainBridge()?.openPlentoraDeeplink(button?.url ?? '');
    reportTap(productName);
  }

  // With no further offers the head is disabled, loses its button role for screen readers and
  // shows no chevron. The offer's button lies outside the head, so pressing it doesn't open the
  // group as well.
  return (
    <View style={[styles.card, style]}>
      <Pressable
        accessibilityRole={others > 0 ? 'button' : undefined}
        disabled={others <= 0}
        style={styles.head}
        onPress={openGroup}
      >
        {iconCatUrl ? (
          <Tile url={iconCatUrl} color={palette.deepOrange} size={44} />
        ) : (
          <Icon icon="noimage" style={styles.noPicture} />
        )}
        <View style={styles.words}>
          <View style={styles.headingLine}>
            <Text text={heading} style={styles.heading} />
            {others > 0 && <Chevron />}
          </View>
          {others > 0 && (
            <Text
              preset="fieldLabel"
              text={`Tap to see ${others} more product${others > 1 ? 's' : ''}`}
              style={styles.more}
            />
          )}
        </View>
        <Text text={`${itemIndex + 1}/${length}`} style={styles.place} />
      </Pressable>
      <View style={styles.offer}>
        <Text text={productName} style={styles.product} />
        {description && <Text text={description} style={styles.description} />}
        <Button
          text={button?.text}
          textStyle={styles.action}
          style={styles.button}
          onPress={openOffer}
        />
      </View>
    </View>
  );
}

/**
 * The card's padding of 0 must follow the spread of cardLook to replace what that sets. The head
 * and the offer bring their own 16, which lets the grey ground of the offer reach the card's
 * edges.
 */
const styles = StyleSheet.create({
  list: { gap: 14 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 2 },
  title: { fontFamily: typography.MulishBold, fontSize: 18, lineHeight: 24, color: palette.white },
  subtitle: { color: palette.white },
  collapse: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  white: { tintColor: palette.white },
  card: { ...cardLook, padding: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  noPicture: { width: 44, height: 44 },
  headingLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  heading: { ...smallCaps, flexShrink: 1, fontSize: 14, lineHeight: 20 },
  more: { color: palette.blue },
  place: { fontFamily: typography.MulishSemiBold, fontSize: 12, color: color.dim },
  offer: { alignItems: 'flex-start', gap: 4, padding: 16, backgroundColor: '#f8f9fb' },
  product: { fontFamily: typography.MulishBold, fontSize: 16, lineHeight: 22, color: palette.blue },
  description: { fontFamily: typography.MulishMedium, fontSize: 13, lineHeight: 18 },
  action: { color: palette.darkRed },
  button: { minWidth: 146, marginTop: 8 },
});
