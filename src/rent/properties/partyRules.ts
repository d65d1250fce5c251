import type { BankAccount, LandlordTenant, PartyEntry, PartyFields } from '../core/party';
import { rentSession } from '../core/session';
import { type InputConfig, wrongTexts } from '../kit/fields/inputConfig';
import { payeeFields, personFields } from './partyFields';
import type { Faults } from './partySides';

/** What the form asks about a landlord or tenant himself. */
export type Person = Omit<PartyFields, 'propertyId'>;

/** The account of a new landlord, as it is entered. */
export interface NewAccount {
  accBank: 'OWN' | 'OTHERS';
  accName: string;
  accNo: string;
  accNoAgain: string;
  ifscCode: string;
  /** "SA" or "CA"; empty until one is chosen. */
  accType: string;
}

/** The form as it opens: with a party to change, or empty. */
export function personIn(party?: LandlordTenant): Person {
  const { name = '', mobileNo = '', pan = '', emailId = '', vpa = '' } = party ?? {};
  return { name, mobileNo, pan, emailId, vpa };
}

export const noAccount: NewAccount = {
  accBank: 'OWN',
  accName: '',
  accNo: '',
  accNoAgain: '',
  ifscCode: '',
  accType: '',
};

export function personFaults(
  person: Person,
  fields: Record<keyof Person, InputConfig> = personFields,
): Faults {
  const { user } = rentSession;
  const { mobileNo, emailId, pan } = person;
  return {
    ...wrongTexts(fields, person),
    ownContact: mobileNo === user.mobileNo || emailId.toLowerCase() === user.emailId?.toLowerCase(),
    ownPan: pan === user.pan,
  };
}

export function accountFaults(account: NewAccount): Faults {
  const wrong = wrongTexts(payeeFields, account);
  return {
    ...wrong,
    accNoAgain: wrong.accNoAgain || account.accNoAgain !== account.accNo,
    ifscCode: account.accBank === 'OTHERS' && wrong.ifscCode,
    accType: !account.accType,
  };
}

/** Whether the form still says what is stored of a party. */
export function isSamePerson(person: Person, party: LandlordTenant): boolean {
  const stored = personIn(party);
  return (Object.keys(stored) as (keyof Person)[]).every(field => person[field] === stored[field]);
}

/** Whether the bank has a party just as it is to be added. */
export function isStored(entry: PartyEntry, party: LandlordTenant): boolean {
  const accountOf = ({ accNo = '', ifscCode = '' }: BankAccount = {}) => `${ifscCode} ${accNo}`;
  return (
    party.propertyId === entry.propertyId &&
    isSamePerson(entry, party) &&
    accountOf(party.account) === accountOf(entry.account)
  );
}

/** The account of a new landlord, as it is saved. */
export function landlordAccount(account: NewAccount): BankAccount {
  const { accBank, accName, accNo, accType, ifscCode } = account;
  return {
    accBank,
    accName,
    accNo,
    accType,
    ifscCode: accBank === 'OTHERS' ? ifscCode : '',
    nickName: `${accName}nickname`.replace(' ', ''),
    payeeId: 'payeeId',
    status: 'A',
  };
}

export const tenantAccount: BankAccount = {
  accBank: '',
  accName: '',
  accNo: '',
  accType: '',
  ifscCode: '',
  nickName: '',
  payeeId: '',
  status: '',
};
