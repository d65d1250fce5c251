import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { palette, RemotePicture, Text, typography } from '../../kit';
import { AnimatedPath } from '../../kit/charts/MovingPath';
import { useRun } from '../../kit/charts/motion';
import { Ring, RingTip } from '../../kit/charts/Ring';
import { pointAt } from '../../kit/charts/turns';
import { BadgePicture } from './BadgePicture';
import { badgeOf } from './scoreBands';

interface ScoreGaugeProps {
  score: number;
  /** What the bank says of the score, with its icon. */
  text?: string;
  iconUrl?: string;
  onPress: () => void;
}

/** The score on its way from 0 to 100, with a knob where it stands, a needle that points there, and its badge. */
export function ScoreGauge(props: ScoreGaugeProps) {
  const badge = badgeOf(props.score);
  return (
    <View style={styles.room}>
      {badge && (
        <View style={styles.badge}>
          <BadgePicture badge={badge} size={badgeSize} />
        </View>
      )}
      <Gauge {...props} />
    </View>
  );
}

function Gauge({ score, text, iconUrl, onPress }: ScoreGaugeProps) {
  const run = useRun(score, 1400);
  // The score is large enough for everybody, and the disc doesn't grow with the text.
  const { fontScale } = useWindowDimensions();
  const scoreSize = { fontSize: 40 / fontScale, lineHeight: 46 / fontScale };
  const turns = (sweep * Math.min(100, Math.max(0, score))) / 100;
  const tip = { centre, radius, from: start, turns, run };
  const [begin, end] = [start, start + sweep].map(turn => pointAt(centre, radius, turn));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Your Tovrix is ${score} out of 100`}
      style={styles.gauge}
      onPress={onPress}
    >
      <View style={styles.disc} />
      <Svg width={size} height={size} style={styles.drawing}>
        <Path
          d={`M${begin?.x},${begin?.y}A${radius},${radius},0,1,1,${end?.x},${end?.y}`}
          stroke="#fff3ea"
          strokeOpacity={0.28}
          strokeWidth={band}
          strokeLinecap="round"
          fill="none"
        />
        <RingTip {...tip} turns={0} size={band / 2} color={palette.graph.orangeTovrix} />
        <Ring {...tip} width={band} colors={[palette.graph.orangeTovrix, '#ffe3c7']} />
        <RingTip {...tip} size={14.5} color={palette.graph.orangeLight} />
        <RingTip {...tip} size={12} color={palette.white} />
        <RingTip {...tip} size={5} color={palette.graph.orangeknobTovrix} />
        {score > 0 && <Needle turns={turns} run={run} />}
      </Svg>
      <View style={styles.words}>
        <Text text={String(score)} style={[styles.score, scoreSize]} />
        <RemotePicture url={iconUrl} style={styles.icon} />
        {text && <Text numberOfLines={2} text={text} style={styles.text} />}
      </View>
    </Pressable>
  );
}

/** Stands on the rim of the disc. */
function Needle({ turns, run }: { turns: number; run: SharedValue<number> }) {
  const shape = useAnimatedProps(() => {
    const way = start + turns * run.value;
    const top = pointAt(centre, rim + 13, way);
    const left = pointAt(centre, rim - 3, way - 0.032);
    const right = pointAt(centre, rim - 3, way + 0.032);
    return { d: `M${top.x},${top.y}L${left.x},${left.y}L${right.x},${right.y}Z` };
  }, [turns, run]);
  return <AnimatedPath fill={palette.white} animatedProps={shape} />;
}

const badgeSize = 300;
const size = 216;
const centre = size / 2;
const band = 18;
const radius = 92;
/** The radius of the white disc. */
const rim = 61;
/** How much of a circle the gauge is; it is open at the foot. */
const sweep = 230 / 360;
const start = 1 - sweep / 2;

const styles = StyleSheet.create({
  // The wreath is open at the top, and nothing stands below its feet.
  room: { height: badgeSize - 40, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -20, pointerEvents: 'none' },
  gauge: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  drawing: { position: 'absolute', pointerEvents: 'none' },
  disc: {
    position: 'absolute',
    width: 2 * rim,
    height: 2 * rim,
    borderRadius: rim,
    backgroundColor: palette.white,
    boxShadow: '0px 6px 20px rgba(120, 40, 0, 0.28)',
  },
  words: { width: 2 * rim - 24, alignItems: 'center' },
  score: { fontFamily: typography.MulishExtraBold, color: palette.blue },
  icon: { width: 18, height: 18 },
  text: {
    marginTop: 2,
    fontFamily: typography.MulishSemiBold,
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
  },
});
