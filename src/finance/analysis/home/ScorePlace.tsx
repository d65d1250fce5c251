import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKnown } from '../../../common/bankCopy';
import { useStores } from '../../core/stores/StoreContext';
import { palette, Text, typography } from '../../kit';
import { Tovrix } from '../score/Tovrix';

/** The score; until the bank has sent one, that it is on its way, or why it isn't. */
export const ScorePlace = observer(function ScorePlace() {
  const { bank, tovrix, error } = useStores().curatedStore;
  const isLoading = useKnown(bank).is === 'awaited';
  const { fontScale } = useWindowDimensions();
  if (tovrix.displayFlag) return <Tovrix fromWhere="dashboard" />;
  const isKnown = tovrix.displayFlag !== undefined;
  if (isKnown || (!isLoading && !error)) return <View style={styles.none} />;
  return (
    // As high as most scores are, with the offers and the way to a better one: nothing below moves as it comes.
    <View style={{ height: 332 + 126 * fontScale }}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" text="Your Tovrix" style={styles.title} />
      </View>
      <View style={styles.waiting}>
        {error ? (
          <Text accessibilityRole="alert" text={error} style={styles.error} />
        ) : (
          <ActivityIndicator size="large" color={palette.white} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  none: { height: 52 },
  heading: { height: 52, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: typography.MulishBold, fontSize: 18, color: palette.white },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  error: {
    fontFamily: typography.MulishBold,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: palette.white,
  },
});
