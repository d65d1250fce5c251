import { type ComponentProps, useState } from 'react';
import { ChoiceField } from './Field';
import type { Option } from './matchingOptions';
import { SearchablePicker } from './SearchablePicker';

interface PickerFieldProps extends Omit<ComponentProps<typeof ChoiceField>, 'onPress'> {
  /** Stands over the list. */
  title: string;
  options: Option[];
  /** The code of the chosen one, where its name is shown otherwise. */
  selected?: string;
  onSelect: (code: string, name: string, id?: number) => void;
  /** Says whether the list may open now, and tells the customer why not. */
  mayOpen?: () => boolean;
}

/** A field with its list to choose from. It shows the name of what was chosen. */
export function PickerField({
  title,
  options,
  selected,
  onSelect,
  mayOpen,
  ...field
}: PickerFieldProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChoiceField {...field} onPress={() => setOpen(mayOpen?.() ?? true)} />
      <SearchablePicker
        title={title}
        visible={isOpen}
        options={options}
        selectedOption={selected ?? options.find(({ name }) => name === field.value)?.code}
        onSelect={(...choice) => {
          setOpen(false);
          onSelect(...choice);
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}
