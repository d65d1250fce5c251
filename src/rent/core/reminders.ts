import { BankCopy } from '../../common/bankCopy';
import { addDays, type Day, dayOf } from '../../common/kolkata';
import { mayBeSaved } from './addOnce';
import { RentApi } from './api';
import { type AnyRequest, next } from './chain';
import { dateValidator, dayIn } from './dates';
import { type Ending, tell } from './endings';
import type { RecordId, ReminderEntry, RentReminder } from './records';
import type { Refusal } from './reply';
import { rentSession } from './session';
import { type SideEventName, trackSideEvent } from './sideEvents';
import { rentStore } from './store';

export const knownReminders = new BankCopy({
  owner: () => rentSession.user,
  ask: RentApi.getReminders,
  keep: ({ body }) => keep(body.reminders ?? []),
  read: () => rentStore.read().reminders,
});

function keep(payload: RentReminder[]) {
  rentStore.dispatch({ type: 'USER_REMAINDERS', payload });
}

/** Saves a reminder, and brings the store in step. */
export function reminderSaving(
  reminder: ReminderEntry,
  ends: {
    saved: () => Ending;
    refused: (refusal: Refusal) => Ending;
    /** Gets the words for it. */
    unanswered: (text: string) => Ending;
    /** False keeps from the host how it ended. */
    tellsOutcome?: boolean;
  },
): AnyRequest {
  function reported(name: SideEventName, ending: Ending) {
    if (ends.tellsOutcome !== false) trackSideEvent(name);
    return ending;
  }
  const failed = (ending: Ending) =>
    reported('RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_FAILURE', ending);
  return next({
    send: () => RentApi.addReminder(reminder),
    done({ reminderList }) {
      // There is one at least now: an empty list tells nothing.
      if (reminderList?.length) knownReminders.changed(() => keep(reminderList));
      else knownReminders.changed();
      return reported('RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_SUCCESS', ends.saved());
    },
    refused: refusal => failed(ends.refused(refusal)),
    unanswered() {
      knownReminders.changed();
      return failed(ends.unanswered(`Please try after sometime. ${mayBeSaved}`));
    },
  });
}

/** Deletes a reminder. What the answer didn't tell, the list does: the bank may have deleted it all the same. */
export function reminderRemoval(reminderId: RecordId): AnyRequest {
  function failed() {
    knownReminders.changed();
    const text = 'Failed to delete Reminder. Please check your list before you try again.';
    return tell('Failure', text);
  }
  return next({
    send: () => RentApi.deleteReminder({ reminderId }),
    done({ reminderList }) {
      if (!reminderList) return failed();
      knownReminders.changed(() => keep(reminderList));
      return undefined;
    },
    unanswered: failed,
  });
}

/**
 * The day of the first reminder of a property's rent that is still to come, "DD/MM/YYYY"; nothing when there is none. That its
 * agreement ends is another matter, of which only the older pages tell.
 */
export function reminderDateOf(propertyId: string, reminders: RentReminder[]): string | undefined {
  const today = dayOf();
  const reminder = reminders.find(
    one =>
      one.propertyId === propertyId &&
      one.reminderType !== 'Agreement' &&
      (dayIn(one.reminderDt) ?? '') >= today,
  );
  return reminder && dateValidator(reminder.reminderDt, 'DD/MM/YYYY');
}

/** Reminders come from tomorrow on, until the agreement ends. Who lives on after that pays rent all the same. */
export function reminderDays(agreementEnd: Day = ''): { earliest: Day; latest?: Day } {
  const earliest = addDays(dayOf(), 1);
  return agreementEnd < earliest ? { earliest } : { earliest, latest: agreementEnd };
}

/** The day that was picked before, as long as it is offered; else tomorrow. */
export function reminderDay(picked: Day | undefined, agreementEnd: Day | undefined): Day {
  const { earliest, latest } = reminderDays(agreementEnd);
  const isOffered = picked && picked >= earliest && (!latest || picked <= latest);
  return isOffered ? picked : earliest;
}
