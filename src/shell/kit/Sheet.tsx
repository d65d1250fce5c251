import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { ScrollArea, type ScrollAreaHandle } from '../../common/ScrollArea';
import { HeaderBar } from './HeaderBar';
import { pageLook } from './look';

interface SheetProps {
  title: string;
  visible: boolean;
  onClose: () => void;
  /** What is entered would be gone: only the close mark closes it, and not the back key. */
  keepsOpen?: boolean;
  /** Without it, a tap beside the box does nothing. */
  onBackdropPress?: () => void;
  /** At the right of the title. */
  action?: ReactNode;
  /** Its buttons, which stay at the foot while the content scrolls. */
  footer?: ReactNode;
  /** The children are, or end in, a `SheetBody`: a form that keeps its values and draws its own buttons. */
  ownBody?: boolean;
  children: ReactNode;
}

/** Comes from the foot of the screen: a title with a close mark, the content, the buttons. */
export function Sheet(props: SheetProps) {
  return <Box place="bottom" {...props} />;
}

/** The same in the middle of the screen, for a question or a short choice. */
export function Dialog(props: SheetProps) {
  return <Box place="centre" {...props} />;
}

function Box({
  place,
  title,
  visible,
  onClose,
  keepsOpen,
  onBackdropPress,
  action,
  footer,
  ownBody,
  children,
}: SheetProps & { place: 'bottom' | 'centre' }) {
  return (
    <Overlay
      ownScroll
      place={place}
      name={title}
      visible={visible}
      onBackPress={keepsOpen ? undefined : onClose}
      onBackdropPress={onBackdropPress}
      header={<HeaderBar title={title} way="close" onLeave={onClose} action={action} />}
    >
      {ownBody ? children : <SheetBody footer={footer}>{children}</SheetBody>}
    </Overlay>
  );
}

interface SheetBodyProps {
  footer?: ReactNode;
  /** Shows what is wrong in it. */
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}

export function SheetBody({ footer, ref, children }: SheetBodyProps) {
  return (
    <>
      <ScrollArea ref={ref} style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollArea>
      {footer && <View style={pageLook.footer}>{footer}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, padding: 16 },
});
