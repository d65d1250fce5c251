import { useState } from 'react';
import { addMonths, dayOf } from '../../../common/kolkata';
import type { Nominee } from '../../core/records';
import { isValidPan } from '../../core/textTests';
import { FormFields } from '../../kit/FormFields';
import { FormSheet } from '../../kit/FormSheet';
import type { FormField } from '../../kit/formTable';
import { isNomineeComplete, type NewNominee, newNominee, shareFault } from './nominees';

/** Adds a nominee beside the others. */
export function AddNomineeForm({
  isVisible,
  others,
  onSave,
  onClose,
}: {
  isVisible: boolean;
  others: Nominee[];
  onSave: (nominee: NewNominee) => void;
  onClose: () => void;
}) {
  const [nominee, setNominee] = useState(() => newNominee(others));
  return (
    <FormSheet
      isVisible={isVisible}
      title="Add A New Nominee"
      doneLabel="Save"
      isComplete={isNomineeComplete(nominee, others)}
      onDone={() => onSave(nominee)}
      onClose={onClose}
    >
      <FormFields
        fields={nomineeFields(others)}
        values={nominee}
        onChange={change => setNominee(all => ({ ...all, ...change }))}
      />
    </FormSheet>
  );
}

const isMinor = (nominee: NewNominee) => nominee.isMinor === 'Yes';
/** A label for minors, who have a guardian beside them, and one for everybody else. */
const either = (forMinor: string, label: string) => (nominee: NewNominee) =>
  isMinor(nominee) ? forMinor : label;

const words = { kind: 'text', autoCapitalize: 'words' } as const;
const name = { ...words, maxLength: 40 };
const relation = { ...words, maxLength: 15 };
const address = { ...words, maxLength: 100 };

const nomineeFields = (others: Nominee[]): FormField<NewNominee>[] => [
  { ...name, name: 'NomineeName', label: 'Name' },
  {
    kind: 'answers',
    name: 'isMinor',
    label: 'Is the Nominee a Minor ?',
    choices: ['No', 'Yes'].map(answer => ({ value: answer, label: answer })),
  },
  {
    kind: 'day',
    name: 'bornOn',
    label: 'Date of Birth',
    shown: isMinor,
    earliest: addMonths(dayOf(), -1200),
    latest: dayOf(),
  },
  {
    ...name,
    name: 'GuardianName',
    label: 'Guardian Name',
    shown: isMinor,
    editable: !newNominee(others).GuardianName.trim(),
  },
  {
    ...relation,
    name: 'NomineerelationShip',
    label: either('Relationship with Nominee', 'Relationship'),
  },
  {
    ...relation,
    name: 'GuardianRelationship',
    label: "Nominee's Relationship with Guardian",
    shown: isMinor,
  },
  {
    kind: 'text',
    name: 'GuardianPan',
    label: 'Guardian PAN',
    shown: isMinor,
    autoCapitalize: 'characters',
    maxLength: 10,
    fault: pan => (isValidPan(pan) ? undefined : 'Please enter valid PAN no'),
  },
  {
    kind: 'text',
    name: 'NomineeShare',
    label: either('Nominee Share', '% Share'),
    keyboardType: 'numeric',
    fault: share => shareFault(share, others),
  },
  { ...address, name: 'GuardianAddress', label: "Guardian's Address", shown: isMinor },
  { ...address, name: 'NomineeAddress', label: either("Nominee's Address", 'Address') },
];
