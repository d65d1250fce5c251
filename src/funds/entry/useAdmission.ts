import { useState } from 'react';
import { triggerAPIGTMEvent } from '../core/analytics';
import { profileState } from '../core/clients';
import { NON_KYC_USER_MSG } from '../core/failureTexts';
import { isNonResident } from '../core/hostParams';
import type { ClientCodeRecord, RiskProfileRecord } from '../core/records';
import { fetchClientIdentification } from '../core/services/clients';
import { cvlCheck } from '../core/services/kyc';
import { riskProfile } from '../core/services/riskProfile';
import type { Answer } from '../core/services/service';
import { Globals, isBusinessHost, isRetailCustomer } from '../core/session';
import { selectClientCode } from '../core/store/actions';
import { store } from '../core/store/store';
import { useBank } from '../core/useBank';
import { loadPortfolio } from '../navigation/clientData';
import { enterProgram } from '../navigation/enter';
import type { RootNavigation } from '../navigation/routes';
import {
  eligibleAccounts,
  type Refusal,
  type RegistrationAccount,
  registrationOf,
} from './admission';
import type { Manner } from './manner';
import { registerClientCode } from './registration';
import { CREATE_PROFILE, NOT_REGISTERED } from './texts';

/** Accounts of which the customer chooses one to register with. */
interface AccountChoice {
  accounts: RegistrationAccount[];
  choose: (account: RegistrationAccount) => void;
}

/**
 * The way from a client code into the program: registration after a KYC check where the code needs it,
 * the risk profile, the drawer. What stops it is told in one of the dialogs of `AdmissionDialogs`.
 */
export function useAdmission({
  manner,
  navigation,
  openRiskProfile,
  onProfileAsked,
  onProfileAnswer,
}: {
  manner: Manner;
  navigation: RootNavigation;
  openRiskProfile: () => void;
  onProfileAsked?: () => void;
  onProfileAnswer?: (answer: Answer<RiskProfileRecord | undefined>) => void;
}) {
  const { ask, submit, pause, press, isBusy } = useBank();
  const [alert, setAlert] = useState('');
  const [profileNotice, setProfileNotice] = useState('');
  const [accountChoice, setAccountChoice] = useState<AccountChoice>();
  const [isNewCustomer, setIsNewCustomer] = useState(true);
  const [admitted, setAdmitted] = useState<ClientCodeRecord>();

  async function refuse({ text, event }: Partial<Refusal>, delay = 0) {
    if (event) triggerAPIGTMEvent(event);
    if (delay) await pause(delay);
    setAlert(text ?? '');
  }

  async function askForProfile(text: string, delay = 0) {
    if (delay) await pause(delay);
    setProfileNotice(text);
    onProfileAsked?.();
  }

  function close() {
    setAlert('');
    setProfileNotice('');
    setAccountChoice(undefined);
  }

  /** Goes on with one of the customer's client codes. */
  async function admit(client: ClientCodeRecord) {
    const registration = registrationOf(client, isBusinessHost());
    if (registration === 'unregistered') return registerOnce(client);
    if (registration !== 'registered') return refuse(registration);
    setAdmitted(client);
    store.dispatch(selectClientCode(client));
    const checking = checkRiskProfile();
    loadPortfolio(client);
    return checking;
  }

  /** An earlier try may have registered the code, though its answer got lost or said "in some time": the bank knows. */
  async function registerOnce(client: ClientCodeRecord): Promise<void> {
    if (!Globals.mayHaveRegistered) return register(client);
    const answer = await ask(fetchClientIdentification());
    if (answer.ended !== 'done') return refuse(answer);
    const latest = answer.result.find(one => one.MWIClientCode === client.MWIClientCode) ?? client;
    const isOpen = registrationOf(latest, isBusinessHost()) === 'unregistered';
    return isOpen ? register(latest) : admit(latest);
  }

  /** Registers a client code, or makes one for a customer who has none. */
  async function register(client?: ClientCodeRecord) {
    const host = store.getState().user.zelmarquinParams;
    const pan = manner.pan(client, host);
    const kyc = await ask(cvlCheck(pan));
    if (!kyc.transAllowed) {
      return refuse({ text: kyc.errMsg || NON_KYC_USER_MSG }, manner.refusalDelay);
    }
    const accounts = eligibleAccounts(host, kyc, manner.eligibleMode?.(client));
    const [first, ...others] = accounts;
    if (!first) {
      const event = isNonResident(host) ? 'nri_account_ineligible' : 'account_ineligible';
      return refuse({ text: NOT_REGISTERED, event });
    }
    const kycReply = kyc.cvlXmlResponse ?? '';
    const registerTo = (account: RegistrationAccount) =>
      registerWith(account, { clientCode: client?.MWIClientCode, pan, kycReply });
    if (others.length === 0) return registerTo(first);
    setAccountChoice({ accounts, choose: account => press(() => registerTo(account)) });
  }

  async function registerWith(
    account: RegistrationAccount,
    inputs: { clientCode?: string; pan?: string; kycReply: string },
  ) {
    setAccountChoice(undefined);
    const modeOfOperation = manner.registeredMode ?? account.MOP;
    const answer = await submit(registerClientCode({ ...inputs, account, modeOfOperation }));
    if (answer.ended !== 'done') {
      Globals.mayHaveRegistered = true;
      return refuse({ text: answer.text || manner.registrationFailed }, manner.refusalDelay);
    }
    setIsNewCustomer(true);
    store.dispatch(selectClientCode(answer.result));
    askForProfile(CREATE_PROFILE);
    openRiskProfile();
  }

  async function checkRiskProfile() {
    setIsNewCustomer(false);
    const answer = await ask(riskProfile.load());
    onProfileAnswer?.(answer);
    if (answer.ended !== 'done') return refuse(answer);
    const state = profileState(answer.result);
    if (state === 'valid') return enterProgram(navigation);
    const notices = manner.profileNotices[isRetailCustomer() ? 'retail' : 'wealth'];
    const { text, delay } = notices[state === 'expired' ? 'expired' : 'missing'];
    return askForProfile(text, delay);
  }

  return {
    isBusy,
    ask,
    press,
    /** The client code that needed no registration. */
    admitted,
    refuse,
    admit,
    register,
    dialogs: {
      alert,
      isLeftAligned: manner.leftAligned.includes(alert),
      profileNotice,
      openRiskProfile,
      isNewCustomer,
      accountChoice,
      close,
    },
  };
}

export type Admission = ReturnType<typeof useAdmission>;
