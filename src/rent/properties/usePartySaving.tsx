import { useRef, useState } from 'react';
import { rentEventNames as events } from '../../shell/rentAnalytics';
import { relisted } from '../core/addOnce';
import { gaRentTrackEvent, reported } from '../core/analytics';
import { RentApi } from '../core/api';
import { type AnyRequest, type Next, next } from '../core/chain';
import { dashboard } from '../core/dashboard';
import { go, tell } from '../core/endings';
import { isHarlune } from '../core/hostApp';
import { useRentNavigation } from '../core/navigation';
import { type LandlordTenant, type PartyEntry, partyEntry } from '../core/party';
import { partiesOf, refreshLandlordTenantLists } from '../core/partyLists';
import { collectionDateOf, type RentProperty } from '../core/property';
import { rentStore } from '../core/store';
import type { Chain } from '../core/useChain';
import { ChangesSavedSheet, DoneSheet } from '../kit/DoneSheet';
import { useCreditScore } from '../kit/useCreditScore';
import { usePassword } from '../kit/usePassword';
import {
  isSamePerson,
  landlordAccount,
  type NewAccount,
  type Person,
  tenantAccount,
} from './partyRules';
import type { PartySide } from './partySides';
import { landlordPasswordEvents, sendParty, storedLike } from './sendParty';

/**
 * Saves what the form holds: the UPI address is looked up, the business host asks for a password when a
 * landlord is saved, and at the end the customer goes on to the rent of the property.
 */
export function usePartySaving(
  chain: Chain,
  {
    form,
    party,
    property,
    onAdded,
  }: {
    form: PartySide;
    /** The stored one that the form changes. */
    party?: LandlordTenant;
    property: RentProperty;
    onAdded: (landlordTenantId: string) => void;
  },
) {
  const { open, back } = useRentNavigation();
  const [isChanged, setChanged] = useState(false);
  const [isScoreRequested, setScoreRequested] = useState(false);
  /** Who was added to ask for his credit score. After that, the customer goes on to his rent. */
  const newTenant = useRef<string>(undefined);
  const password = usePassword(chain, { events: landlordPasswordEvents });
  const score = useCreditScore({
    awaiting() {
      const text = "Your request successfully submitted. Waiting for tenant's confirmation.";
      return tell('Awaiting Confirmation', text, undefined, 'Ok');
    },
    requested: () => go(() => setScoreRequested(true)),
  });
  const isLandlord = form.type === 'LRD';
  const mode = party ? form.change : form.add;
  const storedParty = () =>
    partiesOf(form.type).find(one => one.landlordTenantId === party?.landlordTenantId);

  function saving(person: Person, account: NewAccount, wantsScore: boolean): AnyRequest {
    const entry = partyEntry(
      { ...person, propertyId: property.propertyId },
      isLandlord ? (party?.account ?? landlordAccount(account)) : tenantAccount,
    );
    /** What the bank says about the UPI address keeps nobody from saving. */
    function proceed(): Next {
      // The bank may have taken an earlier change whose answer got lost.
      const stored = dashboard.now().is === 'here' ? storedParty() : undefined;
      // What was changed is saved first: the bank asks the tenant where its record says.
      if (stored && isSamePerson(person, stored)) {
        return wantsScore ? scoreOf(stored) : go(() => collect());
      }
      if (isLandlord && !isHarlune()) return password.ask(otp => storing(entry, false, otp));
      return storing(entry, wantsScore);
    }
    return next({
      send: () => reported(RentApi.validateVpa(person.vpa), mode.events.vpaAnswered),
      done: proceed,
      refused() {
        if (isLandlord) gaRentTrackEvent(mode.events.vpaFailed);
        return proceed();
      },
      unanswered() {
        gaRentTrackEvent(mode.events.vpaFailed);
        const text = 'Unable to validate vpa at this moment. Please try after some time';
        return tell('Failure', text, undefined, isLandlord ? 'OK' : 'Ok');
      },
    });
  }

  function storing(entry: PartyEntry, wantsScore: boolean, otp = ''): AnyRequest {
    function failure({ text, leaves, button }: typeof mode.declined) {
      gaRentTrackEvent(mode.events.failed);
      return tell('Failure', text, leaves ? back : undefined, button);
    }
    const withoutList = () => failure(mode.withoutList);
    return next({
      send: () => sendParty(form.type, entry, { party, otp }),
      done({ landlordTenant, landlordTenantId: newId }) {
        if (!landlordTenant && party) return withoutList();
        gaRentTrackEvent(mode.events.saved);
        const keep = (all: LandlordTenant[]) => refreshLandlordTenantLists(all, form.type);
        return relisted(landlordTenant, keep, () => {
          // Whether he has agreed, and to what score, is what the bank says of him now.
          if (party && wantsScore) return scoreOf(storedParty() ?? party);
          if (party) return go(() => setChanged(true));
          return afterAdding(wantsScore, newId || storedLike(form.type, entry)?.landlordTenantId);
        });
      },
      codes: { 100: () => failure(mode.declined), 200: withoutList },
      refused: ({ text }) => failure({ text }),
      unanswered() {
        const { unanswered } = mode;
        if (!unanswered) return withoutList();
        gaRentTrackEvent(mode.events.failed);
        return go(() => open('Error', { text: unanswered, mayBeDone: true }));
      },
    });
  }

  /** From here on the form changes him: back on it, the customer adds nobody twice. */
  function afterAdding(wantsScore: boolean, newId = ''): Next {
    onAdded(newId);
    const added = rentStore.read().tenants.find(one => one.landlordTenantId === newId);
    if (!wantsScore || !added) return go(() => collect(newId));
    newTenant.current = newId;
    return scoreOf(added);
  }

  function scoreOf(tenant: LandlordTenant) {
    gaRentTrackEvent(events.CHECK_CIBIL_SCORE);
    return score.scoreOf(tenant);
  }

  function collect(landlordTenantId?: string) {
    newTenant.current = undefined;
    open('RentCollect', {
      screen: 'AddTenantRevamp',
      properties: property,
      collectionDate: collectionDateOf(property),
      landlordTenantId,
    });
  }

  const sheets = (
    <>
      {password.sheet}
      {score.sheet}
      <DoneSheet
        visible={isScoreRequested}
        title="Request Sent Successfully!"
        text="Your request successfully submitted.Waiting for Tenant’s confirmation."
        onOkay={() => {
          setScoreRequested(false);
          if (newTenant.current) collect(newTenant.current);
        }}
      />
      <ChangesSavedSheet
        what={isLandlord ? 'landlord' : 'tenant'}
        visible={isChanged}
        onOkay={() => {
          setChanged(false);
          collect();
        }}
      />
    </>
  );
  return { saving, sheets };
}
