import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { Text } from '../../../common/Text';
import type { AnalyticsEvent } from '../../../shell/analyticsEvent';
import { IconButton, LinkButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { colors, text } from '../../../shell/kit/look';
import { rentEventNames as events } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import type { DropdownItem } from '../../core/dropdownItem';
import { ask, tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { useRentNavigation } from '../../core/navigation';
import { type LandlordTenant, landlordItem, partyItem } from '../../core/party';
import { loadPartyList } from '../../core/partyLists';
import { getProperty, type RentSide } from '../../core/property';
import { payeeRemoval, tenantRemoval } from '../../core/removal';
import { useRentState } from '../../core/store';
import { useChain } from '../../core/useChain';
import { labelAmong } from '../../kit/dropdownRules';
import { useKnownPress } from '../../kit/known';
import { ClassicOtpSheet } from '../../kit/otpSheets';
import { useCreditScore } from '../../kit/useCreditScore';
import { usePassword } from '../../kit/usePassword';
import { ClassicCibilShowCase } from './ClassicCibilShowCase';
import { ManageList } from './ManageList';

/** An owner's tenants. */
export function ManageTenent() {
  const { open } = useRentNavigation();
  const chain = useChain();
  const score = useCreditScore({
    awaiting() {
      const text = "Your request successfully submitted. waiting for Tenant's confirmation.";
      return tell('Awaiting Confirmation', text, undefined, 'Ok');
    },
    requested() {
      const text = "Your request successfully submitted. waiting for tenant's confirmation.";
      return tell('Success', text, undefined, 'Ok');
    },
    Sheet: ClassicCibilShowCase,
  });

  return (
    <>
      <PartyList
        side="TNT"
        itemOf={partyItem}
        edit={tenant => open('UpdateTenant', { utenant: tenant })}
        remove={tenant => chain.start(tenantRemoval(tenant))}
      >
        {tenant => (
          <LinkButton
            title={scoreLinks[tenant.cbilAproveStatus] ?? 'Check CIBIL Score'}
            onPress={() => {
              gaRentTrackEvent(events.CHECK_CIBIL_SCORE);
              chain.start(score.scoreOf(tenant));
            }}
          />
        )}
      </PartyList>
      {score.sheet}
    </>
  );
}

const scoreLinks: Record<string, string> = { P: 'Awaiting Response', S: 'View CIBIL Score' };

/** The landlords whom a tenant pays. They go with a password where the host asks for one. */
export function ManageOwner() {
  const { open } = useRentNavigation();
  const chain = useChain();
  const password = usePassword(chain, {
    Sheet: ClassicOtpSheet,
    refusal: 'Please try after sometime.',
  });
  const steps = { askPassword: password.ask, removed: () => undefined };

  return (
    <>
      <PartyList
        side="LRD"
        itemOf={landlordItem}
        edit={landlord => open('UpdateOwner', { ulandlord: landlord })}
        remove={landlord => chain.start(payeeRemoval(landlord, steps))}
      />
      {password.sheet}
    </>
  );
}

interface Texts {
  listName: 'OWNER_MANAGE_TENANTS' | 'TENANT_MANAGE_LANDLORDS';
  none: string;
  placeholder: string;
  /** More than these, and the list can be searched. */
  searchedFrom: number;
  /** Asked before one goes. */
  question: string;
  edited: AnalyticsEvent;
  deleted: AnalyticsEvent;
}

const texts: Record<RentSide, Texts> = {
  TNT: {
    listName: 'OWNER_MANAGE_TENANTS',
    none: 'No Tenants Found....',
    placeholder: 'Search by tenant name',
    searchedFrom: 4,
    question: 'Delete Tenant?',
    edited: events.EDIT_TENANT,
    deleted: events.DELETE_TENANT,
  },
  LRD: {
    listName: 'TENANT_MANAGE_LANDLORDS',
    none: 'No Landlords Found....',
    placeholder: 'Search by landlord name',
    searchedFrom: 400,
    question: 'Delete Owner?',
    edited: events.EDIT_LANDLORD,
    deleted: events.DELETE_LANDLORD,
  },
};

interface PartyListProps {
  side: RentSide;
  /** How a row names him, and tells him from others of that name. */
  itemOf: (party: LandlordTenant) => DropdownItem;
  edit: (party: LandlordTenant) => void;
  /** Once the customer has confirmed it. */
  remove: (party: LandlordTenant) => void;
  /** What else can be done with him. */
  children?: (party: LandlordTenant) => ReactNode;
}

/** Landlords or tenants, each with the property that links him to the customer. */
function PartyList({ side, itemOf, edit, remove, children }: PartyListProps) {
  const { listName, none, placeholder, searchedFrom, question, edited, deleted } = texts[side];
  const { landLords, tenants, properties } = useRentState(state => state);
  const chain = useChain();
  const stored = side === 'LRD' ? landLords : tenants;
  const parties = stored.filter(({ type }) => type === side);
  const items = parties.map(itemOf);
  const nameOf = (party: LandlordTenant) => labelAmong(itemOf(party), items);
  const rows = parties.flatMap(party =>
    getProperty(party.propertyId, properties)
      .slice(0, 1)
      .map(property => ({ party, property })),
  );

  const openForm = useKnownPress(({ landlordTenantId: id }: LandlordTenant) => {
    const party = parties.find(one => one.landlordTenantId === id);
    if (party) edit(party);
  });

  function change(party: LandlordTenant) {
    restartSessionExpiry();
    gaRentTrackEvent(edited);
    openForm(party);
  }

  function askFirst(party: LandlordTenant) {
    const text = `Do you want to delete ${nameOf(party)}? Once deleted you can't retrieve.`;
    const buttons = [{ text: 'Ok', onPress: () => remove(party) }, { text: 'Cancel' }];
    if (chain.start(ask(question, text, buttons))) gaRentTrackEvent(deleted);
  }

  return (
    <ManageList
      name={listName}
      load={() => loadPartyList(side)}
      rows={rows}
      none={parties.length === 0 && { picture: 'person', line: none }}
      search={{
        placeholder,
        isOffered: parties.length > searchedFrom,
        textsOf: ({ party, property }) => [party.name, property.name],
      }}
    >
      {({ party, property }) => (
        <Card key={party.landlordTenantId}>
          <View style={styles.row}>
            <View style={styles.words}>
              <Text style={text.heading}>{property.name}</Text>
              <View style={styles.person}>
                <Icon name="check" size={18} color={colors.good} />
                <Text style={[text.muted, styles.name]}>{nameOf(party)}</Text>
              </View>
            </View>
            <IconButton icon="edit" name={`Edit ${party.name}`} onPress={() => change(party)} />
            <IconButton
              icon="delete"
              name={`Delete ${party.name}`}
              color={colors.bad}
              onPress={() => askFirst(party)}
            />
          </View>
          {children?.(party)}
        </Card>
      )}
    </ManageList>
  );
}

const styles = StyleSheet.create({
  // The pictures of the buttons end where the text below does.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  words: { flex: 1, gap: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
