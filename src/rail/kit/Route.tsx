import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../common/Text';
import { text, useKitColors } from '../../shell/kit/look';

interface RouteProps {
  from: string;
  to: string;
  fromCode?: string;
  toCode?: string;
  style?: StyleProp<TextStyle>;
}

/** Where a journey begins and ends, in words that wrap like any text. */
export function Route({ from, to, fromCode, toCode, style = text.body }: RouteProps) {
  const { primary } = useKitColors();
  return (
    <Text style={style}>
      {from}
      {fromCode && <Text style={text.muted}> ({fromCode})</Text>}
      <Text style={{ color: primary }}>{'  →  '}</Text>
      {to}
      {toCode && <Text style={text.muted}> ({toCode})</Text>}
    </Text>
  );
}
