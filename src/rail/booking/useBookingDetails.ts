import { useState } from 'react';
import { RailData } from '../core/session';
import { useCheckedForm } from '../kit/useCheckedForm';
import { type BookingDetails, type Contact, contactRules, taxPinFault } from './bookingDetails';

type Terms = Omit<BookingDetails, keyof Contact>;

/** What the customer fills in beside the travellers. */
export function useBookingDetails() {
  const { mobile, email } = RailData.userDtl;
  const contact = useCheckedForm<Contact>({ mobileNumber: mobile, emailId: email }, contactRules);
  const [terms, setTerms] = useState<Terms>({
    irctcTCagreed: true,
    travelInsuranceOpted: false,
    autoUpgradationSelected: false,
    reservationChoice: 99,
    gstDetails: {},
    tktAddress: {},
  });

  /** Sections change their record by what it is now: an answer may come while the customer types. */
  function changeRecord<Name extends 'gstDetails' | 'tktAddress'>(name: Name) {
    return (update: (current: Terms[Name]) => Terms[Name]) =>
      setTerms(current => ({ ...current, [name]: update(current[name]) }));
  }

  return {
    details: { ...contact.values, ...terms },
    contact,
    change: (values: Partial<Terms>) => setTerms(current => ({ ...current, ...values })),
    changeRecord,
    /** Marks what is wrong in the contact, and gives the first fault of all. */
    check(): string | undefined {
      const fault = contact.check() ?? taxPinFault(terms.gstDetails);
      if (fault || terms.irctcTCagreed) return fault;
      return 'Please agree to the Cancellation and Refund Policy';
    },
  };
}

export type DetailsForm = ReturnType<typeof useBookingDetails>;
