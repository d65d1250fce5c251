import type { HostParams } from '../../../src/funds/core/hostParams';
import type { ClientCodeRecord } from '../../../src/funds/core/records';
import type { SavedLine } from './savedCart';
import type { Folio } from './state';

/** What the KYC agency says about a customer. */
interface KycRecord {
  update: string;
  application: string;
  /** Days since the application was entered. */
  enteredDaysAgo?: number;
  remarks?: string;
}

/** How old the risk profile is, in years; without it there is none. */
type ProfileAge = number | undefined;

export interface FundsCustomer {
  /** What is special about this customer. */
  about: string;
  host: HostParams;
  clients: ClientCodeRecord[];
  kyc: KycRecord;
  profileAge: ProfileAge;
  /** What is in the cart of the first client code. */
  cart?: SavedLine[];
  /** How many milliseconds after an order the bank lists it, and sets units aside for it. */
  bookingTime?: number;
  /** The first client code has no funds yet. */
  holdsNothing?: boolean;
  /** The first client code holds one fund, in these folios. */
  folios?: Folio[];
  /** Accounts that can pay beside those of the client codes. */
  moreAccounts?: string[];
  /** Who holds the first client code beside the customer; nothing is declared for them. */
  jointHolders?: string[];
  /** Who inherits from the first client code, and how many per cent. Usually one nominee gets all. */
  nominees?: Record<string, string>;
}

const verified: KycRecord = { update: '101', application: '002' };

const host: HostParams = {
  OberlynxID: 'OBX4501187',
  CustID: '70081234',
  GAFedId: 'ga-5501',
  client_id: 'cl-5501',
  DelvoraFlag: 'RET',
  Segment: 'QORVIRPB',
  IsNRI: '0',
  Geography_Allowed: 'Y',
  PAN: 'ABCPV1234K',
  NameofRedemptionAcc: 'Asha Verma',
  RedemptionAccountNo: '50100112345678',
  AccountOpeningDate: '01-01-2001',
  AcctUnfreezeDate: '05-06-2015',
  MOP: 'SING',
  ActivationYear: '12-03-2009',
  MobileNumber: '9820012345',
  DOB: '14/02/1991',
  Gender: 'F',
  sessionTimeout: 300_000,
};

const client = (code: string, more: Partial<ClientCodeRecord> = {}): ClientCodeRecord => ({
  MWIClientCode: code,
  ClientName: 'Asha Verma',
  BankAccountNo: '50100112345678',
  Pan_no: 'ABCPV1234K',
  Category: 'normal',
  Ombrevia: '1',
  MWIClientType: 'Individual',
  BusinessUnitType: 'Retail',
  IsNRIClient: 'False',
  Holdingpattern: 'SI',
  ...more,
});

const asha = client('MF100201');
const family = client('MF100202', {
  ClientName: 'Verma Family HUF',
  BankAccountNo: '50100198765432',
  Pan_no: 'AAEHV7788M',
  MWIClientType: 'huf',
});
const nro = client('MF100203', {
  ClientName: 'Asha Verma NRO',
  BankAccountNo: '50100155502222',
  MWIClientType: 'NRI',
  IsNRIClient: 'True',
});
const unregistered = { Ombrevia: '0' };

const customer = (about: string, more: Partial<FundsCustomer> = {}): FundsCustomer => ({
  about,
  host,
  clients: [asha],
  kyc: verified,
  profileAge: 1,
  ...more,
});

const nriHost: HostParams = {
  ...host,
  Segment: 'QORVRNRI',
  IsNRI: '1',
  NriAccounts: [
    {
      AccountNumber: '50100155501111',
      AccountType: 'NRE Savings',
      Accname: 'Asha Verma',
      AccountOpeningDate: '03-04-2012',
      AcctUnfreezeDate: '',
      MOP: 'SING',
    },
    {
      AccountNumber: '50100155502222',
      AccountType: 'NRO Savings',
      Accname: 'Asha R Verma',
      AccountOpeningDate: '09-09-2016',
      AcctUnfreezeDate: '',
      MOP: 'SING',
    },
  ],
};

const wealthHost: HostParams = { ...host, DelvoraFlag: 'WM', Segment: 'QORVIRWC' };

