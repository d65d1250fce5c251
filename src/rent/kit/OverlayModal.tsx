import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { Text } from '../../common/Text';
import { Button, IconButton } from '../../shell/kit/Button';
import { rentColors } from '../core/theme';
import { Celebration } from './Celebration';

interface OverlayConfig {
  showImage?: boolean;
  overlayHeader: string;
  overlayInfo?: string;
  /** Stays in sight above the buttons, however large the customer's text is. */
  overlayInfoOne?: string;
  /** The texts of the main button and the second one; without a text there is no button. */
  overlayBtn?: string | false;
  overlayBtn1?: string | false;
  iscloseAvailable?: boolean;
}

/** Every success message and every question of the newer screens. The screen takes it away again. */
export function OverlayModal({
  showOverlay,
  overlayConfig,
  btnAction,
  close,
}: {
  showOverlay: boolean;
  overlayConfig: OverlayConfig;
  btnAction?: (title: string) => void;
  /** The second button and the close icon. */
  close?: () => void;
}) {
  const { overlayHeader, overlayInfo, overlayInfoOne, overlayBtn, overlayBtn1 } = overlayConfig;
  return (
    <Overlay
      visible={showOverlay}
      name={overlayHeader}
      onBackPress={overlayConfig.iscloseAvailable ? close : undefined}
      backdropColor="rgba(0, 0, 0, 0.75)"
      style={styles.card}
      header={
        overlayConfig.iscloseAvailable ? (
          <View style={styles.close}>
            <IconButton icon="close" name="Close" color={rentColors.ink} onPress={close} />
          </View>
        ) : null
      }
      footer={
        <>
          {overlayInfoOne ? <Text style={styles.info}>{overlayInfoOne}</Text> : null}
          <View style={styles.buttons}>
            {overlayBtn ? (
              <Button title={overlayBtn} onPress={() => btnAction?.(overlayBtn)} />
            ) : null}
            {overlayBtn1 ? (
              <Button look="plain" title={overlayBtn1} onPress={() => close?.()} />
            ) : null}
          </View>
        </>
      }
    >
      <View style={styles.message}>
        {overlayConfig.showImage ? <Celebration /> : null}
        <Text accessibilityRole="header" style={styles.heading}>
          {overlayHeader}
        </Text>
        {overlayInfo ? <Text style={styles.info}>{overlayInfo}</Text> : null}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '92%', paddingTop: 24, paddingBottom: 20 },
  close: { position: 'absolute', zIndex: 1, top: 4, right: 4 },
  message: { alignItems: 'center' },
  heading: {
    marginVertical: 8,
    marginHorizontal: 24,
    textAlign: 'center',
    fontSize: 24,
    fontWeight: '700',
    color: rentColors.action,
  },
  info: {
    alignSelf: 'center',
    width: '70%',
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: rentColors.ink,
  },
  buttons: { gap: 10, marginTop: 24, marginHorizontal: 24 },
});
