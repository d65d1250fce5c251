/*
 * Draws a row of tabs, each with a title and an amount, above the page they belong to. It keeps no
 * state: a press hands the tab's key to the parent, and the highlight moves when the parent passes
 * another index. The tab that shows turns white and gets a Joint at each side where it has a
 * neighbour, which rounds it off into the page below.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { palette, Text, typography } from '../../kit';
import type { AnalysisTab, TabKey } from './analysisTabs';

interface AnalysisTabBarProps {
  tabs: readonly AnalysisTab[];
  /** The place of the tab that shows. */
  index: number;
  onPress: (key: TabKey) => void;
}

/** Tabs like those of folders: the one that shows is joined to its page. */
export function AnalysisTabBar({ tabs, index, onPress }: AnalysisTabBarProps) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ key, title, rs }, place) => {
        const isShown = place === index;
        // The outer edges of the bar have no neighbour to curve over, so the first tab gets no
        // left joint and the last no right one; their outer corners are square as well. Of three
        // tabs, the middle one gets both joints.
        const isFirst = place === 0;
        const isLast = place === tabs.length - 1;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isShown}
            style={[
              styles.tab,
              isShown && styles.shown,
              isFirst && styles.first,
              isLast && styles.last,
            ]}
            onPress={() => onPress(key)}
          >
            {isShown && !isFirst && <Joint side="left" />}
            {isShown && !isLast && <Joint side="right" />}
            <Text
              preset="fieldLabel"
              numberOfLines={1}
              adjustsFontSizeToFit
              text={title}
              style={[styles.title, isShown && styles.shownText]}
            />
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              text={rs}
              style={[styles.amount, isShown && styles.shownText]}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

/** The curve between the tab and its page. */
function Joint({ side }: { side: 'left' | 'right' }) {
  // The path is drawn for the left side: it fills the lower right corner, where the tab and the
  // page meet. The right side needs its mirror image. The joint lies over the neighbouring tab,
  // and shows there because a tab that is not chosen has no ground of its own.
  const turned = side === 'right' && styles.turned;
  return (
    <Svg
      width={curve}
      height={curve}
      viewBox="0 0 12 12"
      style={[styles.joint, styles[side], turned]}
    >
      <Path d="M12 0V12H0A12 12 0 0 0 12 0z" fill={palette.white} />
    </Svg>
  );
}

/**
 * Radius of the tabs' corners, size of the joint and its distance outside the tab, which must
 * agree for the line to run on smoothly. The viewBox stays at 12 units, so the drawing scales with
 * this number. It stands above the styles because they read it as the module loads.
 */
const curve = 12;

const styles = StyleSheet.create({
  // Dark enough for white words.
  bar: { flexDirection: 'row', marginTop: 8, backgroundColor: 'rgba(105, 25, 0, 0.3)' },
  tab: {
    // Longer titles take more of the room.
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    borderTopLeftRadius: curve,
    borderTopRightRadius: curve,
  },
  shown: { backgroundColor: palette.white },
  first: { borderTopLeftRadius: 0 },
  last: { borderTopRightRadius: 0 },
  title: { color: palette.white },
  amount: { fontFamily: typography.MulishBold, fontSize: 13, lineHeight: 18, color: palette.white },
  shownText: { fontFamily: typography.MulishBold, color: palette.darkRed },
  joint: { position: 'absolute', bottom: 0 },
  left: { left: -curve },
  right: { right: -curve },
  turned: { transform: [{ scaleX: -1 }] },
});
