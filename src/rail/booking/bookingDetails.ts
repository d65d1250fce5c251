import { isEmail } from '../core/email';
import type { FieldRule } from '../kit/checkedForm';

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

/** Where the ticket goes. */
export interface Contact {
  mobileNumber: string;
  emailId: string;
}

/** What a booking needs beside its travellers. */
export interface BookingDetails extends Contact {
  irctcTCagreed: boolean;
  travelInsuranceOpted: boolean;
  autoUpgradationSelected: boolean;
  /** A condition under which the operator books at all; 99 is none. */
  reservationChoice: number;
  gstDetails: GstDetails;
  tktAddress: TicketAddress;
}

export const contactRules: FieldRule<keyof Contact>[] = [
  {
    field: 'mobileNumber',
    accepts: /^\d{10}$/,
    fault: 'Enter mobile number',
    note: 'Enter valid mobile number',
  },
  {
    field: 'emailId',
    accepts: { test: isEmail },
    fault: 'Enter email ID',
    note: 'Enter valid email ID',
  },
];

/** The tax details may stay incomplete, but a number with too many digits is another one. */
export const taxPinFault = ({ pin = '' }: GstDetails) =>
  pin.length > 6 ? 'Enter valid pincode for GSTIN' : undefined;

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
