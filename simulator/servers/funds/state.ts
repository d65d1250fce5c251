import { type Day, dayOf, formatDay } from '../../../src/common/kolkata';
import type { HostParams } from '../../../src/funds/core/hostParams';
import type { ClientCodeRecord } from '../../../src/funds/core/records';
import type { StartChoice } from '../../host/choice';
import type { Call } from '../backEnd';
import { type FundsCustomer, fundsCustomer } from './customers';
import { pastOrders, pastStatements, startedPlans } from './formerDealings';
import { savedCart } from './savedCart';
import { type Scheme, schemesAt } from './schemes';

export type Fields = Record<string, unknown>;

export interface Folio {
  number: string;
  units: number;
  /** Of these, units that earlier orders are about to take. */
  pending?: number;
  /** What the fund house has, when that isn't the bank's number. */
  mobile?: string;
  isBranded?: boolean;
}

export interface Holding {
  scheme: Scheme;
  folios: Folio[];
}

export interface Order extends Fields {
  OrderNo: string;
  /** "SIP", "Sell" and the like. */
  kind: string;
  day: Day;
  /** In process, processed or failed. */
  status: 'IP' | 'P' | 'F';
}

export interface Plan {
  RequestID: string;
  SIPType: string;
  SIPStatus: string;
  scheme: Scheme;
  /** Where an STP transfers to. */
  target?: Scheme;
  folio: string;
  Amount: number;
  /** DD-MM-YYYY. */
  StartDate: string;
  instalments: number;
  MarivelSIP: string;
}

export interface Statement {
  FileReferenceNumber: string;
  /** 2: the transactions, 4: the states of the orders. */
  ReportType: unknown;
  requested: Date;
  /** 2: it failed, 5: there was nothing to report. Without one, it is made within minutes. */
  failure?: number;
}

/** What the fund house keeps under one client code. */
export interface ClientState {
  holdings: Holding[];
  cart: Fields[];
  orders: Order[];
  plans: Plan[];
  fatca: Fields;
  nominees: { name: string; share: string; relation: string }[];
  reports: Statement[];
}

export interface FundsState {
  host: HostParams;
  kyc: FundsCustomer['kyc'];
  clients: ClientCodeRecord[];
  moreAccounts: string[];
  schemes: Scheme[];
  byClient: Record<string, ClientState>;
  /** When the risk profile was made, and which one it is. */
  profile: { made: Date; name: string } | undefined;
  otp: { code: string; id: unknown; mobile: unknown; sent: number } | undefined;
  bookingTime: number;
  /** What is still to be done for orders, each from a moment on. */
  unbooked: { from: number; book: () => void }[];
  /** What orders have taken from each bank account. */
  spent: Record<string, number>;
  /** For ids that are told apart: of cart lines, orders and the like. */
  counter: number;
}

export type FundsCall = Call<FundsState>;

export function createState({ customer }: StartChoice, now: Date): FundsState {
  const known = fundsCustomer(customer);
  const { host, clients, kyc, profileAge, cart = [], moreAccounts = [], bookingTime = 0 } = known;
  const schemes = schemesAt(now);
  const made = new Date(now);
  if (profileAge !== undefined) made.setFullYear(made.getFullYear() - profileAge);
  return {
    host,
    kyc,
    clients: [...clients],
    moreAccounts,
    schemes,
    byClient: Object.fromEntries(
      clients.map(({ MWIClientCode, ClientName, MWIClientType }, index) => {
        const client = investor(schemes, index, ClientName, now);
        if (index === 0) register(client, known);
        if (MWIClientType === 'huf') client.fatca.HUFDetails = [{ NoOfUBOs: 0, UBODetails: [] }];
        const saved = savedCart(index === 0 ? cart : [], { ...client, schemes, now });
        return [MWIClientCode, { ...client, cart: saved }];
      }),
    ),
    profile: profileAge === undefined ? undefined : { made, name: 'Balanced' },
    otp: undefined,
    bookingTime,
    unbooked: [],
    spent: {},
    counter: 1000,
  };
}

