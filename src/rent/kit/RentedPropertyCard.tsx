import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { colors, text } from '../../shell/kit/look';
import { dateValidator } from '../core/dates';
import { type RentProperty, rentDueText } from '../core/property';
import { rentColors } from '../core/theme';

export type CardAction = 'Add Tenant' | 'Add Landlord' | 'Collect Now' | 'Pay Now' | 'Set Reminder';

/** A property with its rent: its upper half opens the property, the button does what fits next. */
export function RentedPropertyCard({
  property,
  name = property.name,
  isPaid,
  action,
  reminderDate,
  onCardClicked,
  onButtonPressed,
}: {
  property: RentProperty;
  /** When it isn't written in full. */
  name?: string;
  isPaid: boolean;
  action: CardAction;
  /** "DD/MM/YYYY", when there is a reminder for the property: it takes the place of "Set Reminder". */
  reminderDate?: string;
  onCardClicked: () => void;
  onButtonPressed: () => void;
}) {
  const dueDate = dateValidator(property.dueDt, 'DD MMMM YYYY');
  const isReminder = action === 'Set Reminder';
  return (
    <Card style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={property.name}
        accessibilityValue={{ text: `Due Date ${dueDate}` }}
        style={({ pressed }) => [styles.half, pressed && styles.pressed]}
        onPress={onCardClicked}
      >
        <View style={styles.facts}>
          <View style={styles.name}>
            <Fact stacked name="Property Name" value={name} />
          </View>
          <Fact stacked name="Due Date" value={dueDate} />
        </View>
        <Icon name="chevronRight" size={20} color={rentColors.action} />
      </Pressable>
      <View style={[styles.half, styles.lower]}>
        <View style={styles.rent}>
          <Text style={[text.label, isPaid ? styles.paid : styles.due]}>
            {isPaid ? 'Rent Paid' : 'Rent Due'}
          </Text>
          <Text style={text.heading}>{`₹${rentDueText(property)}/month`}</Text>
        </View>
        {isReminder && reminderDate !== undefined ? (
          <Text style={text.label}>{`Reminder Set on ${reminderDate}`}</Text>
        ) : (
          <Button
            small
            look={isReminder ? 'plain' : 'secondary'}
            title={action}
            name={`${action}, ${property.name}`}
            onPress={onButtonPressed}
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  half: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  pressed: { opacity: 0.6 },
  // What stands at the right goes below a name or an amount that has no room beside it in one piece.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8 },
  name: { flexGrow: 1, flexShrink: 1 },
  lower: { flexWrap: 'wrap', borderTopWidth: 1, borderTopColor: colors.line },
  rent: { flexGrow: 1, gap: 2 },
  paid: { fontWeight: '700', color: colors.good },
  due: { fontWeight: '700', color: rentColors.due },
});
