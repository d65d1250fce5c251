import { useState } from 'react';
import { RailData } from '../core/session';
import { type BookingDetails, type CheckName, type ContactField, faultsOf } from './bookingDetails';

/** What the customer fills in beside the travellers, and which fields the last check marked. */
export function useBookingDetails() {
  const [details, setDetails] = useState<BookingDetails>(() => ({
    mobileNumber: RailData.userDtl.mobile,
    emailId: RailData.userDtl.email,
    irctcTCagreed: true,
    travelInsuranceOpted: false,
    autoUpgradationSelected: false,
    reservationChoice: 99,
    gstDetails: {},
    tktAddress: {},
  }));
  const [flagged, setFlagged] = useState<ContactField[]>([]);

  function change(values: Partial<BookingDetails>) {
    setDetails(current => ({ ...current, ...values }));
    setFlagged(fields => fields.filter(field => !(field in values)));
  }

  /** Marks the fields that fail and gives the text of the first fault. */
  function check(names: CheckName[], adults = 0): string | undefined {
    const faults = faultsOf(details, adults, names);
    const fields = faults.flatMap(({ field }) => field ?? []);
    setFlagged(current => [...new Set([...current, ...fields])]);
    return faults[0]?.text;
  }

  /** Sections change their record by what it is now: an answer may come while the customer types. */
  function changeRecord<Name extends 'gstDetails' | 'tktAddress'>(name: Name) {
    return (update: (current: BookingDetails[Name]) => BookingDetails[Name]) =>
      setDetails(current => ({ ...current, [name]: update(current[name]) }));
  }

  return { details, flagged, change, changeRecord, check };
}

export type DetailsForm = ReturnType<typeof useBookingDetails>;
