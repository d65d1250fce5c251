import { isEmail } from '../core/email';

/** The tax details for the invoice; what the customer leaves out stays absent. */
export interface GstDetails {
  gstIn?: string;
  nameOnGst?: string;
  flat?: string;
  street?: string;
  area?: string;
  pin?: string;
  city?: string;
  state?: string;
}

/** Where the customer will stay at the destination. */
export interface TicketAddress {
  address?: string;
  street?: string;
  colony?: string;
  pinCode?: string;
  city?: string;
  stateName?: string;
  postOffice?: string;
}

/** What a booking needs beside its travellers. */
export interface BookingDetails {
  mobileNumber: string;
  emailId: string;
  irctcTCagreed: boolean;
  travelInsuranceOpted: boolean;
  autoUpgradationSelected: boolean;
  /** A condition under which the operator books at all; 99 is none. */
  reservationChoice: number;
  gstDetails: GstDetails;
  tktAddress: TicketAddress;
}

export type ContactField = 'mobileNumber' | 'emailId';

interface Fault {
  text: string;
  /** The field that is marked. */
  field?: ContactField;
}

type Check = Fault & { isBroken: (details: BookingDetails, adults: number) => boolean };

const checks: Record<'adults' | ContactField | 'agreement', Check> = {
  adults: {
    text: 'Add atleast one adult or senior passenger',
    isBroken: (_, adults) => adults === 0,
  },
  mobileNumber: {
    text: 'Enter mobile number',
    field: 'mobileNumber',
    isBroken: ({ mobileNumber }) => !/^\d{10}$/.test(mobileNumber),
  },
  emailId: {
    text: 'Enter email ID',
    field: 'emailId',
    isBroken: ({ emailId }) => !isEmail(emailId),
  },
  agreement: {
    text: 'Please agree to the Cancellation and Refund Policy',
    isBroken: ({ irctcTCagreed }) => !irctcTCagreed,
  },
};

export type CheckName = keyof typeof checks;

/** What fails of the named checks, in the order in which the customer should mend it. */
export function faultsOf(details: BookingDetails, adults: number, names: CheckName[]): Fault[] {
  return names.map(name => checks[name]).filter(check => check.isBroken(details, adults));
}

export interface AddressFault {
  field: keyof TicketAddress;
  text: string;
}

const addressFields: [keyof TicketAddress, string][] = [
  ['address', 'address'],
  ['pinCode', 'pincode'],
  ['stateName', 'state name'],
  ['city', 'city'],
  ['postOffice', 'postOffice'],
];

/** The first part of the destination address that is still missing. */
export function addressFault(address: TicketAddress): AddressFault | undefined {
  const [field, name] = addressFields.find(([part]) => !address[part]) ?? [];
  return field && { field, text: `Please enter ${name} of destination address` };
}
