import { useRef, useState } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { OpenedView, type ScrollAreaHandle } from '../../common/ScrollArea';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent, reported } from '../core/analytics';
import { RentApi } from '../core/api';
import type { Next, RentRequest } from '../core/chain';
import { type Ending, go, quiet, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import type { RentScreenProps } from '../core/routes';
import { rentStore, useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { FieldRow } from '../kit/FieldRow';
import { FormPage } from '../kit/FormPage';
import { RevampTextInput, RevampUpperTextInput } from '../kit/fields';
import { firstFault } from '../kit/fields/inputConfig';
import { useFields } from '../kit/fields/useFields';
import { OverlayModal } from '../kit/OverlayModal';
import { SwitchBar } from '../kit/SideSwitch';
import { LandlordAccount, StoredAccount } from './LandlordAccount';
import { personFields } from './partyFields';
import { accountFaults, noAccount, type Person, personFaults, personIn } from './partyRules';
import { type Checks, firstStepChecks, landlordSide, tenantSide } from './partySides';
import { usePartySaving } from './usePartySaving';

/** Who rents enters his landlord here, in two steps, and who owns his tenant; or either changes a stored one. */
export function PartyFormScreen({ route }: RentScreenProps<'AddTenantRevamp'>) {
  const { property, screen } = route.params;
  const [form] = useState(() => (rentStore.read().isTenant ? landlordSide : tenantSide));
  const isLandlord = form.type === 'LRD';
  const [partyId, setPartyId] = useState(route.params.landlordTenant || undefined);
  const parties = useRentState(state => (isLandlord ? state.landLords : state.tenants));
  const party = parties.find(one => one.landlordTenantId === partyId);
  const mode = party ? form.change : form.add;

  const configs = { ...personFields, name: form.name };
  const { form: person, fields, edit, field } = useFields(configs, () => personIn(party));
  const [account, setAccount] = useState(noAccount);
  const [isBankStep, setBankStep] = useState(false);
  const [asksToLeave, setAsksToLeave] = useState(false);
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open, back } = useRentNavigation();
  const { saving, sheets } = usePartySaving(chain, { form, party, property, onAdded: setPartyId });
  const [view] = useState(mode.view);
  useScreenView(view);
  useScreenBackKey(() => open('NewDashboard'));

  /** Asks whether the PAN belongs to the name. */
  function panCheck(
    { name, pan }: Person,
    answered: (isOther: boolean) => Next,
    lost: () => Ending,
  ): RentRequest<object> {
    return {
      send: () =>
        reported(RentApi.validatePAN({ name, pan: pan.toUpperCase() }), mode.events.panAnswered),
      done: () => answered(false),
      refused() {
        gaRentTrackEvent(mode.events.panFailed);
        return answered(true);
      },
      unanswered() {
        gaRentTrackEvent(mode.events.panFailed);
        return lost();
      },
    };
  }

  /** While there is no name yet, it is asked when that field is left. */
  function verifyPAN(pan: string) {
    if (pan.length !== 10 || !person.name) return;
    const told = (isOther: boolean) => (isOther ? tell('Failure', form.otherPan) : undefined);
    chain.ask('pan', panCheck({ ...person, pan }, told, quiet));
  }

  /** From a press: tells what is wrong first, or goes on when nothing is. */
  function check(checks: Checks, [title, button]: [string, string], proceed: () => Next) {
    const faults = {
      ...personFaults(person, fields),
      ...(isLandlord && !party && accountFaults(account)),
    };
    function fault(isOther: boolean) {
      const text = firstFault(checks, { ...faults, otherPan: isOther });
      return text ? tell(title, text, () => page.current?.showFirstFault(), button) : undefined;
    }
    const lost = () => tell('Failure', 'Failed to Validate Pan. Please try after some time');
    return chain.start({
      ...panCheck(person, isOther => fault(isOther) ?? proceed(), lost),
      check: () => (person.pan.length === 10 ? undefined : fault(false)),
    });
  }

  function showBankAccount() {
    const checks = isBankStep
      ? firstStepChecks.filter(([fault]) => fault !== 'vpa')
      : firstStepChecks;
    check(checks, ['Failure', 'Ok'], () => {
      gaRentTrackEvent(rentEventNames.ADD_LANDLORD_ADD_ACCOUNT_DETAILS_BUTTON);
      return go(() => setBankStep(true));
    });
  }

  /** What was typed of the account is gone after that, but for the two choices. */
  function showPerson() {
    setBankStep(false);
    setAccount({ ...noAccount, accBank: account.accBank, accType: account.accType });
  }

  function save(wantsScore = false) {
    const proceed = () => saving(person, account, wantsScore);
    const counts = check(form.checks, ['Invalid Input', 'OK'], proceed);
    if (counts) gaRentTrackEvent(mode.events.pressed);
  }

  const isFirstStep = isLandlord && !isBankStep;
  const [question, stay] = mode.question;
  return (
    <FormPage
      ref={page}
      title={form.title}
      isTenant={isLandlord}
      banner={isLandlord ? 'landlord' : 'tenants'}
      onBackPress={() => (screen === 'addProperty' ? setAsksToLeave(true) : back())}
      footer={
        <Button
          icon="chevronRight"
          title={isFirstStep ? 'Next' : mode.button}
          onPress={isFirstStep ? showBankAccount : () => save()}
        />
      }
    >
      {isLandlord && (
        <SwitchBar
          texts={['VPA ID', 'Bank Account']}
          chosen={isBankStep ? 1 : 0}
          onPress={half => (half === 0 ? showPerson() : showBankAccount())}
        />
      )}
      <Card>
        <RevampTextInput {...field('name')} onBlur={() => verifyPAN(person.pan)} />
        <FieldRow needs={[165, 150]}>
          <RevampTextInput {...field('mobileNo')} />
          <RevampUpperTextInput
            {...field('pan')}
            onChangeText={pan => {
              edit('pan')(pan);
              verifyPAN(pan);
            }}
          />
        </FieldRow>
        <RevampTextInput {...field('emailId')} />
        <RevampTextInput {...field('vpa')} />
      </Card>

      {isBankStep && (
        <OpenedView>
          {party ? (
            <StoredAccount account={party.account} />
          ) : (
            <LandlordAccount account={account} onChange={setAccount} chain={chain} />
          )}
        </OpenedView>
      )}
      {!isLandlord && <Button look="plain" title="Check CIBIL Score" onPress={() => save(true)} />}

      {sheets}
      <OverlayModal
        showOverlay={asksToLeave}
        overlayConfig={{
          overlayHeader: 'Property Details',
          overlayInfo: question,
          overlayBtn: 'Save Property Details',
          overlayBtn1: stay,
          iscloseAvailable: true,
        }}
        btnAction={() => {
          setAsksToLeave(false);
          open('userDashboard');
        }}
        close={() => setAsksToLeave(false)}
      />
    </FormPage>
  );
}