/** The customers of the mutual-fund program. Without a name it is the first. */
export const fundsCustomers: Record<string, FundsCustomer> = {
  asha: customer('one client code, with holdings'),
  newcomer: customer('one client code, no funds yet', { holdsNothing: true }),
  several: customer('two client codes of two names, and a non-resident one', {
    cart: [{ type: 0 }, { type: 0 }],
    clients: [asha, family, nro],
  }),
  mixedCart: customer('two purchases and a sale in the cart', {
    cart: [{ type: 0 }, { type: 0 }, { type: 4, holding: 0, isUnits: true }],
  }),
  sales: customer('three sales in the cart, from folios of one mobile number', {
    cart: [
      { type: 4, holding: 0 },
      { type: 4, holding: 1 },
      { type: 4, holding: 2 },
    ],
  }),
  salesApart: customer('two sales in the cart, from folios of two mobile numbers', {
    cart: [
      { type: 4, holding: 0 },
      { type: 4, holding: 3 },
    ],
  }),
  salesWithoutMobile: customer('a sale in the cart, from a folio without a mobile number', {
    cart: [{ type: 4, holding: 4 }],
  }),
  folios: customer('one fund in three folios: 100 units, 100 of which 40 are being sold, a plan', {
    folios: [
      { number: '9100340/28', units: 100 },
      { number: '9100341/11', units: 100, pending: 40 },
      { number: '9100342/07', units: 50.25, isBranded: true },
    ],
  }),
  foliosApart: customer('one fund in two folios of two mobile numbers', {
    folios: [
      { number: '9100340/28', units: 100 },
      { number: '9100341/11', units: 80, mobile: '98111 00000' },
    ],
  }),
  fullCart: customer('a line of every kind in the cart', {
    cart: [
      { type: 0 },
      { type: 1 },
      { type: 6 },
      { type: 1, withIncome: true },
      { type: 4, holding: 0 },
      { type: 4, holding: 1, isUnits: true },
      { type: 3, holding: 0 },
      { type: 2, holding: 1 },
      { type: 5, holding: 2 },
    ],
  }),
  joint: customer('an account of three holders, of whom one has declared, and a nominee for 60 %', {
    host: { ...host, MOP: 'JOINT' },
    clients: [client('MF100201', { Holdingpattern: 'JO' })],
    cart: [{ type: 0, holding: 0 }],
    jointHolders: ['Kiran Verma', 'Leela Verma'],
    nominees: { 'Rohan Verma': '60' },
  }),
  minor: customer('a client code for a child', {
    clients: [client('MF100201', { MWIClientType: 'On Behalf of Minor' })],
    cart: [{ type: 0 }],
  }),
  huf: customer('a family with one client code, whose owners are to be declared', {
    clients: [family],
    cart: [{ type: 0 }],
  }),
  nro: customer('a non-resident client code, whose tax countries are to be declared', {
    host: nriHost,
    clients: [nro],
    cart: [{ type: 0 }],
  }),
  bulkpr: customer('a client code whose registration is not complete', {
    clients: [client('MF100201', { Category: 'BULKPR' })],
    kyc: { update: '', application: '005' },
  }),
  severalUnready: customer('a client code without online services, a cancelled and a good one', {
    clients: [
      { ...asha, ...unregistered },
      { ...family, Category: 'Bulk Reject' },
      client('MF100203', { ClientName: 'Kiran Verma' }),
    ],
    profileAge: undefined,
  }),
  sameName: customer('two client codes of one name', {
    clients: [client('MF100200', unregistered), asha],
  }),
  new: customer('no client code yet', { clients: [], profileAge: undefined }),
  unregistered: customer('a client code without online services', {
    clients: [client('MF100201', unregistered)],
    profileAge: undefined,
  }),
  recentKyc: customer('no client code, KYC applied for 14 days ago', {
    clients: [],
    kyc: { update: '101', application: '011', enteredDaysAgo: 14 },
    profileAge: undefined,
  }),
  oldKyc: customer('no client code, KYC applied for 15 days ago', {
    clients: [],
    kyc: { update: '101', application: '011', enteredDaysAgo: 15 },
  }),
  kycRefused: customer('no client code, KYC on hold', {
    clients: [],
    kyc: { update: '006', application: '', remarks: 'PAN not linked with Aadhaar' },
  }),
  rejected: customer('a client code that was cancelled', {
    clients: [client('MF100201', { Category: 'Bulk Reject' })],
  }),
  expiredProfile: customer('a risk profile of four years ago', { profileAge: 4 }),
  noProfile: customer('no risk profile', { profileAge: undefined }),
  country: customer('lives in a country that is not served', {
    host: { ...nriHost, Geography_Allowed: 'N' },
  }),
  nri: customer('non-resident with two accounts and no client code', {
    host: nriHost,
    clients: [],
    profileAge: undefined,
  }),
  wealth: customer('wealth customer with one client code', { host: wealthHost }),
  lateBooking: customer('wealth customer whose orders are listed a minute later', {
    host: wealthHost,
    bookingTime: 60_000,
  }),
  wealthAccounts: customer('wealth customer with two accounts to pay from', {
    host: wealthHost,
    moreAccounts: ['50100166662000'],
  }),
  wealthNoProfile: customer('wealth customer without a risk profile', {
    host: wealthHost,
    profileAge: undefined,
  }),
  privileged: customer('client of privileged banking without a risk profile', {
    host: { ...wealthHost, Segment: 'QORVIRPC' },
    clients: [{ ...asha, BusinessUnitType: 'GPC' }],
    profileAge: undefined,
  }),
  misread: customer('start data of wrong kinds', {
    host: {
      ...host,
      ...({
        OberlynxID: { id: 7 },
        Segment: 5,
        DeepLinking: ['Cart'],
        NameofRedemptionAcc: false,
        NriAccounts: 'none',
        sessionTimeout: 'soon',
      } as object),
    },
  }),
  business: customer('a company, for the business host', {
    host: { ...host, AccountNumbers: ['50200011112222', '50200033334444'], Gender: 'M' },
    clients: [
      client('MF300500', {
        ClientName: 'Verma Traders Pvt Ltd',
        BankAccountNo: '50200011112222',
        Pan_no: 'AACCV5566Q',
        MWIClientType: 'Pvt Ltd Company',
      }),
    ],
  }),
};

export const fundsCustomer = (name: string): FundsCustomer =>
  fundsCustomers[name] ?? (fundsCustomers.asha as FundsCustomer);
