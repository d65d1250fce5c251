import { useState } from 'react';
import { useLock } from '../../common/useLock';
import { triggerAPIGTMEvent } from '../core/analytics';
import { NON_KYC_USER_MSG } from '../core/failureTexts';
import { isNonResident } from '../core/hostParams';
import type { ClientCodeRecord } from '../core/records';
import { answerOf, useWhileShown } from '../core/services/answer';
import { cvlCheck } from '../core/services/kyc';
import { isBusinessHost, isRetailCustomer } from '../core/session';
import { selectClientCode } from '../core/store/actions';
import { store } from '../core/store/store';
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
import { askRiskProfile, keepRiskProfile, type ProfileAnswer } from './riskProfileCheck';
import { CREATE_PROFILE, NOT_REGISTERED } from './texts';

/** Accounts of which the customer chooses one to register with. */
interface AccountChoice {
  accounts: RegistrationAccount[];
  choose: (account: RegistrationAccount) => void;
}

const pause = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));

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
  onProfileAnswer?: (answer: ProfileAnswer) => void;
}) {
  const whileShown = useWhileShown();
  const { run } = useLock();
  const [isBusy, setIsBusy] = useState(false);
  const [alert, setAlert] = useState('');
  const [profileNotice, setProfileNotice] = useState('');
  const [accountChoice, setAccountChoice] = useState<AccountChoice>();
  const [isNewCustomer, setIsNewCustomer] = useState(true);
  const [admitted, setAdmitted] = useState<ClientCodeRecord>();

  async function refuse({ text, event }: Partial<Refusal>, delay = 0) {
    if (event) triggerAPIGTMEvent(event);
    setIsBusy(false);
    if (delay) await whileShown(pause(delay));
    setAlert(text ?? '');
  }

  async function askForProfile(text: string, delay = 0) {
    setIsBusy(false);
    if (delay) await whileShown(pause(delay));
    setProfileNotice(text);
    onProfileAsked?.();
  }

  /** Goes on with one of the customer's client codes. */
  async function admit(client: ClientCodeRecord) {
    const registration = registrationOf(client, isBusinessHost());
    if (registration === 'unregistered') return register(client);
    if (registration !== 'registered') return refuse(registration);
    setAdmitted(client);
    store.dispatch(selectClientCode(client));
    return checkRiskProfile(client);
  }

  /** Registers a client code, or makes one for a customer who has none. */
  async function register(client?: ClientCodeRecord) {
    const host = store.getState().user.zelmarquinParams;
    const pan = manner.pan(client, host);
    setIsBusy(true);
    const [kyc] = await whileShown(answerOf(cvlCheck, { panNo: pan }));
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
    setIsBusy(false);
    setAccountChoice({ accounts, choose: account => run(() => registerTo(account)) });
  }

  async function registerWith(
    account: RegistrationAccount,
    inputs: { clientCode?: string; pan?: string; kycReply: string },
  ) {
    setAccountChoice(undefined);
    setIsBusy(true);
    const modeOfOperation = manner.registeredMode ?? account.MOP;
    const outcome = await whileShown(registerClientCode({ ...inputs, account, modeOfOperation }));
    if (!('client' in outcome)) {
      return refuse({ text: outcome.refusal || manner.registrationFailed }, manner.refusalDelay);
    }
    setIsNewCustomer(true);
    store.dispatch(selectClientCode(outcome.client));
    askForProfile(CREATE_PROFILE);
    openRiskProfile();
  }

  async function checkRiskProfile(client: ClientCodeRecord) {
    setIsNewCustomer(false);
    setIsBusy(true);
    const answer = await whileShown(askRiskProfile(client));
    onProfileAnswer?.(answer);
    if (answer.error !== undefined) return refuse({ text: answer.error });
    const { state, profile } = answer;
    if (profile && state === 'valid') {
      keepRiskProfile(client, profile);
      return enterProgram(navigation);
    }
    const notices = manner.profileNotices[isRetailCustomer() ? 'retail' : 'wealth'];
    const { text, delay } = notices[state === 'expired' ? 'expired' : 'missing'];
    return askForProfile(text, delay);
  }

  return {
    isBusy,
    setIsBusy,
    /** The client code that needed no registration. */
    admitted,
    refuse,
    admit,
    register,
    whileShown,
    dialogs: {
      alert,
      isLeftAligned: manner.leftAligned.includes(alert),
      closeAlert: () => setAlert(''),
      profileNotice,
      closeProfileNotice: () => setProfileNotice(''),
      openRiskProfile,
      isNewCustomer,
      accountChoice,
    },
  };
}

export type Admission = ReturnType<typeof useAdmission>;
