import { BankCopy, type Known } from '../../common/bankCopy';
import { addDays, type Day, dayOf } from '../../common/kolkata';
import { addOnce, mayBeSaved } from './addOnce';
import { RentApi } from './api';
import { type AnyRequest, next } from './chain';
import { dateValidator, dayIn } from './dates';
import { type Ending, tell } from './endings';
import type { ReminderEntry, RentReminder } from './records';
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

/** Where a lost reminder is looked for. A bank that refuses the list may mean by its code that there is none. */
const listed = {
  changed: () => knownReminders.changed(),
  now(): Known<RentReminder[]> {
    const known = knownReminders.now();
    const isRefused = known.is === 'missing' && knownReminders.failure?.ended === 'refused';
    return isRefused ? { is: 'here', value: [] } : known;
  },
};

function keep(payload: RentReminder[]) {
  rentStore.dispatch({ type: 'USER_REMAINDERS', payload });
}

/** Saves a reminder, also after a lost answer only once, and brings the store in step. */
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
    send: () =>
      addOnce([`reminder ${reminder.propertyId} ${dayIn(reminder.reminderDt)}`], {
        send: () => RentApi.addReminder(reminder),
        copy: listed,
        stored: () => storedLike(reminder),
        resembles: () => sameDay(reminder).length > 0,
      }),
    done({ reminderList }) {
      // There is one at least now: an empty list tells nothing.
      if (reminderList?.length) knownReminders.changed(() => keep(reminderList));
      else knownReminders.changed();
      return reported('RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_SUCCESS', ends.saved());
    },
    refused: refusal => failed(ends.refused(refusal)),
    unanswered: () => failed(ends.unanswered(`Please try after sometime. ${mayBeSaved}`)),
  });
}

/** Deletes a reminder. What the answer didn't tell, the list does: the bank may have deleted it all the same. */
export function reminderRemoval(reminderId: string): AnyRequest {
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

/** What the bank would have answered, if it has set the reminder already. */
function storedLike(reminder: ReminderEntry) {
  const { name, reminderType } = reminder;
  const isStored = sameDay(reminder).some(
    one => one.name === name && one.reminderType === (reminderType ?? ''),
  );
  return isStored ? { reminderList: rentStore.read().reminders } : undefined;
}

/** What the property has for that day. */
function sameDay({ propertyId, reminderDt }: ReminderEntry) {
  return rentStore
    .read()
    .reminders.filter(
      one => one.propertyId === propertyId && dayIn(one.reminderDt) === dayIn(reminderDt),
    );
}

/** The day of a property's first reminder that is still to come, "DD/MM/YYYY"; nothing when there is none. */
export function reminderDateOf(propertyId: string, reminders: RentReminder[]): string | undefined {
  const today = dayOf();
  const reminder = reminders.find(
    one => one.propertyId === propertyId && (dayIn(one.reminderDt) ?? '') >= today,
  );
  return reminder && dateValidator(reminder.reminderDt, 'DD/MM/YYYY');
}

/** Reminders come from tomorrow on, until the agreement ends. Once it has ended, tomorrow is left. */
export function reminderDays(agreementEnd: Day | undefined): { earliest: Day; latest?: Day } {
  const tomorrow = addDays(dayOf(), 1);
  if (!agreementEnd) return { earliest: tomorrow };
  return { earliest: tomorrow, latest: agreementEnd > tomorrow ? agreementEnd : tomorrow };
}

/** The day that was picked before, as long as it is offered; else tomorrow. */
export function reminderDay(picked: Day | undefined, agreementEnd: Day | undefined): Day {
  const { earliest, latest } = reminderDays(agreementEnd);
  const isOffered = picked && picked >= earliest && (!latest || picked <= latest);
  return isOffered ? picked : earliest;
}
