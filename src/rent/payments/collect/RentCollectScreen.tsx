import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../common/Text';
import { useWhenOpened } from '../../../common/useWhenOpened';
import { text } from '../../../shell/kit/look';
import { rentEventNames, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { counterpartOf } from '../../core/counterpart';
import { tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { useScreenView } from '../../core/opening';
import { type LandlordTenant, partiesOn, partyItem } from '../../core/party';
import { storedProperty } from '../../core/propertyLists';
import type { RentScreenProps } from '../../core/routes';
import { rentStore } from '../../core/store';
import { Scene } from '../../kit/drawings';
import { labelAmong } from '../../kit/dropdownRules';
import { FormPage } from '../../kit/FormPage';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { CollectionChange } from './CollectionChange';
import { CollectRent } from './CollectRent';
import { PayRent } from './PayRent';

type Params = RentScreenProps<'RentCollect'>['route']['params'];

/** Pays the rent of a property to its landlord, or collects it from its tenant; or changes a planned collection. */
export function RentCollectScreen({ route: { params } }: RentScreenProps<'RentCollect'>) {
  const [isTenant] = useState(() => rentStore.read().isTenant);
  const [linked] = useState(() => linkedParties(params));
  const [party, setParty] = useState(linked.length === 1 ? linked[0] : undefined);
  const { back } = useRentNavigation();
  const isSchedule = 'buttonChange' in params;
  const none = `No linked ${isTenant ? 'landLords' : 'Tenants'} to this property.`;
  useScreenView(isTenant ? rentScreenNames.PAYRENT_PAGE : undefined);

  useWhenOpened(() => {
    if (linked.length > 0) return;
    const { PAYRENT_NO_LINKED_LRDS, COLLECTRENT_NO_LINKED_TNTS } = rentEventNames;
    if (!isSchedule)
      gaRentTrackEvent(isTenant ? PAYRENT_NO_LINKED_LRDS : COLLECTRENT_NO_LINKED_TNTS);
    tell('Info', none).show();
  });

  const options = linked.map(partyItem);
  const chooser = linked.length > 1 && (
    <RevampDropdown
      options={options}
      value={party && labelAmong(partyItem(party), options)}
      config={{ placeholder: `Please Select Your ${isTenant ? 'Landlord' : 'Tenant'}` }}
      onItemSelect={({ id }) => {
        restartSessionExpiry();
        setParty(linked.find(one => one.landlordTenantId === id));
      }}
    />
  );

  if (!party) {
    return (
      <FormPage
        title={isTenant ? 'Pay Rent' : 'Collect Rent'}
        isTenant={isTenant}
        onBackPress={back}
      >
        {chooser || (
          <View style={styles.empty}>
            <Scene name="home" />
            <Text style={text.body}>{none}</Text>
          </View>
        )}
      </FormPage>
    );
  }
  if ('buttonChange' in params) {
    return <CollectionChange schedule={params.properties} tenant={party} />;
  }
  const { collectionDate, screen } = params;
  const property = storedProperty(params.properties);
  const rent = { property, party, chooser, collectionDate, isNew: screen === 'AddTenantRevamp' };
  return isTenant ? <PayRent rent={rent} /> : <CollectRent rent={rent} />;
}

/** Those of the property, of whom the customer chooses one; or the one that a plan is for. */
function linkedParties(params: Params): LandlordTenant[] {
  const state = rentStore.read();
  const parties = state.isTenant ? state.landLords : state.tenants;
  if (!('buttonChange' in params)) return partiesOn(params.properties.propertyId, parties);
  const planned = counterpartOf(params.properties, state);
  return planned ? [planned] : [];
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', gap: 12, paddingTop: 72 } });
