import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopWindow, useBackKey } from './TopWindow';

/**
 * Covers everything while the program waits: the base of loaders. The back key does nothing to it. The
 * message that follows a loader shows when the loader has gone; a loader that is to cover an open
 * overlay belongs into its content.
 */
export function Cover({ visible, children }: { visible: boolean; children: ReactNode }) {
  return (
    <TopWindow open={visible}>
      <Layer>{children}</Layer>
    </TopWindow>
  );
}

function Layer({ children }: { children: ReactNode }) {
  useBackKey(true);
  return <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
