import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { ModalProps } from 'react-native';
import { StyleSheet, View, Modal as WebModal } from 'react-native-web';
import { coverBackKey } from './backKey';
import { Platform } from './platform';

/** A dialog of the phone. That of an iPhone comes once the page that opens it isn't covered by another one. */
export function Modal(props: ModalProps) {
  const place = useRef<HTMLDivElement>(null);
  const [isCovered, setIsCovered] = useState(Platform.OS === 'ios');
  useLayoutEffect(() => {
    if (!place.current) return;
    const look = () => place.current?.checkVisibility() && setIsCovered(false);
    look();
    const size = new ResizeObserver(look);
    size.observe(place.current);
    return () => size.disconnect();
  }, []);
  return isCovered ? <div ref={place} style={styles.place} /> : <Dialog {...props} />;
}

/** While it shows, the hardware back key is its own. It lies under the bars if it asks to. */
function Dialog(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const onBack = useRef(onRequestClose);
  onBack.current = onRequestClose;
  // Not a moment later than the dialog itself: the next press may follow at once.
  useLayoutEffect(() => {
    if (!visible) return;
    return coverBackKey(() => onBack.current?.({} as never));
  }, [visible]);
  const [isOpening, setIsOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsOpening(false), 100);
    return () => clearTimeout(timer);
  }, []);
  const isUnderBars = props.statusBarTranslucent && props.navigationBarTranslucent;
  return (
    <WebModal {...props}>
      {/* The web version gives the focus to the first that takes it, and a phone to no field. */}
      <View tabIndex={0} style={styles.content}>
        <div
          className={`dialog ${isUnderBars ? '' : 'between-bars'} ${isOpening ? 'opening' : ''}`}
        >
          {props.children}
        </div>
      </View>
    </WebModal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  place: { position: 'absolute', width: 1, height: 1 },
});
