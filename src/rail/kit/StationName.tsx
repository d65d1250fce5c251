import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';

interface StationNameProps {
  name: string;
  /** As large as this where there is room. */
  size?: number;
  style?: StyleProp<TextStyle>;
}

const smallest = 12;

/**
 * A station's name in a narrow column, written so that its longest word fits: "Thiruvananthapuram" must
 * not be broken. The column takes `shareOf` the name as its flex.
 */
export function StationName({ name, size = 15, style }: StationNameProps) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const fitting = width / Math.max(...name.split(' ').map(widthOf));
  const fontSize = Math.max(smallest, Math.min(size * fontScale, fitting));
  return (
    <View onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}>
      <Text allowFontScaling={false} style={[styles.name, style, { fontSize }]}>
        {name}
      </Text>
    </View>
  );
}

/** How much of a row a name needs beside the other end of the journey. */
export function shareOf(name: string): number {
  return Math.max(5, ...name.split(' ').map(widthOf));
}

/** The width of a bold word, in parts of its font size. */
function widthOf(word: string): number {
  const capitals = word.replace(/[^A-Z]/g, '').length;
  return 0.74 * capitals + 0.6 * (word.length - capitals);
}

const styles = StyleSheet.create({ name: { fontWeight: '700', color: colors.ink } });
