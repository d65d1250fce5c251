import { useLayoutEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { StyleSheet, View, Modal as WebModal } from 'react-native-web';
import { coverBackKey } from './backKey';

/** A dialog of the phone: while it shows, the hardware back key is its own. It lies under the bars if it asks to. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const onBack = useRef(onRequestClose);
  onBack.current = onRequestClose;
  // Not a moment later than the dialog itself: the next press may follow at once.
  useLayoutEffect(() => {
    if (!visible) return;
    return coverBackKey(() => onBack.current?.({} as never));
  }, [visible]);
  const isUnderBars = props.statusBarTranslucent && props.navigationBarTranslucent;
  return (
    <WebModal {...props}>
      {/* The web version gives the focus to the first that takes it, and a phone to no field. */}
      <View tabIndex={0} style={styles.content}>
        <div className={isUnderBars ? 'dialog' : 'dialog between-bars'}>{props.children}</div>
      </View>
    </WebModal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
