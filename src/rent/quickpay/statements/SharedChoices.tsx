import type { DropdownItem } from '../../core/dropdownItem';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { type StatementChoices, transactionTypes } from './choices';

export interface ChoicesProps {
  choices: StatementChoices;
  onChange: (choices: StatementChoices) => void;
  properties: DropdownItem[];
}

/** What the filter and the download ask alike. */
export function SharedChoices({ choices, onChange, properties }: ChoicesProps) {
  return (
    <>
      <RevampDropdown
        label="Transaction Type"
        options={textOptions(transactionTypes)}
        value={choices.transactionType}
        config={{ placeholder: 'Select Transaction Type' }}
        onItemSelect={({ label }) => onChange({ ...choices, transactionType: label })}
      />
      <RevampDropdown
        label="Property Name (Optional)"
        options={properties}
        value={choices.property?.label}
        config={{ placeholder: 'Enter Property Name' }}
        onItemSelect={property => onChange({ ...choices, property })}
      />
    </>
  );
}

export function textOptions<Label extends string>(labels: readonly Label[]) {
  return labels.map(label => ({ id: label, name: label, label }));
}
