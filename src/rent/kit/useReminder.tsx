import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Day } from '../../common/kolkata';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { gaRentTrackEvent } from '../core/analytics';
import { dateValidator, dayIn, sentDay } from '../core/dates';
import { type Ending, go, tell } from '../core/endings';
import type { RentProperty } from '../core/property';
import { reminderDay, reminderDays, reminderSaving } from '../core/reminders';
import type { Refusal } from '../core/reply';
import type { Chain } from '../core/useChain';
import { DaySheet } from './DaySheet';
import { DoneSheet } from './DoneSheet';

type Reminded = Pick<RentProperty, 'propertyId' | 'name' | 'dueDt' | 'aggrementEndDt'>;

interface ReminderProps {
  /** What the host hears of the press that saves. */
  pressed?: AnalyticsEvent;
  /** False keeps from it how the saving ended. */
  tellsOutcome?: boolean;
  /** In place of the usual words. */
  refused?(refusal: Refusal): Ending;
  /** The proposed day goes out as a plain one, unless it was picked. */
  sendsPlainDay?: boolean;
  /** How often the rent is due, in words. */
  frequency?: string;
  /** What the reminder is for, as the message of success ends. */
  purpose?: string;
  /** After "Okay" of that message. */
  onDone?: () => void;
}

/**
 * Reminds the customer of a property's rent. The picked day stays for the next property on the same screen,
 * as long as that offers it.
 */
export function useReminder(
  chain: Chain,
  {
    pressed,
    tellsOutcome,
    refused,
    sendsPlainDay,
    frequency = 'Monthly',
    purpose = 'payment.',
    onDone,
  }: ReminderProps,
) {
  const [property, setProperty] = useState<Reminded>();
  const [picked, setPicked] = useState<Day>();
  const [isSet, setSet] = useState(false);
  const agreementEnd = dayIn(property?.aggrementEndDt);
  const day = reminderDay(picked, agreementEnd);

  function save({ name, propertyId }: Reminded) {
    const reminderDt = sendsPlainDay && day !== picked ? day : sentDay(day);
    const reminder = { name, propertyId, reminderType: null, reminderDt };
    const counts = chain.start(
      reminderSaving(reminder, {
        saved: () => go(() => setSet(true)),
        refused(refusal) {
          const text = 'addReminder Failed. Please try after sometime.';
          return refused?.(refusal) ?? tell('Failure', text);
        },
        unanswered: text => tell('Failure', text),
        tellsOutcome,
      }),
    );
    if (!counts) return;
    if (pressed) gaRentTrackEvent(pressed);
    setProperty(undefined);
  }

  function finish() {
    setSet(false);
    onDone?.();
  }

  const sheet = (
    <>
      <DaySheet
        title="Set Reminder"
        visible={property !== undefined}
        onClose={() => setProperty(undefined)}
        day={day}
        onPick={setPicked}
        offered={reminderDays(agreementEnd)}
        buttons={['Set Reminder']}
        onDone={() => property && save(property)}
      >
        <Card style={styles.facts}>
          <Fact stacked name="Due Date" value={dateValidator(property?.dueDt, 'DD/MM/YYYY')} />
          <Fact stacked name="Frequency" value={frequency} />
        </Card>
      </DaySheet>
      <DoneSheet
        visible={isSet}
        title="Reminder Successfully Set"
        text={`You have successfully set the reminder for your ${purpose}`}
        onOkay={finish}
      />
    </>
  );
  return { askFor: setProperty, sheet };
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', justifyContent: 'space-between' },
});
