import { StyleSheet, View } from 'react-native';
import { Text } from '../../../common/Text';
import { IconButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { colors, text } from '../../../shell/kit/look';
import { dateValidator, daysUntil } from '../../core/dates';
import { ask } from '../../core/endings';
import type { RentReminder } from '../../core/records';
import { knownReminders, reminderRemoval } from '../../core/reminders';
import { useRentState } from '../../core/store';
import { rentColors } from '../../core/theme';
import { useChain } from '../../core/useChain';
import { ManageList } from './ManageList';

/** All reminders, whichever side their properties are on. */
export function ManageReminder() {
  const chain = useChain();
  const { reminders, isTenant } = useRentState(state => state);

  function remove({ reminderId, name }: RentReminder) {
    const question = `Do you want to delete ${name}? Once deleted you can't retrieve.`;
    const buttons = [
      { text: 'Ok', onPress: () => chain.start(reminderRemoval(reminderId)) },
      { text: 'Cancel' },
    ];
    chain.start(ask('Delete Reminder?', question, buttons));
  }

  return (
    <ManageList
      name={isTenant ? 'TENANT_MANAGE_REMAINDER' : 'OWNER_MANAGE_REMAINDER'}
      load={() => knownReminders.load()}
      rows={reminders}
      none={reminders.length === 0 && { picture: 'calendar', line: 'No Reminders Found....' }}
    >
      {reminder => (
        <ReminderCard
          key={reminder.reminderId}
          reminder={reminder}
          onDelete={() => remove(reminder)}
        />
      )}
    </ManageList>
  );
}

function ReminderCard({ reminder, onDelete }: { reminder: RentReminder; onDelete: () => void }) {
  const { name, reminderType, reminderDt } = reminder;
  const days = daysUntil(reminderDt);
  return (
    <Card style={styles.card}>
      <View style={styles.date}>
        <Text style={styles.day}>{dateValidator(reminderDt, 'D')}</Text>
        <Text style={styles.month}>{dateValidator(reminderDt, 'MMM')}</Text>
      </View>
      <View style={styles.words}>
        <Text style={text.strong}>{name}</Text>
        <Text style={text.muted}>{`${reminderType} Due`.trim()}</Text>
        {days !== undefined && (
          <Text style={styles.left}>{`${days} ${days === 1 ? 'day' : 'days'} to go`}</Text>
        )}
      </View>
      <IconButton icon="close" name={`Delete ${name}`} color={colors.bad} onPress={onDelete} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 0,
    paddingRight: 4,
    overflow: 'hidden',
  },
  date: {
    alignSelf: 'stretch',
    minWidth: 68,
    minHeight: 84,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    backgroundColor: rentColors.brand,
  },
  day: { fontSize: 24, fontWeight: '700', color: rentColors.onBrand },
  month: { fontSize: 14, fontWeight: '600', color: rentColors.onBrand },
  words: { flex: 1, gap: 2, paddingVertical: 12 },
  left: { ...text.muted, fontWeight: '600', color: rentColors.due },
});
