import { StyleSheet, Text } from 'react-native';
import { Icon } from '../../common/Icon';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';

/** Stands where the bookings would be: there are none, or they couldn't be loaded. */
export function NoTickets({ reason, onRetry }: { reason: string; onRetry?: () => void }) {
  return (
    <Card style={styles.card}>
      <Icon name="ticket" size={44} color={colors.faint} />
      <Text style={text.strong}>{reason}</Text>
      {onRetry && <Button look="plain" title="Try Again" style={styles.retry} onPress={onRetry} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 28 },
  retry: { alignSelf: 'stretch' },
});
