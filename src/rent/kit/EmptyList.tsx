import { StyleSheet, Text, View } from 'react-native';
import { text } from '../../shell/kit/look';
import { Drawing, type DrawingName } from './drawings';

/** Stands where a list has no rows. */
export function EmptyList({ picture, line }: { picture: DrawingName; line: string }) {
  return (
    <View style={styles.empty}>
      <Drawing name={picture} size={112} />
      <Text style={text.muted}>{line}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 16, paddingVertical: 40 },
});
