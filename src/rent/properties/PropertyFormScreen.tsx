import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayOf } from '../../common/kolkata';
import { useScreenBackKey } from '../../common/navigation';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { mayBeSaved } from '../core/addOnce';
import { dashboard } from '../core/dashboard';
import { go, invalid, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import type { RentProperty } from '../core/property';
import { changedProperty, maintenanceOf, newProperty } from '../core/propertyEntry';
import { storedProperty } from '../core/propertyLists';
import { propertyAddition, propertyChange } from '../core/propertySaving';
import type { RentScreenProps } from '../core/routes';
import { trackSideEvent } from '../core/sideEvents';
import { rentStore } from '../core/store';
import { rentKitColors } from '../core/theme';
import { useChain } from '../core/useChain';
import { PickedDateField } from '../kit/DateField';
import { ChangesSavedSheet } from '../kit/DoneSheet';
import { FieldRow } from '../kit/FieldRow';
import { FormPage } from '../kit/FormPage';
import { RevampAmountInput, RevampPinInput, RevampTextInput } from '../kit/fields';
import { useFields } from '../kit/fields/useFields';
import { TermsTick } from '../kit/TermsTick';
import { ToggleSwitchField } from '../kit/ToggleSwitchField';
import { type PinPlace, usePinPlace } from '../kit/usePinPlace';
import {
  earliestEnd,
  isSameProperty,
  propertyFault,
  propertyFields,
  propertyForm,
} from './propertyRules';

const dateLook = {
  weekdays: ['Sun', 'Mon', 'Tue', 'Wed', 'Thur', 'Fri', 'Sat'],
  buttons: ['Apply'] as [string],
};

/** Adds a property that the customer rents or owns, or changes one. Its landlord or tenant follows. */
export function PropertyFormScreen({ route }: RentScreenProps<'AddProperty'>) {
  const { rProperties: stored, propertyCharge, landlordTenant } = route.params ?? {};
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const { opened, form, setForm, edit, field } = useFields(propertyFields, () =>
    propertyForm(stored, propertyCharge),
  );
  const [hasAccepted, setAccepted] = useState(stored !== undefined);
  const [changed, setChanged] = useState<RentProperty>();
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open, replace, back } = useRentNavigation();
  const { placed, lookUp } = usePinPlace(chain, stored, 'Invalid Input');
  useScreenView(rentScreenNames.OWNER_MANAGE_PROPERTY_PAGE);
  useScreenBackKey(() => open('NewDashboard'));

  function saveProperty() {
    if (!isTenant && !hasAccepted) {
      chain.start(tell('Failure', 'Please accept terms and conditions to proceed '));
    } else if (chain.start(placed(form.pin, saving))) {
      trackSideEvent(
        stored
          ? 'RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_BUTTON'
          : 'RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_BUTTON',
      );
    }
  }

  function saving(place: PinPlace) {
    const fault = invalid(propertyFault(form, place, opened), page);
    if (fault) return fault;
    return stored ? (nothingNew(stored) ?? changing(stored, place)) : adding(place);
  }

  function adding(place: PinPlace) {
    return propertyAddition({
      entry: newProperty(form, place, isTenant ? 'TNT' : 'LRD'),
      added: property => go(() => (property ? enterParty(property) : open('userDashboard'))),
      unanswered: () => lost('Failed to save property.'),
    });
  }

  function changing(property: RentProperty, place: PinPlace) {
    return propertyChange({
      entry: changedProperty(form, place, property),
      changed: () => go(() => setChanged(storedProperty(property))),
      unanswered: () => lost('Failed to update property details.'),
    });
  }

  function lost(what: string) {
    return go(() => open('Error', { text: `${what} ${mayBeSaved}`, mayBeDone: true }));
  }

  /** Compared with what the bank has now: it may have taken an earlier change whose answer got lost. */
  function nothingNew(property: RentProperty) {
    const now = storedProperty(property);
    const isSame = isSameProperty(form, propertyForm(now, maintenanceOf(now)));
    return isSame && dashboard.now().is === 'here' ? go(() => enterParty(now)) : undefined;
  }

  /** Nothing leads back to a saved form, so that no property is added twice. */
  function enterParty(property: RentProperty) {
    setChanged(undefined);
    replace('AddTenantRevamp', { screen: 'addProperty', property, landlordTenant });
  }

  const record = stored ? 'Update' : 'Add';
  return (
    <FormPage
      ref={page}
      title="Property Details"
      isTenant={isTenant}
      banner={isTenant ? 'rented' : 'owned'}
      onBackPress={back}
      footer={
        <Button
          icon="chevronRight"
          title={`${record} ${isTenant ? 'Rental' : 'Property'} Details`}
          onPress={saveProperty}
        />
      }
    >
      <Card>
        <RevampTextInput {...field('name')} />
        <RevampTextInput {...field('address')} />
        <FieldRow>
          <RevampPinInput {...field('pin')} onEnteringPin={lookUp} />
          <RevampAmountInput {...field('rentAmount')} />
        </FieldRow>
      </Card>

      <Card style={styles.panel}>
        <View style={styles.switch}>
          <Text style={[rentKitColors.label, styles.heading]}>Add Maintenance Charges</Text>
          <ToggleSwitchField
            label="Add Maintenance Charges"
            isOnToggleSwitch={form.maintenance !== undefined}
            onToggle={isOn =>
              setForm({ ...form, maintenance: isOn ? (propertyCharge ?? '') : undefined })
            }
          />
        </View>
        {form.maintenance !== undefined && (
          <View style={styles.maintenance}>
            <RevampAmountInput {...field('maintenance')} />
          </View>
        )}
      </Card>

      <Card>
        <FieldRow>
          <PickedDateField
            {...dateLook}
            label="Due date"
            title="Due Date"
            placeholder="Select Due Date"
            value={form.dueDt}
            offered={{ earliest: dayOf() }}
            onChange={edit('dueDt')}
          />
          <PickedDateField
            {...dateLook}
            label="Agreement End Date"
            placeholder="Select End Date"
            value={form.aggrementEndDt}
            offered={{ earliest: earliestEnd(form.dueDt) }}
            disabled={!form.dueDt}
            onChange={edit('aggrementEndDt')}
          />
        </FieldRow>
      </Card>

      {!isTenant && (
        <Card>
          <TermsTick
            hasAccepted={hasAccepted}
            onPress={() => setAccepted(!hasAccepted)}
            opened={rentEventNames.OWNED_PROPERTIES_TERMS_AND_CONDITIONS}
          />
        </Card>
      )}

      <ChangesSavedSheet
        what="property"
        visible={changed !== undefined}
        onOkay={() => changed && enterParty(changed)}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { flex: 1 },
  panel: { gap: 4, paddingVertical: 8 },
  maintenance: { paddingBottom: 8 },
  switch: { flexDirection: 'row', alignItems: 'center' },
});
