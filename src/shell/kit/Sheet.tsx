import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { colors } from './look';
import { SheetHeader } from './SheetHeader';

interface SheetProps {
  title: string;
  visible: boolean;
  onClose: () => void;
  /** At the right of the title. */
  action?: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}

/** Comes from the foot of the screen: a title bar with a close mark, the content, the buttons. */
export function Sheet({ title, visible, onClose, action, footer, children }: SheetProps) {
  return (
    <Overlay
      place="bottom"
      name={title}
      visible={visible}
      onBackPress={onClose}
      header={<SheetHeader title={title} action={action} onClose={onClose} />}
      footer={footer && <View style={styles.footer}>{footer}</View>}
    >
      <View style={styles.content}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  footer: { flexDirection: 'row', padding: 16, borderTopWidth: 1, borderTopColor: colors.line },
});
