import { StyleSheet, View } from 'react-native';
import { useTapShield } from '../../common/TapShield';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { Drawing, type DrawingName } from './drawings';

/** Stands where a list has no rows: there are none, or they couldn't be loaded. */
export function EmptyList({
  picture,
  line,
  onRetry,
}: {
  picture: DrawingName;
  line: string;
  onRetry?: () => void;
}) {
  useTapShield(onRetry !== undefined);
  return (
    <View style={styles.empty}>
      <Drawing name={picture} size={112} />
      <Text style={[text.muted, styles.line]}>{line}</Text>
      {onRetry && <Button look="plain" icon="refresh" title="Retry" onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 16, paddingVertical: 40 },
  line: { textAlign: 'center' },
});
