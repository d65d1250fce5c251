import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { useTapShield } from '../../common/TapShield';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';

interface EmptyPlaceProps {
  /** Whose place it is. */
  title?: string;
  icon: IconName;
  reason: string;
  /** What the customer can do about it. */
  action?: { title: string; onPress: () => void };
}

/** Stands where a list would be that has nothing to show, or couldn't be loaded. */
export function EmptyPlace({ title, icon, reason, action }: EmptyPlaceProps) {
  useTapShield(action !== undefined);
  return (
    <Card title={title} style={styles.card}>
      <Icon name={icon} size={44} color={colors.faint} />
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
