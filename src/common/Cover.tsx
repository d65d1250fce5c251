import { type ReactNode, useContext, useEffect } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { Below } from './Overlay';
import { useTurn } from './overlayTurns';

interface CoverProps {
  visible: boolean;
  children: ReactNode;
}

/**
 * Covers everything while the program waits: the base of loaders. It takes turns with the overlays, so
 * that the message that follows a loader always shows, and the back key does nothing to it. A loader
 * that is to cover an open overlay belongs into its content.
 */
export function Cover({ visible, children }: CoverProps) {
  const isAbove = useContext(Below) !== undefined;
  if (!isAbove) return <CoverWindow visible={visible}>{children}</CoverWindow>;
  return visible ? <View style={styles.cover}>{children}</View> : null;
}

function CoverWindow({ visible, children }: CoverProps) {
  const [onScreen, leaveScreen] = useTurn(visible);
  useEffect(() => {
    if (onScreen && !visible) leaveScreen();
  });
  if (!onScreen || !visible) return null;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={() => {}}>
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
