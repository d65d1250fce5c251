import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The way back at the left of a page's top, and a picker at the right. */
export function TopBar({ children }: { children: ReactNode }) {
  return <View style={styles.bar}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 16,
    paddingVertical: 4,
  },
});
