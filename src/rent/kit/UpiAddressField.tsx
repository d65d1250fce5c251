import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { sayAloud } from '../../common/sayAloud';
import { Text } from '../../common/Text';
import { LinkButton } from '../../shell/kit/Button';
import { colors, text } from '../../shell/kit/look';
import { RentApi } from '../core/api';
import type { Chain } from '../core/useChain';
import { type InputConfig, RevampTextInput } from './fields';

/** Where the UPI address of a landlord or tenant is typed, which the customer can have looked up. */
export function UpiAddressField({
  chain,
  config,
  value,
  onChangeText,
}: {
  chain: Chain;
  config: InputConfig;
  value: string;
  onChangeText: (address: string) => void;
}) {
  const [verdict, setVerdict] = useState<{ address: string; isKnown: boolean }>();

  function verify() {
    const judge = (isKnown: boolean) => () => {
      setVerdict({ address: value, isKnown });
      sayAloud((isKnown ? known : unknown).words);
      return undefined;
    };
    chain.ask('vpa', {
      send: () => RentApi.validateVpa(value),
      done: judge(true),
      refused: judge(false),
    });
  }

  return (
    <View style={styles.field}>
      <RevampTextInput config={config} value={value} onChangeText={onChangeText} />
      {verdict?.address === value ? (
        <Verdict {...(verdict.isKnown ? known : unknown)} />
      ) : (
        <LinkButton title="Verify VPA ID" onPress={verify} />
      )}
    </View>
  );
}

const known = { icon: 'check', color: colors.good, words: 'VPA ID Valid' } as const;
const unknown = { icon: 'close', color: colors.bad, words: 'VPA ID Invalid' } as const;

function Verdict({ icon, color, words }: typeof known | typeof unknown) {
  return (
    <View style={styles.verdict}>
      <Icon name={icon} size={18} color={color} />
      <Text style={[text.strong, { color }]}>{words}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
});
