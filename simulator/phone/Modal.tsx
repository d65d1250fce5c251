import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { coverBackKey } from './backKey';

/** A dialog of the phone: while it shows, the hardware back key is its own. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const onBack = useRef(onRequestClose);
  onBack.current = onRequestClose;
  useEffect(() => {
    if (!visible) return;
    return coverBackKey(() => onBack.current?.({} as never));
  }, [visible]);
  return <WebModal {...props} />;
}
