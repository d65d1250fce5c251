import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { Button } from './Button';
import { useKitColors } from './look';
import { Dialog } from './Sheet';

export interface Message {
  title: string;
  text: string;
  /** Where it leads, once the customer has read it. */
  next?: () => void;
}

interface AlertBoxProps {
  message?: Message;
  visible: boolean;
  onClose: () => void;
  /** Without it, a tap beside the box does nothing. */
  onBackdropPress?: () => void;
}

/** Tells the customer one thing, an error or good news. */
export function AlertBox(props: AlertBoxProps) {
  const { title = '', text = '' } = props.message ?? {};
  const { secondary, message = secondary } = useKitColors();
  return (
    <Dialog
      title={title}
      visible={props.visible}
      onClose={props.onClose}
      onBackdropPress={props.onBackdropPress}
      footer={<Button title="OK" onPress={props.onClose} />}
    >
      <View style={styles.message}>
        {title === 'Error' && <Icon name="warning" size={32} color={secondary} />}
        <Text accessibilityRole="alert" style={[styles.text, { color: message }]}>
          {text}
        </Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, padding: 8 },
  text: { fontSize: 15, lineHeight: 22, fontWeight: '600', textAlign: 'center' },
});
