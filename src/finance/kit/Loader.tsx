/*
 * Fills the place of pending content with a spinner and a line of text, and turns on the tap
 * shield as part of rendering.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTapShield } from '../../common/TapShield';
import { Text } from './Text';
import { palette, typography } from './theme';

interface LoaderProps {
  loadingText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where something is still on its way. */
export function Loader({ loadingText, style }: LoaderProps) {
  // No prop switches this off, so don't mount a loader where the shield is unwanted.
  useTapShield(true);
  return (
    <View style={[styles.page, style]}>
      <ActivityIndicator size="large" color={palette.orange} />
      <Text text={loadingText || 'Loading...'} style={styles.text} />
    </View>
  );
}

/**
 * With `flex: 1` the page takes the free height of its parent and centres the spinner in it.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: 20,
    marginVertical: 10,
    borderRadius: 5,
  },
  text: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 12,
    color: palette.black,
    textAlign: 'center',
    paddingTop: 10,
  },
});
