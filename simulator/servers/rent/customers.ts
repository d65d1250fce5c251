import { addDays, addMonths, type Day, dayOf } from '../../../src/common/kolkata';
import { rentDue } from '../../../src/rent/core/property';
import type { StartChoice } from '../../host/choice';
import {
  nextId,
  type Party,
  type Payee,
  type Payment,
  type Profile,
  type Property,
  type RentServerState,
  type Side,
} from './state';

const day = 24 * 60 * 60_000;

export function createState(start: StartChoice, now: Date): RentServerState {
  const state: RentServerState = {
    profile: profileOf('Asha Verma', 'TNT', 'AKZPV4821K'),
    authToken: 'rent-authorization-7f3a',
    tokens: ['TOKEN-1'],
    lastId: 1000,
    accounts: [
      { accNo: '50200087654321', balance: 1_250_000 },
      { accNo: '50100012345678', balance: 840_000 },
    ],
    properties: [],
    parties: [],
    payees: [],
    payments: [],
    schedules: [],
    reminders: [],
    documents: [],
    upiAddresses: ['asha.verma@qorvi'],
    scoreRequests: new Map(),
    cardPayments: new Map(),
  };
  const fill = fillings[start.customer] ?? tenant;
  fill(state, dayOf(now), now.getTime());
  if (start.from === 'Harlune') {
    state.upiAddresses = state.upiAddresses.map(address => `${address}|SBA|PRIMARY`);
  }
  return state;
}

type Filling = (state: RentServerState, today: Day, now: number) => void;

/** Each customer of the simulated host apps, by the name under which a start asks for him. */
const fillings: Record<string, Filling> = {
  tenant,
  owner(state, today) {
    state.profile = profileOf('Rohan Mehta', 'LRD', 'BQTPM7310D');
    state.upiAddresses = ['rohan.mehta@qorvi', 'mehta.homes@qorvi'];
    state.merchantAccount = '50100012345678';
    ownedFlats(state, today);
  },
  both(state, today, now) {
    tenant(state, today, now);
    state.profile = profileOf('Kavya Nair', 'LNT', 'CXRPN2265H');
    state.upiAddresses = ['kavya.nair@qorvi'];
    // The host has lost this landlord: paying him asks to add him again.
    state.payees = [];
    const shop = addProperty(state, today, 'LRD', 'Corner Shop', 42_000, 18);
    addParty(state, shop, 'TNT', 'Farhan Qureshi', 'farhan.q@okpay');
  },
  subtenant(state, today, now) {
    state.profile = profileOf('Ishaan Bose', 'TNT', 'FKMPB6604L');
    state.upiAddresses = ['ishaan.bose@qorvi', 'ishaan@okpay'];
    const flat = addProperty(state, today, 'TNT', 'Hillside 7', 24_000, 6);
    addProperty(state, today, 'TNT', 'Garage 12', 3_500, 6);
    // Both have their accounts at the bank itself, for which two words are in use, and share a nickname.
    const banks = { 'Anita Rao': 'QORVI', 'Sunita Rao': 'OWN' };
    for (const [name, accBank] of Object.entries(banks)) {
      const landlord = addParty(state, flat, 'LRD', name, `${name.split(' ')[0]}@okpay`);
      const accNo = `5030${landlord.mobileNo}`;
      const nickName = 'Rao sisters';
      const ids = accountIds(landlord.payeeId);
      landlord.account = { accBank, accName: name, accNo, accType: 'SA', nickName, ...ids };
      if (accBank === 'OWN') landlord.qoid = 'QO-77310';
      state.payees.push(payeeOf(landlord, now - 90 * day));
    }
  },
  newcomer(state) {
    state.profile = profileOf('Dev Sharma', 'NON', 'DLMPS9047E');
    state.upiAddresses = [];
  },
  withoutSavings(state) {
    state.profile = profileOf('Leela Iyer', 'TNT', 'EHJPI5528B');
    state.accounts = [{ accNo: '50200087654321', balance: 96_000 }];
  },
};

/** Rents one flat, pays its landlord at another bank and has paid the last months. */
function tenant(state: RentServerState, today: Day, now: number) {
  const flat = addProperty(state, today, 'TNT', 'Lakeview 4', 28_500, 5);
  flat.propertyCharge = [chargeOf(flat, 1_500.5)];
  const landlord = addParty(state, flat, 'LRD', 'Suresh Kulkarni', 'suresh.k@okpay');
  landlord.qoid = 'QO-88120';
  landlord.account = {
    accBank: 'OTHERS',
    accName: 'Suresh Kulkarni',
    accNo: '309811227744',
    accType: 'SA',
    ifscCode: 'MAPB0004411',
    nickName: 'Suresh Kulkarninickname',
    ...accountIds(landlord.payeeId),
    status: 'A',
  };
  state.payees.push(payeeOf(landlord, now - 90 * day));
  for (const months of [3, 2, 1]) addPaid(state, flat, landlord, addMonths(today, -months));
  addSchedule(state, flat, landlord, addDays(today, 20));
}

const flats = [
  { name: 'Palm Grove 12', rent: 31_000, tenant: 'Neha Joshi', vpa: 'neha.joshi@okpay' },
  { name: 'Palm Grove 14', rent: 33_500, tenant: 'Imran Shaikh', vpa: 'imran@upi' },
  { name: 'Sea Breeze 3A', rent: 58_000 },
  { name: 'Old Mill Loft', rent: 47_250 },
  { name: 'Garden House', rent: 215_000 },
];

