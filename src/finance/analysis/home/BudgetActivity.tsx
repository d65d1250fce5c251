import { StyleSheet } from 'react-native';
import Svg, { G } from 'react-native-svg';
import { useRun } from '../../kit/charts/motion';
import { Ring, RingKnob, RingTip } from '../../kit/charts/Ring';
import { type BudgetFigures, budgetRings } from '../budgetRings';
import { deepened } from '../deepRings';

/** This month's inflows, outflows and savings as rings that grow from twelve o'clock. */
export function BudgetActivity({ figures }: { figures: BudgetFigures }) {
  const rings = budgetRings(figures).map(deepened);
  const run = useRun(rings.map(({ turns }) => turns).join(), 1000, 300);
  return (
    <Svg width={size} height={size} style={styles.rings}>
      {rings.map(({ turns, colors, track }, index) => {
        const ring = { centre: size / 2, radius: (size - band) / 2 - index * (band + gap), turns };
        const [first = '', tip = first] = [colors[0], colors.at(-1)];
        return (
          <G key={track}>
            <Ring {...ring} width={band} colors={colors} track={track} run={run} />
            {turns < 1 && <RingTip {...ring} turns={0} size={band / 2} color={first} run={run} />}
            <RingKnob {...ring} size={band / 2} color={tip} run={run} />
          </G>
        );
      })}
    </Svg>
  );
}

const size = 216;
/** How wide a ring is. */
const band = 25;
const gap = 2;

const styles = StyleSheet.create({ rings: { pointerEvents: 'none' } });
