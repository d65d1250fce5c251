import { useRef, useState } from 'react';
import { addDays, addMonths, dayOf } from '../../../common/kolkata';
import { wordOf } from '../../../common/reading';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { rentScreenNames as views } from '../../../shell/rentAnalytics';
import { invalid, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import { getPropertiesDdByRole } from '../../core/property';
import type { ReminderEntry } from '../../core/records';
import { reminderSaving } from '../../core/reminders';
import { trackSideEvent } from '../../core/sideEvents';
import { rentStore } from '../../core/store';
import { useChain } from '../../core/useChain';
import { DateMonthPickerTwoFld } from '../../kit/DateField';
import { firstChoice } from '../../kit/dropdownRules';
import { ValidationTextInput } from '../../kit/fields';
import { firstFault, isValidText } from '../../kit/fields/inputConfig';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';

const nameField = {
  label: 'Name of Reminder',
  placeholder: 'Please enter Name of Reminder',
  regexp: /^[a-zA-Z0-9_@.\s]{3,40}$/,
  isRequired: true,
  minLength: 3,
  maxLength: 40,
  errorMsgs: [
    'Reminder name cannot be blank',
    'Please enter minimum 3 characters',
    'Please enter Characters , space & comma only',
  ],
} as const;

const reminderTypes = [
  { id: 1, name: 'Agreement', label: 'Agreement end date' },
  { id: 2, name: 'Payment', label: 'Payment Due' },
];

const checks = [
  ['name', 'Please enter valid Reminder name.'],
  ['propertyId', 'Please select property.'],
  ['reminderType', 'Please Select reminder type.'],
  ['reminderDt', 'Please Select Date'],
] as const;

/** Reminds the customer of a property on a day that he picks. */
export function ReminderScreen() {
  const [{ properties, isTenant }] = useState(rentStore.read);
  const items = getPropertiesDdByRole(properties, isTenant);
  const { form, setForm, edit, field } = useFields(
    { name: nameField },
    (): ReminderEntry => ({
      name: '',
      propertyId: firstChoice(items)?.name ?? '',
      reminderType: null,
      reminderDt: '',
    }),
  );
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { back } = useRentNavigation();

  function validateForm() {
    const fault = firstFault(checks, {
      name: !isValidText(form.name, nameField),
      propertyId: !form.propertyId,
      reminderType: !form.reminderType,
      reminderDt: !form.reminderDt,
    });
    return invalid(fault, page);
  }

  function save() {
    const counts = chain.start({
      ...reminderSaving(form, {
        saved: () => tell('Success', 'Reminder saved successfully.', back),
        refused: () => tell('Failure', 'Please try after sometime.'),
        unanswered: text => tell('Failure', text),
      }),
      check: validateForm,
    });
    if (counts) trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_REMINDER_BUTTON');
  }

  const tomorrow = addDays(dayOf(), 1);
  return (
    <ClassicPage
      ref={page}
      title="Manage"
      view={isTenant ? views.TENANT_MANAGE_ADD_REMINDER_PAGE : views.OWNER_MANAGE_ADD_REMINDER_PAGE}
      footer={
        <>
          <Button look="plain" title="CANCEL" onPress={back} />
          <GradientButton title="SAVE" onPress={save} />
        </>
      }
    >
      <Card>
        <ValidationTextInput {...field('name')} />
        <PickerDropdown
          items={items}
          value={form.propertyId}
          config={{ label: 'Property', placeholder: 'Please select Property' }}
          onItemSelect={({ name }) => edit('propertyId')(name)}
        />
        <PickerDropdown
          items={reminderTypes}
          value={form.reminderType ?? undefined}
          config={{ label: 'Type of Reminder', placeholder: 'Please select Type of Reminder' }}
          onItemSelect={({ name }) =>
            setForm({ ...form, reminderType: wordOf(name, 'Agreement', 'Payment') ?? null })
          }
        />
        <DateMonthPickerTwoFld
          config={{ label: 'Payment Date' }}
          value={form.reminderDt}
          minDate={tomorrow}
          maxDate={addMonths(dayOf(), 12)}
          onDateChange={edit('reminderDt')}
        />
      </Card>
    </ClassicPage>
  );
}