export const newInvestor = (name: string): ClientState => ({
  holdings: [],
  cart: [],
  orders: [],
  plans: [],
  fatca: declaration(name),
  nominees: [],
  reports: [],
});

/** The fourth fund house has another number of the customer, the fifth has none. */
const mobiles = [undefined, undefined, undefined, '98111 00000', ''];

/** Every further client of a customer holds other schemes than the first. */
function investor(schemes: Scheme[], index: number, name: string, now: Date): ClientState {
  const held = [0, 9, 16, 20, 34]
    .map(place => schemes[place + index])
    .filter(one => one !== undefined);
  const holdings = held.map((scheme, place) => ({
    scheme,
    folios: [
      {
        number: `${910034 + index}${place}1/28`,
        units: 5000.25 - 700 * place,
        mobile: mobiles[place],
        // The third one grew out of a branded plan.
        isBranded: place === 2 && scheme.IsMarivelSIP === 'Y',
      },
      ...(place === 0 ? [{ number: `${910034 + index}${place}2/11`, units: 42.5 }] : []),
    ],
  }));
  return {
    ...newInvestor(name),
    holdings,
    plans: startedPlans(holdings, index, now),
    orders: pastOrders(holdings, index, now),
    reports: pastStatements(now),
    fatca: declaration(name, declaredHolder, declaredPerson),
    nominees: [{ name: 'Rohan Verma', share: '100', relation: 'Son' }],
  };
}

/** Enters who else holds an account, who inherits it and whether there is anything in it. */
function register(
  client: ClientState,
  { jointHolders = [], nominees, holdsNothing, folios }: FundsCustomer,
) {
  if (holdsNothing) {
    Object.assign(client, { holdings: [], plans: [], orders: [], reports: [], nominees: [] });
  }
  const [first] = client.holdings;
  if (first && folios) client.holdings = [{ ...first, folios }];
  const others = jointHolders.map((Name, index) => ({ Name, HolderType: `JH${index + 1}` }));
  client.fatca.FatcaDetails = [client.fatca.FatcaDetails, others].flat();
  if (!nominees) return;
  const shares = Object.entries(nominees);
  client.nominees = shares.map(([name, share]) => ({ name, share, relation: 'Son' }));
}

/** A FATCA declaration. A new client still has to declare everything but the name. */
const declaration = (Name: string, holder: Fields = {}, person: Fields = {}): Fields => ({
  FatcaDetails: [{ Name, HolderType: 'P', ...holder }],
  HUFDetails: [],
  IsHuf: 0,
  ...person,
});

const declaredHolder = {
  IsNRI: 0,
  NoOfNRICountries: 0,
  NRIDetails: [],
  CountryOfBirth: 91,
  PlaceOfBirth: 'Pune',
  SourceOfWealth: '01',
  GrossAnnualIncome: '33',
  Occupation: '02',
};

const declaredPerson = {
  FathersName: 'Mahesh Verma',
  ApplicantFatherOrSpouse: 'F',
  Nationality: 'I',
  MaritalStatus: 'M',
};

export function clientOf({ state, now }: FundsCall, data: Fields): ClientState | undefined {
  const isDue = ({ from }: { from: number }) => from <= now.getTime();
  for (const { book } of state.unbooked.filter(isDue)) book();
  state.unbooked = state.unbooked.filter(one => !isDue(one));
  return state.byClient[String(data.MWIClientCode)];
}

export function nextId(state: FundsState): number {
  state.counter += 1;
  return state.counter;
}

export const schemeOf = (state: FundsState, code: unknown) =>
  state.schemes.find(scheme => scheme.SchemeCode === String(code));

/** The day in India, as most services write it. */
export const dayText = (date: Date) => formatDay(dayOf(date), 'DD-MM-YYYY');