function ownedFlats(state: RentServerState, today: Day) {
  for (const [index, flat] of flats.entries()) {
    const property = addProperty(state, today, 'LRD', flat.name, flat.rent, 3 + index * 4);
    if (!flat.tenant) continue;
    const party = addParty(state, property, 'TNT', flat.tenant, flat.vpa);
    party.qoid = `QO-${party.landlordTenantId}`;
    addPaid(state, property, party, addMonths(today, -1));
    if (index > 0) continue;
    // The first tenant has paid already, and shares her credit score.
    addPaid(state, property, party, today);
    addSchedule(state, property, party, addDays(today, 30));
    Object.assign(party, { lastPaidFlag: 1, cbilAproveStatus: 'S', cbilScore: 812 });
    state.reminders.push({
      reminderId: Number(nextId(state)),
      name: property.name,
      propertyId: property.propertyId,
      reminderType: 'Payment',
      reminderDt: addDays(today, 2),
    });
  }
}

function profileOf(fullName: string, tagging: string, pan: string): Profile {
  return {
    fullName,
    rentUserId: `RU-${pan.slice(5, 9)}`,
    tagging,
    pan,
    emailId: `${fullName.toLowerCase().replace(' ', '.')}@example.com`,
    city: 'Pune',
    state: 'Maharashtra',
    country: 'India',
    pincode: '411004',
    addressline1: '14 Prabhat Road',
    addressline2: 'Deccan Gymkhana',
    dob: '1988-04-17',
  };
}

function addProperty(
  state: RentServerState,
  today: Day,
  userRole: Side,
  name: string,
  rentAmount: number,
  dueIn: number,
): Property {
  const property: Property = {
    propertyId: nextId(state),
    rentUserId: state.profile.rentUserId,
    name,
    type: 'r',
    address: `${name}, Lakeside Road`,
    city: 'Pune',
    state: 'Maharashtra',
    stateCode: '27',
    pin: '411004',
    aggrementStartDt: addMonths(today, -8),
    aggrementEndDt: addMonths(today, 16),
    rentAmount,
    dueDt: addDays(today, dueIn),
    payFrequency: 'MN',
    status: 'A',
    userRole,
    propertyCharge: [],
    lastPaymentDt: null,
  };
  state.properties.push(property);
  return property;
}

function chargeOf(property: Property, amount: number) {
  return {
    propertyChargeId: `${property.propertyId}-1`,
    propertyId: property.propertyId,
    amount,
    name: 'Maintenance',
    displayOrder: 1,
    status: 'A',
    dueDt: property.dueDt ?? '',
    payFrequency: 'MN',
    isDueDateReq: 'N',
    isFrequenceReq: 'N',
  } as const;
}

function addParty(
  state: RentServerState,
  { propertyId }: Property,
  type: Side,
  name: string,
  vpa = '',
): Party {
  const id = nextId(state);
  const initial = name.split(' ').at(-1)?.[0]?.toUpperCase();
  const party: Party = {
    landlordTenantId: id,
    type,
    name,
    mobileNo: `98${id.padStart(8, '7')}`,
    emailId: `${name.toLowerCase().replace(' ', '.')}@example.com`,
    pan: `ABCP${initial}${id.slice(-4)}Z`,
    dob: '',
    aadhar: 'NA',
    vpa,
    propertyId,
    payeeId: `P${id}`,
    lastPaidFlag: 0,
    cbilAproveStatus: null,
    account: {},
  };
  state.parties.push(party);
  return party;
}

/** By these the host banks know the account of a landlord. */
export const accountIds = (payeeId: string) => ({
  payeeId,
  beneficiaryID: `B-${payeeId}`,
  acountId: `C-${payeeId}`,
});

export function payeeOf(party: Party, addedAt: number): Payee {
  return {
    payeeId: party.payeeId,
    name: String(party.account.accName ?? party.name),
    accNo: String(party.account.accNo ?? ''),
    ifscCode: String(party.account.ifscCode ?? ''),
    addedAt,
  };
}

function addPaid(state: RentServerState, property: Property, party: Party, on: Day) {
  const paying = property.userRole === 'TNT';
  const { fullName, rentUserId } = state.profile;
  const payment: Payment = {
    paymentId: nextId(state),
    rentUserId,
    txnType: paying ? 'P' : 'C',
    payeeName: paying ? party.name : fullName,
    payerName: paying ? fullName : party.name,
    amount: rentDue(property),
    frequency: 'MN',
    fromAccIfsc: '',
    fromAccNo: paying ? '50100012345678' : '',
    fromAccType: 'QORVI',
    installmentAmount: '',
    payeeId: party.payeeId ?? '',
    paymentDt: on,
    paymentType: 'O',
    paymentMode: paying ? 'IMPS' : 'UPI',
    propertyId: property.propertyId,
    propertyName: property.name,
    landlordTenantId: party.landlordTenantId,
    remarks: 'Rent',
    toAccIfsc: party.account.ifscCode ?? '',
    toAccNo: paying ? (party.account.accNo ?? '') : '50100012345678',
    toAccType: 'SA',
    whenToPay: 'N',
    userRole: property.userRole,
    payOrColl: paying ? 'P' : 'C',
    status: 'A',
    refNo: `RF${state.lastId}`,
    paymentStauts: 'S',
    updatedAt: on,
  };
  state.payments.push(payment);
  property.lastPaymentDt = on;
}

function addSchedule(state: RentServerState, property: Property, party: Party, on: Day) {
  state.schedules.push({
    paymentId: nextId(state),
    propertyId: property.propertyId,
    propertyName: property.name,
    landlordTenantId: party.landlordTenantId,
    amount: rentDue(property),
    scheduledDt: on,
    paymentDt: on,
    payOrColl: property.userRole === 'TNT' ? 'P' : 'C',
    paymentType: 'R',
    installmentAmount: '6',
    userRole: property.userRole,
    remarks: 'Rent',
    updatedAt: on,
  });
}
