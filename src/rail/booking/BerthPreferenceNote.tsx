import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { segmentColors, text } from '../../shell/kit/look';

/** Tells customers with berth needs where to say so. */
export function BerthPreferenceNote(props: { visible: boolean; onClose: () => void }) {
  const title = 'Have specific berth requirements?';
  return (
    <Overlay
      name={title}
      visible={props.visible}
      onBackPress={props.onClose}
      onBackdropPress={props.onClose}
    >
      <View style={styles.note}>
        <View style={styles.row}>
          <Icon name="bulb" color={segmentColors().primary} />
          <Text style={text.strong}>{title}</Text>
        </View>
        <Text style={text.muted}>
          Berth preference does not guarantee allotment of prefered berth type. If you need assured
          Lower Berth os assured compact accommodation (in same coach), please use "Additional
          Preferences" option.
        </Text>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  note: { gap: 12, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
