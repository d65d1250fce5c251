import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLock } from '../../common/useLock';
import { Button } from './Button';
import { ErrorBlock } from './ErrorBlock';
import { Loader } from './Loader';
import { PictureDisc } from './PictureDisc';
import { palette } from './theme';

interface WaitingProps {
  /** The error text of the store; empty while all is well. */
  error: string;
  /** Asks the bank once more. */
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Stands in until there is something to show, or says why there is nothing. */
export function Waiting({ error, onRetry, style }: WaitingProps) {
  const { isBusy, run } = useLock();
  if (!error || isBusy) return <Loader style={style} />;
  return (
    <View style={[styles.page, style]}>
      <PictureDisc icon="warning" />
      <ErrorBlock message={error} />
      <Button
        preset="secondary"
        text="Try Again"
        style={styles.button}
        textStyle={styles.buttonText}
        onPress={() => run(async () => onRetry())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  button: { minWidth: 160, minHeight: 44 },
  buttonText: { fontSize: 12, color: palette.darkRed },
});
