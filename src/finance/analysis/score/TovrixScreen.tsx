import { observer } from 'mobx-react-lite';
import { getSnapshot } from 'mobx-state-tree';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { mainBridge } from '../../core/hostBridge';
import type { PlentoraScreenProps } from '../../core/navigation/routes';
import { useStores } from '../../core/stores/StoreContext';
import { useAbsence } from '../../core/stores/useLoad';
import {
  BackNav,
  discLook,
  ErrorBlock,
  Icon,
  palette,
  Screen,
  type ScrollGoal,
  sheetLook,
  Text,
  TopBar,
  typography,
  Waiting,
} from '../../kit';
import { OfferCard } from '../offers/OfferCard';
import { useReport } from '../useReport';
import { scoreChange } from './scoreChange';
import { Tovrix } from './Tovrix';

/** What the score is made of, how it moved, and what would raise it. */
export const TovrixScreen = observer(function TovrixScreen({
  route: { params },
}: PlentoraScreenProps<'tovrix'>) {
  const { curatedStore } = useStores();
  const { report } = useReport('TovrixExpanded');
  const improvements = useRef<View>(null);
  const [goal, setGoal] = useState<ScrollGoal>();
  const { height } = useWindowDimensions();
  const push = getSnapshot(curatedStore.tovrix).pushYourTovrix;
  const isFromNudge = params?.fromWhere === 'findOutHow';

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(() => {
    report(['Tovrix', 'Landing'], { name: 'open_screen', withSegment: false });
    for (const { productName } of push?.subItems ?? []) {
      report(['Tovrix', 'Improve_Your_Tovrix_Views', productName], { withSegment: false });
    }
  }, []);

  useEffect(() => {
    if (!isFromNudge) return;
    // The score is seen first.
    const timer = setTimeout(() => setGoal({ view: improvements }), 1500);
    return () => clearTimeout(timer);
  }, [isFromNudge]);

  return (
    <Screen
      preset="scroll"
      wallpaper="stretch"
      scrollTo={goal}
      banner={
        <TopBar>
          <BackNav url="dashboard" />
        </TopBar>
      }
    >
      <Tovrix hideButton />
      {push?.displayContributorFlag === 'Y' && (
        <Contributors items={(push.recentAdditions ?? []).map(({ itemText = '' }) => itemText)} />
      )}
      <Change impact={push?.overAllImpact} />
      {push?.displayNudgeFlag === 'Y' && (
        // With few offers it still reaches down to the end of the phone.
        <View
          ref={improvements}
          collapsable={false}
          style={[styles.improvements, { minHeight: height - 320 }]}
        >
          <Text
            accessibilityRole="header"
            text="Your Tovrix can improve by"
            style={styles.improveBy}
          />
          <Improvements />
        </View>
      )}
    </Screen>
  );
});

function Contributors({ items }: { items: string[] }) {
  return (
    <View style={styles.contributors}>
      <Text
        accessibilityRole="header"
        text="The score is derived based on"
        style={styles.derived}
      />
      <View>
        {items.length > 0 && <View style={styles.thread} />}
        {items.map(item => (
          <View key={item} style={styles.contributor}>
            <View style={styles.badge}>
              <Icon icon="tick" style={styles.tick} />
            </View>
            <Text text={item} style={styles.item} />
          </View>
        ))}
      </View>
    </View>
  );
}

function Change({ impact }: { impact?: string }) {
  const change = scoreChange(impact);
  if (!change) return null;
  return (
    <View style={styles.change}>
      {change.way && (
        <Icon icon="tovrixarrow" style={[styles.arrow, change.way === 'down' && styles.down]} />
      )}
      <View style={styles.words}>
        <Text text={change.text} style={styles.changeText} />
        <Text text="The score gets updated by 15th of every month" style={styles.updated} />
      </View>
    </View>
  );
}

const Improvements = observer(function Improvements() {
  const { curatedStore } = useStores();
  const absence = useAbsence(curatedStore);
  const { report } = useReport('TovrixExpanded');
  const offers = getSnapshot(curatedStore.tovrix).pushYourTovrix?.subItems;
  if (!offers) return <Waiting error={absence} onRetry={curatedStore.getDataFromApi} />;
  if (offers.length === 0) return <ErrorBlock message="No data found" />;
  return offers.map((offer, index) => (
    <OfferCard
      key={offer.productName}
      offer={offer}
      isTinted={index % 2 === 1}
      onPress={() => {
        const event = ['Tovrix', 'Improve_Your_Tovrix_Click', offer.productName] as const;
        report(event, { withSegment: false });
        mainBridge()?.openPlentoraDeeplink(offer.button?.url ?? '');
      }}
    />
  ));
});

const styles = StyleSheet.create({
  contributors: { paddingHorizontal: 24, paddingBottom: 20, gap: 14 },
  derived: {
    fontFamily: typography.MulishBold,
    fontSize: 16,
    lineHeight: 22,
    color: palette.white,
  },
  thread: {
    position: 'absolute',
    top: 12,
    bottom: 24,
    left: 12,
    borderLeftWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: 'rgba(255, 255, 255, 0.7)',
  },
  contributor: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 7 },
  badge: {
    ...discLook(26),
    borderWidth: 1.5,
    borderColor: palette.white,
    backgroundColor: palette.darkRed,
  },
  tick: { width: 16, height: 16, tintColor: palette.white },
  item: {
    flex: 1,
    fontFamily: typography.MulishSemiBold,
    fontSize: 14,
    lineHeight: 19,
    color: palette.white,
  },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 16,
    marginBottom: 20,
    padding: 16,
    borderRadius: 14,
    backgroundColor: '#b83c06',
  },
  arrow: { width: 30, height: 30 },
  down: { transform: [{ rotate: '90deg' }] },
  words: { flex: 1, gap: 2 },
  changeText: {
    fontFamily: typography.MulishBold,
    fontSize: 15,
    lineHeight: 21,
    color: palette.white,
  },
  updated: { fontSize: 12, lineHeight: 17, color: palette.white },
  // It reaches on below the page's end, under the home indicator.
  improvements: { ...sheetLook, gap: 14, marginBottom: -60, paddingBottom: 76 },
  improveBy: { fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 23 },
});
