import { StyleSheet, Text } from 'react-native';
import { Icon } from '../../common/Icon';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';

interface NoTicketsProps {
  reason: string;
  /** What the customer can do about it. */
  action?: { title: string; onPress: () => void };
}

/** Stands where tickets would be: there are none, they couldn't be loaded, or one has still to be fetched. */
export function NoTickets({ reason, action }: NoTicketsProps) {
  return (
    <Card style={styles.card}>
      <Icon name="ticket" size={44} color={colors.faint} />
      <Text style={[text.strong, styles.reason]}>{reason}</Text>
      {action && <Button look="plain" style={styles.button} {...action} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 28 },
  reason: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
