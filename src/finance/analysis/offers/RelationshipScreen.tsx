/*
 * Shows a group's offers as a scrolling page, using the group handed over in the route's
 * parameters. On opening it reports the visit and, for ordinary groups, a view of each offer;
 * later presses are reported by the DetailsCard of each offer. The heading decides whether the
 * group counts as the exclusive offers, which changes the subtitle and the reports.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { eventLabelCase } from '../../core/analytics';
import { mainBridge } from '../../core/hostBridge';
import type { PlentoraScreenProps } from '../../core/navigation/routes';
import { exclusiveOffers } from '../../core/stores/CuratedStore';
import { BackNav, palette, RemotePicture, Screen, Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { DetailsCard } from './OfferCard';

/** All offers of a group. */
export function RelationshipScreen({ route: { params } }: PlentoraScreenProps<'relationship'>) {
  const { dataValue, fromWhere } = params;
  // A group without a heading or offers still renders, with an empty list of cards.
  const { heading = '', iconCatDetailUrl, subItems = [] } = dataValue;
  const { report } = useReport('RelationshipScreen');
  const isExclusive = heading === exclusiveOffers;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(() => {
    // Sent only if the route says that the visit began there; groups opened from a CuratedCard
    // carry no fromWhere.
    if (fromWhere === 'Avail_Now_Dashboard') {
      report(['Tovrix', 'Avail_Now'], { name: 'open_screen', withSegment: false });
      report(['Plentora', 'AvailExclusiverOffer', 'AvailNow_Click'], { withSegment: false });
      report(['AvailExclusiverOffer', 'Offer_View', heading], { withSegment: false });
    }
    // Stands before the return below because exclusive offers need this report too.
    mainBridge()?.trackCleverTap(`Plentora ${heading}`, JSON.stringify({ testData: 'test' }));
    if (isExclusive) return;
    // Each offer counts as viewed once the page opens, even if it is never scrolled into sight.
    for (const { productName } of subItems) {
      const action = `${eventLabelCase(heading)}_Views`;
      report(['Curated_For_You', action, eventLabelCase(productName)], { withSegment: false });
    }
  }, []);

  // The index starts at 0, so the first card is "odd" and plain, the second "even" and tinted. The
  // productName given to a card is the group's heading, which the click events use as the place;
  // the offer's own name stays in dataValue and is also the React key, so it must be unique in the
  // group.
  return (
    <Screen
      preset="scroll"
      wallpaper="medium"
      backgroundColor={palette.offWhite}
      style={styles.page}
    >
      <View style={styles.header}>
        <View style={styles.tile}>
          <RemotePicture url={iconCatDetailUrl} style={styles.picture} />
        </View>
        <View style={styles.words}>
          <Text accessibilityRole="header" text={heading} style={styles.heading} />
          <Text
            preset="fieldLabel"
            text={
              isExclusive
                ? 'We have got handpicked offers for you'
                : `We have ${subItems.length} products for you to ${heading}`
            }
            style={styles.line}
          />
        </View>
      </View>
      {subItems.map((offer, index) => (
        <DetailsCard
          key={offer.productName}
          dataValue={offer}
          type={index % 2 ? 'even' : 'odd'}
          fromWhere="Relationship"
          productName={heading}
        />
      ))}
      <BackNav url="dashboard" style={styles.back} />
    </Screen>
  );
}

/**
 * The top padding of 60 replaces the general 16 to leave room for the back button, which is
 * positioned absolutely and takes no space itself.
 */
const styles = StyleSheet.create({
  page: { gap: 14, padding: 16, paddingTop: 60 },
  back: { position: 'absolute', top: 4, left: 0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 8 },
  tile: { padding: 4, borderRadius: 12, backgroundColor: palette.white },
  picture: { width: 48, height: 48, borderRadius: 8, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
  heading: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 18,
    lineHeight: 24,
    color: palette.white,
  },
  line: { color: palette.white },
});
