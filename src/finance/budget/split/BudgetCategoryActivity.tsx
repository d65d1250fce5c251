import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg from 'react-native-svg';
import { useRun } from '../../kit/charts/motion';
import { Ring, RingTip } from '../../kit/charts/Ring';
import { changedRing } from './changedRing';

interface BudgetCategoryActivityProps {
  /** The changed budget as a part of the proposed one. */
  ratio: number;
  /** Stands in the middle. */
  children: ReactNode;
}

/** A ring that closes when a changed budget is as large as the proposed one, and winds on beyond. */
export function BudgetCategoryActivity({ ratio, children }: BudgetCategoryActivityProps) {
  const size = useWindowDimensions().width / 4;
  const width = size / 10;
  const { colors, track } = changedRing(ratio);
  const run = useRun(ratio, 1000);
  const ring = { centre: size / 2, radius: (size - width) / 2, turns: ratio };
  const tip = { ...ring, size: width / 2, run };
  return (
    <View style={[styles.room, { width: size, height: size }]}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Ring {...ring} {...{ width, colors, track, run }} />
        {ratio < 1 && <RingTip {...tip} turns={0} color={colors[0]} />}
        <RingTip {...tip} color={colors[1]} />
      </Svg>
      <View
        style={[
          styles.disc,
          { width: size - 3 * width, height: size - 3 * width },
          ratio > 1 && styles.above,
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: 'rgb(253, 233, 218)',
  },
  above: { backgroundColor: 'rgb(255, 105, 105)' },
});
