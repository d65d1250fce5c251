import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { TextDivider } from '../../shell/kit/Lines';
import { useKitColors } from '../../shell/kit/look';

interface TicketActionsProps {
  train: string;
  onCancel: () => void;
  onTdr: () => void;
  onDownload: () => void;
}

/** What can be done with a ticket, side by side at the foot of its card. */
export function TicketActions({ train, onCancel, onTdr, onDownload }: TicketActionsProps) {
  const { secondary } = useKitColors();
  const actions: [IconName, string, () => void][] = [
    ['close', 'Cancel Ticket', onCancel],
    ['edit', 'File TDR', onTdr],
    ['download', 'Download ERS', onDownload],
  ];
  return (
    <>
      <TextDivider />
      <View style={styles.row}>
        {actions.map(([icon, title, onPress]) => (
          <Pressable
            key={title}
            accessibilityRole="button"
            accessibilityLabel={`${title} ${train}`}
            style={({ pressed }) => [styles.action, pressed && styles.pressed]}
            onPress={onPress}
          >
            <Icon name={icon} size={20} color={secondary} />
            <Text style={[styles.title, { color: secondary }]}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginVertical: -4 },
  action: { flexGrow: 1, minHeight: 48, alignItems: 'center', gap: 4, paddingVertical: 4 },
  pressed: { opacity: 0.6 },
  title: { fontSize: 13, fontWeight: '600', textAlign: 'center' },
});
