import { useEffect, useRef, useState } from 'react';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { LinkButton } from '../../../shell/kit/Button';
import { Card } from '../../../shell/kit/Card';
import { rentEventNames } from '../../../shell/rentAnalytics';
import { relisted } from '../../core/addOnce';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { type Next, next } from '../../core/chain';
import { go, invalid, tell } from '../../core/endings';
import { isHarlune } from '../../core/hostApp';
import { useRentNavigation } from '../../core/navigation';
import { type LandlordTenant, partyEntry } from '../../core/party';
import { refreshLandlordTenantLists } from '../../core/partyLists';
import { getPropertiesDdByRole } from '../../core/property';
import type { RentScreenProps } from '../../core/routes';
import { rentSession } from '../../core/session';
import { rentStore } from '../../core/store';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { UpperTextInput, ValidationTextInput } from '../../kit/fields';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicOtpSheet } from '../../kit/otpSheets';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { usePassword } from '../../kit/usePassword';
import { personIn } from '../../properties/partyRules';
import { landlordPasswordEvents, sendParty } from '../../properties/sendParty';
import { landlordForm, type PartyForm, partyFault, tenantForm } from './partyForms';

export function NewLandlordScreen() {
  return <PartyPage form={landlordForm} />;
}

export function StoredLandlordScreen({ route }: RentScreenProps<'UpdateOwner'>) {
  return <PartyPage form={landlordForm} party={route.params.ulandlord} />;
}

export function NewTenantScreen() {
  return <PartyPage form={tenantForm} />;
}

export function StoredTenantScreen({ route }: RentScreenProps<'UpdateTenant'>) {
  return <PartyPage form={tenantForm} party={route.params.utenant} />;
}

/** Adds a landlord or a tenant to one of the properties, or changes a stored one. */
function PartyPage({ form, party }: { form: PartyForm; party?: LandlordTenant }) {
  const { side } = form;
  const mode = party ? form.change : form.add;
  const isLandlord = side === 'LRD';
  const [properties] = useState(() => {
    const { properties: all, isTenant } = rentStore.read();
    return getPropertiesDdByRole(all, isTenant);
  });
  const opened = () => ({
    ...personIn(party),
    propertyId: firstChoice(properties, party?.propertyId)?.name ?? '',
  });
  const { form: person, fields, edit, field } = useFields(form.fields, opened);
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open, back } = useRentNavigation();
  const password = usePassword(chain, {
    Sheet: ClassicOtpSheet,
    ...(party
      ? { payeeType: 'TPA', refusal: 'Please try after sometime.' }
      : { events: landlordPasswordEvents }),
  });

  // Nobody gets the account that was entered for somebody else before.
  useEffect(() => {
    if (!party) rentSession.accountDetailsData = {};
  }, [party]);

  /** A stored one keeps his account. That of a new landlord comes from the form for accounts. */
  const account = () => party?.account ?? rentSession.accountDetailsData;

  function save() {
    const counts = chain.start({
      check: () => invalid(partyFault({ ...form, fields }, person, account()), page),
      send: () => RentApi.validateVpa(person.vpa),
      done: () => (isLandlord && !isHarlune() ? password.ask(storing) : storing()),
      refused: ({ text, bodyText }) =>
        tell('Failure', bodyText || text || 'Please try again after sometime'),
      unanswered: () =>
        tell('Failure', 'Unable to validate vpa at this moment. Please try after some time'),
    });
    if (counts && mode.events.pressed) gaRentTrackEvent(mode.events.pressed);
  }

  function storing(otp = '') {
    const entry = partyEntry(person, account());

    function failure({ text, leaves }: { text: string; leaves?: boolean }) {
      gaRentTrackEvent(mode.events.failed);
      return tell('Failure', text, leaves ? back : undefined);
    }

    function done(): Next {
      gaRentTrackEvent(mode.events.saved);
      return mode.confirmation ? tell('Success', mode.confirmation, back) : go(back);
    }

    return next({
      send: () => sendParty(side, entry, { party, otp, elsewhere: 'OTHER' }),
      done({ landlordTenant }) {
        if (!landlordTenant && mode.withoutList) return failure(mode.withoutList);
        return relisted(landlordTenant, all => refreshLandlordTenantLists(all, side), done);
      },
      codes: { 200: () => failure(mode.unanswered) },
      refused: ({ text, bodyText }) =>
        failure({ text: bodyText || text, leaves: party !== undefined }),
      unanswered: () => failure(mode.unanswered),
    });
  }

  function addAccount() {
    gaRentTrackEvent(rentEventNames.ADD_LANDLORD_ADD_ACCOUNT_DETAILS_BUTTON);
    const captured = rentSession.accountDetailsData;
    open('ManageAccount', {
      from: 'FormOwner',
      ...(captured.accBank && { account: captured }),
    });
  }

  return (
    <ClassicPage
      ref={page}
      title={mode.title}
      view={mode.view}
      footer={<GradientButton title={party ? 'UPDATE' : 'SAVE'} onPress={save} />}
    >
      <Card>
        <ValidationTextInput {...field('name')} />
        <ValidationTextInput {...field('mobileNo')} />
        <ValidationTextInput {...field('emailId')} />
        <UpperTextInput {...field('pan')} />
        <ValidationTextInput {...field('vpa')} />
        <PickerDropdown
          items={properties}
          value={person.propertyId}
          config={{ label: 'Property Name', placeholder: 'Please select Property Name' }}
          onItemSelect={({ name }) => edit('propertyId')(name)}
        />
        {isLandlord && !party && <LinkButton title="Add Account Details" onPress={addAccount} />}
      </Card>
      {password.sheet}
    </ClassicPage>
  );
}
