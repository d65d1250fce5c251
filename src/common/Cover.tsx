import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopWindow, useBackKey } from './TopWindow';

interface CoverProps {
  /** Without it, the back key does nothing. */
  onBackPress?: () => void;
  children?: ReactNode;
}

/**
 * Covers everything while the program waits: the base of loaders. The message that follows a loader shows
 * when the loader has gone; a loader that is to cover an open overlay belongs into its content.
 */
export function Cover({ visible, ...layer }: CoverProps & { visible: boolean }) {
  return (
    <TopWindow open={visible}>
      <Layer {...layer} />
    </TopWindow>
  );
}

function Layer({ onBackPress, children }: CoverProps) {
  useBackKey(true, onBackPress);
  return <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
