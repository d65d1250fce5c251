import { useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { Button } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { mayBeSaved } from '../../core/addOnce';
import { ask, go, invalid, tell } from '../../core/endings';
import { useRentNavigation } from '../../core/navigation';
import type { RentProperty } from '../../core/property';
import { hasOwnDueDate, hasOwnFrequency } from '../../core/propertyEntry';
import { propertyAddition, propertyChange } from '../../core/propertySaving';
import { propertyRemoval } from '../../core/removal';
import type { RentScreenProps } from '../../core/routes';
import { trackSideEvent } from '../../core/sideEvents';
import { rentStore } from '../../core/store';
import { useChain } from '../../core/useChain';
import { DateMonthPickerTwoFld } from '../../kit/DateField';
import { FieldRow } from '../../kit/FieldRow';
import { AdditionalChargesInput, PinCodeInput, ValidationTextInput } from '../../kit/fields';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { type PinPlace, usePinPlace } from '../../kit/usePinPlace';
import { frequencies } from '../../payments/classic/series';
import {
  addedProperty,
  type ChargeInput,
  classicPropertyFault,
  classicPropertyFields,
  daysAhead,
  newPropertyMode,
  propertyInput,
  propertyTypes,
  storedPropertyMode,
  updatedProperty,
} from './propertyForm';

const frequencyField = { label: 'Frequency', placeholder: 'Please select Frequency' };

/** Adds a property that the customer rents or owns. */
export function NewPropertyScreen() {
  return <PropertyForm />;
}

/** Changes or deletes one. */
export function StoredPropertyScreen({ route }: RentScreenProps<'UpdateProperty'>) {
  return <PropertyForm stored={route.params.rProperties} />;
}

function PropertyForm({ stored }: { stored?: RentProperty }) {
  const mode = stored ? storedPropertyMode : newPropertyMode;
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const { opened, form, setForm, edit, field } = useFields(classicPropertyFields, () =>
    propertyInput(stored),
  );
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { back } = useRentNavigation();
  const { placed, lookUp } = usePinPlace(chain, stored);

  function editCharge(edited: ChargeInput, changes: Partial<ChargeInput>) {
    const charges = form.charges.map(one => (one === edited ? { ...one, ...changes } : one));
    setForm({ ...form, charges });
  }

  function save() {
    if (chain.start(placed(form.pin, saving))) trackSideEvent(mode.pressed);
  }

  function saving(place: PinPlace) {
    const fault = invalid(classicPropertyFault(form, place, mode, opened), page);
    return fault ?? (stored ? changing(stored, place) : adding(place));
  }

  function adding(place: PinPlace) {
    return propertyAddition({
      entry: addedProperty(form, place, isTenant),
      added: () => go(back),
      unanswered() {
        return tell('Error', `Failed to save property. ${mayBeSaved}`, back);
      },
    });
  }

  function changing(property: RentProperty, place: PinPlace) {
    return propertyChange({
      entry: updatedProperty(form, place, property, isTenant),
      changed: () => tell('Success', 'Property Details updated successfully', back),
      unanswered() {
        return tell('Failure', `Failed to update property Details. ${mayBeSaved}`, back);
      },
    });
  }

  function deleteConfirmation({ propertyId }: RentProperty) {
    const remove = () =>
      chain.start(propertyRemoval(propertyId, { removed: () => go(back), leave: back }));
    const text = "Do you want to delete this Property. Once deleted you can't retrive.";
    const question = ask('Delete Property?', text, [
      { text: 'Ok', onPress: remove },
      { text: 'Cancel' },
    ]);
    if (chain.start(question)) trackSideEvent('RENTED_PROPERTIES_MANAGE_DELETE_PROPERTY_BUTTON');
  }

  return (
    <ClassicPage
      ref={page}
      title={mode.title}
      view={isTenant ? mode.view.tenant : mode.view.owner}
      footer={
        stored ? (
          <>
            <Button look="plain" title="DELETE" onPress={() => deleteConfirmation(stored)} />
            <GradientButton title="UPDATE" onPress={save} />
          </>
        ) : (
          <GradientButton title="SAVE" onPress={save} />
        )
      }
    >
      <Card title="Property Details">
        <ValidationTextInput {...field('name')} />
        <PickerDropdown
          items={propertyTypes}
          value={form.type}
          config={{ label: 'Type of Property', placeholder: 'Please select type of property' }}
          onItemSelect={({ name }) => edit('type')(name)}
        />
        <ValidationTextInput {...field('address')} />
        <PinCodeInput {...field('pin')} onEnteringPin={lookUp} />
      </Card>

      <Card>
        <FieldRow needs={[145, 145]}>
          <DateMonthPickerTwoFld
            config={{ label: 'Agreement Start Date' }}
            value={form.aggrementStartDt}
            {...daysAhead(5)}
            onDateChange={edit('aggrementStartDt')}
          />
          <DateMonthPickerTwoFld
            config={{ label: 'Agreement End Date' }}
            value={form.aggrementEndDt}
            {...daysAhead(10)}
            onDateChange={edit('aggrementEndDt')}
          />
        </FieldRow>
        <ValidationTextInput {...field('rentAmount')} />
        <FieldRow needs={[145, 145]}>
          <DateMonthPickerTwoFld
            config={{ label: 'Due Date' }}
            value={form.dueDt}
            {...daysAhead(mode.dueYears)}
            onDateChange={edit('dueDt')}
          />
          <PickerDropdown
            items={frequencies}
            value={form.payFrequency}
            config={frequencyField}
            onItemSelect={({ name }) => edit('payFrequency')(name)}
          />
        </FieldRow>
      </Card>

      {form.charges.map(charge => (
        <Card key={charge.stored.propertyChargeId || charge.stored.name}>
          <AdditionalChargesInput
            name={charge.stored.name}
            value={charge.amount}
            onChangeText={amount => editCharge(charge, { amount })}
          />
          {hasOwnDueDate(charge.stored) && (
            <DateMonthPickerTwoFld
              config={{ label: 'Due Date' }}
              value={charge.dueDt}
              onDateChange={dueDt => editCharge(charge, { dueDt })}
            />
          )}
          {hasOwnFrequency(charge.stored) && (
            <PickerDropdown
              items={frequencies}
              value={charge.payFrequency}
              config={frequencyField}
              onItemSelect={({ name }) => editCharge(charge, { payFrequency: name })}
            />
          )}
        </Card>
      ))}
    </ClassicPage>
  );
}
