import { useState } from 'react';
import { Pressable } from 'react-native';
import { triggerCustomGTMEvent } from '../../core/analytics';
import { Text, useMfTheme } from '../../kit/base';
import { DownIcon } from '../../kit/icons';

/** Over how many years a fund's return is shown. */
export type ReturnYears = 1 | 3 | 5;

/** Begins with the first period; each step leads to the next one, and after the last to the first. */
export function useReturnYears(order: [ReturnYears, ...ReturnYears[]]) {
  const [steps, setSteps] = useState(0);
  const years = order[steps % order.length] ?? order[0];

  function step() {
    triggerCustomGTMEvent('sort_options_selected', `${years}y_returns`, 'mutual_fund_sip');
    setSteps(steps + 1);
  }

  return { years, step };
}

/** Tells the period and changes it. */
export function ReturnYearsButton({ years, onPress }: { years: ReturnYears; onPress: () => void }) {
  const { colors } = useMfTheme();
  return (
    <Pressable role="button" onPress={onPress} style={button}>
      <Text variant="cardHeader" color="primary">{`${years}Y Returns`}</Text>
      <DownIcon color={colors.primary} />
    </Pressable>
  );
}

const button = { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 } as const;
