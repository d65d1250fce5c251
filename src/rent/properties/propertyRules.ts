import { addMonths, type Day, dayOf } from '../../common/kolkata';
import { dayIn } from '../core/dates';
import { amountRules } from '../core/money';
import type { RentProperty } from '../core/property';
import type { PropertyForm } from '../core/propertyEntry';
import { fieldsOver, type InputConfig, isEdited, wrongTexts } from '../kit/fields/inputConfig';
import type { PinPlace } from '../kit/usePinPlace';

const amount = { ...amountRules, placeholder: ' Enter Amount' };

export const propertyFields = {
  name: {
    label: 'Property Name',
    placeholder: 'E.g. ABC Heights',
    regexp: /^[a-zA-Z0-9_@.,\s]{3,20}$/,
    isRequired: true,
    minLength: 3,
    maxLength: 20,
    errorMsgs: [
      'Property name cannot be blank',
      'Please enter minimum 3 characters',
      'Please enter characters , space & comma only',
    ],
  },
  address: {
    label: 'Address',
    placeholder: 'Enter Address',
    regexp: /^[a-zA-Z0-9./@#,\s-]{3,60}$/,
    isRequired: true,
    minLength: 3,
    maxLength: 60,
    errorMsgs: [
      'Address cannot be blank',
      'Please enter minimum 3 characters',
      'Please enter alphanumeric and special characters - / @ # only',
    ],
  },
  pin: {
    label: 'PIN Code',
    placeholder: 'Enter PIN code',
    regexp: /^[0-9]{6}$/,
    isRequired: true,
    minLength: 6,
    maxLength: 6,
    keyBoardType: 'number-pad',
    errorMsgs: ['Pincode cannot be blank', 'Please enter 6 digits', 'Please enter valid pincode'],
  },
  rentAmount: {
    ...amount,
    label: 'Rent Amount',
    errorMsgs: [
      'Rent Amount cannot be blank',
      'Enter valid Rent amount',
      'Enter valid Rent amount',
    ],
  },
  maintenance: {
    ...amount,
    label: 'Maintenance Amount ',
    errorMsgs: [
      'Maintainace Amount cannot be blank',
      'Please enter valid maintainace amount',
      'Please enter valid maintainace amount',
    ],
  },
} satisfies Record<string, InputConfig>;

/** The form as it opens: with a property to change, or empty. */
export function propertyForm(stored?: RentProperty, maintenance = ''): PropertyForm {
  return {
    name: stored?.name ?? '',
    address: stored?.address ?? '',
    pin: stored?.pin ?? '',
    rentAmount: String(stored?.rentAmount ?? ''),
    maintenance: maintenance || undefined,
    dueDt: stored?.dueDt ?? '',
    aggrementEndDt: stored?.aggrementEndDt ?? '',
  };
}

const comparedTexts = ['name', 'address', 'pin', 'dueDt', 'aggrementEndDt'] as const;

/** Whether two forms say the same; an amount may be written in another way. */
export function isSameProperty(form: PropertyForm, other: PropertyForm): boolean {
  return (
    comparedTexts.every(field => form[field] === other[field]) &&
    Number(form.rentAmount) === Number(other.rentAmount) &&
    Number(form.maintenance ?? 0) === Number(other.maintenance ?? 0)
  );
}

/** An agreement runs for three months at least. */
export function earliestEnd(dueDt: string): Day {
  return addMonths(dayIn(dueDt) ?? dayOf(), 3);
}

/** What the customer reads about the first thing that is wrong. What he hasn't changed isn't. */
export function propertyFault(
  form: PropertyForm,
  { isRefused }: PinPlace,
  opened = propertyForm(),
): string | undefined {
  const { maintenance, rentAmount } = form;
  const [due, end] = [dayIn(form.dueDt), dayIn(form.aggrementEndDt)];
  const wrong = wrongTexts(fieldsOver(propertyFields, opened), form);

  if (wrong.name) return 'Please enter valid property name.';
  if (wrong.address) return 'Please fill address.';
  if (isRefused || wrong.pin) return 'Please enter valid pincode.';
  if (wrong.rentAmount) return 'Please fill rent amount.';
  if (maintenance !== undefined && isEdited(form, opened, 'maintenance', 'rentAmount')) {
    if (wrong.maintenance) return 'Please fill maintenance amount.';
    if (Number(maintenance) > Number(rentAmount)) {
      return 'Maintenance amount should be less than rent amount.';
    }
  }
  if (!due) return 'Please select due date';
  if (!end) return 'Please select agreement end date';
  if (end <= due && isEdited(form, opened, 'dueDt', 'aggrementEndDt')) {
    return 'Agreement end date should be greater than due date.';
  }
  return undefined;
}
