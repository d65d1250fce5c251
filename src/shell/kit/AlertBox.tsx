import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Overlay } from '../../common/Overlay';
import { Button } from './Button';
import { useKitColors } from './look';
import { SheetHeader } from './SheetHeader';

export interface Message {
  title: string;
  text: string;
}

/** Tells the customer one thing, an error or good news. */
export function AlertBox(props: { message?: Message; visible: boolean; onClose: () => void }) {
  const { title = '', text = '' } = props.message ?? {};
  const { secondary } = useKitColors();
  return (
    <Overlay
      name={title}
      visible={props.visible}
      onBackPress={props.onClose}
      header={<SheetHeader title={title} onClose={props.onClose} />}
      footer={
        <View style={styles.footer}>
          <Button title="OK" onPress={props.onClose} />
        </View>
      }
    >
      <View style={styles.message}>
        {title === 'Error' && <Icon name="warning" size={32} color={secondary} />}
        <Text accessibilityRole="alert" style={[styles.text, { color: secondary }]}>
          {text}
        </Text>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingTop: 24 },
  text: { fontSize: 15, lineHeight: 22, fontWeight: '600', textAlign: 'center' },
  footer: { padding: 20 },
});
