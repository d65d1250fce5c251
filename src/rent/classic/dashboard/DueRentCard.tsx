import { StyleSheet, View } from 'react-native';
import { dayOf, formatDay } from '../../../common/kolkata';
import { Text } from '../../../common/Text';
import { Card } from '../../../shell/kit/Card';
import { text } from '../../../shell/kit/look';
import { dateValidator } from '../../core/dates';
import { rentColors } from '../../core/theme';

/** What is due for a property, and when in this month. */
export function DueRentCard({
  name,
  dueDate,
  rentAmount,
}: {
  name: string;
  dueDate: string;
  /** With how often it is due. */
  rentAmount: string;
}) {
  const dueDay = dateValidator(dueDate, 'DD');
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <View style={styles.name}>
          <Text style={text.label}>Property Name</Text>
          <Text style={text.strong}>{name}</Text>
        </View>
        <View style={styles.due}>
          <Text style={text.label}>Due Date</Text>
          <Text style={text.strong}>{dueDay && `${dueDay} ${formatDay(dayOf(), 'MMM')}`}</Text>
        </View>
      </View>
      <View>
        <Text style={text.label}>Rent Amount</Text>
        <Text style={[text.title, styles.amount]}>{rentAmount}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  // One alone is as wide as the page.
  card: { width: 300, flexGrow: 1 },
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  due: { alignItems: 'flex-end' },
  amount: { color: rentColors.due },
});
