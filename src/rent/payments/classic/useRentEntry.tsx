import { useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { useWhenOpened } from '../../../common/useWhenOpened';
import type { AnyRequest } from '../../core/chain';
import type { DropdownItem } from '../../core/dropdownItem';
import { type Ending, tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { landlordItem, partyItem } from '../../core/party';
import { getPropertiesByRole, getPropertiesDdByRole } from '../../core/property';
import { useRentState } from '../../core/store';
import type { Chain } from '../../core/useChain';
import { type InputConfig, ValidationTextInput } from '../../kit/fields';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { entryFor, firstTexts, isWhole, type RentEntry, type WholeEntry } from './rentEntry';

interface EntryForm {
  /** Whom the form pays or asks. */
  side: 'landLords' | 'tenants';
  /** How the pickers and the fields are labelled; the texts of a field also follow its rules. */
  propertyPicker: { label: string; placeholder: string };
  partyPicker: { label: string; placeholder: string };
  amount: InputConfig;
  remarks: InputConfig;
}

/**
 * A property, then whoever is linked to it, then how much: what all classic forms for rent begin with. With
 * another property or another landlord the fields below begin anew.
 */
export function useRentEntry(
  chain: Chain,
  form: EntryForm,
  /** Tells that nobody is linked to the property that was chosen. */
  unlinked: () => Ending,
) {
  const { isTenant, properties, [form.side]: all } = useRentState(state => state);
  const [entry, setEntry] = useState<RentEntry>(() => {
    const shown = getPropertiesByRole(properties, isTenant);
    return entryFor(shown.length === 1 ? shown[0] : undefined, all);
  });
  const { parties, party } = entry;
  const page = useRef<ScrollAreaHandle>(null);

  useWhenOpened(() => {
    if (entry.property && parties.length === 0) chain.start(unlinked());
  });

  function chooseProperty({ id }: DropdownItem) {
    restartSessionExpiry();
    if (id === entry.property?.propertyId && parties.length > 0) return;
    const next = entryFor(
      properties.find(property => property.propertyId === id),
      all,
    );
    setEntry(next);
    if (next.parties.length === 0) chain.start(unlinked());
  }

  function chooseParty({ id }: DropdownItem) {
    restartSessionExpiry();
    if (id === party?.landlordTenantId) return;
    const chosen = parties.find(({ landlordTenantId }) => landlordTenantId === id);
    setEntry({ ...entry, party: chosen, ...firstTexts(entry.property) });
  }

  /** From a press: what a form leads to once nothing is wrong with it. Tells whether the press counted. */
  function start(
    fault: string | undefined,
    road: (whole: WholeEntry) => AnyRequest | Ending,
  ): boolean {
    if (!fault && isWhole(entry)) return chain.start(road(entry));
    return chain.start(tell('Invalid Input', fault ?? '', () => page.current?.showFirstFault()));
  }

  const textField = (name: 'amount' | 'remarks') =>
    party && (
      <ValidationTextInput
        config={form[name]}
        value={entry[name]}
        onChangeText={typed => setEntry(last => ({ ...last, [name]: typed }))}
      />
    );

  return {
    entry,
    /** Belongs to the page. */
    page,
    start,
    fields: {
      property: (
        <PickerDropdown
          items={getPropertiesDdByRole(properties, isTenant)}
          value={entry.property?.propertyId}
          config={form.propertyPicker}
          onItemSelect={chooseProperty}
        />
      ),
      party: parties.length > 0 && (
        <PickerDropdown
          items={parties.map(form.side === 'landLords' ? landlordItem : partyItem)}
          value={party?.landlordTenantId}
          config={form.partyPicker}
          onItemSelect={chooseParty}
        />
      ),
      amount: textField('amount'),
      remarks: textField('remarks'),
    },
  };
}
