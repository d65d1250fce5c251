import type { ReactNode } from 'react';
import { dateValidator } from '../core/dates';
import { go } from '../core/endings';
import { amountText } from '../core/money';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { GradientHeader } from '../kit/headers';
import { ConfirmationPage } from '../kit/paymentPages';
import type { PropertyResult } from '../quickpay/routes';

/** What the records of all payments and collections have in common. */
interface NewPartyRecord {
  propertyId: string;
  propertName: string;
  /** The landlord of a payment, the tenant of a collection. */
  payerName: string;
  tranAmount: number | string;
  dueDate?: string;
  frequency: string;
  agreementStartDate?: string;
  agreementEndDt?: string;
  scheduleDate?: string;
}

interface PageProps {
  view: string;
  record: NewPartyRecord;
  disabled?: boolean;
  onConfirm: () => void;
  /** The sheets. */
  children?: ReactNode;
}

/** What is to be paid to a landlord or collected from a tenant who has just been added. */
export function NewPartyPage({
  view,
  record,
  payee,
  paymentMode,
  addresses,
  ...page
}: PageProps & {
  /** Whose account is paid, when it isn't the landlord's. */
  payee?: string;
  /** Of a payment; a collection has none. */
  paymentMode?: string;
  /** Between which UPI addresses a collection goes. */
  addresses?: { from: string; to: string };
}) {
  const { back } = useRentNavigation();
  useScreenView(view);

  const isPayment = paymentMode !== undefined;
  const purpose = isPayment ? 'Payment' : 'Collection request';
  const day = (date?: string) => dateValidator(date, 'DD/MM/YYYY');
  return (
    <ConfirmationPage
      {...page}
      header={<GradientHeader title="Pre-Confirmation" onBackPress={back} />}
      line={`You have chosen to make the following ${purpose}. Please confirm to proceed.`}
      band={`Property Name : ${record.propertName}`}
      facts={[
        [isPayment ? 'LandLord Name' : 'Tenant Name', record.payerName],
        ['Payee Name', payee],
        ['Rent Amount', `₹${amountText(record.tranAmount)}`],
        ['Payment Mode', paymentMode],
        ['Due Date', day(record.dueDate)],
        ['Frequency', record.frequency],
        isPayment
          ? ['Agreement Start Date', day(record.agreementStartDate)]
          : ['Agreement End Date', day(record.agreementEndDt)],
        ['From VPA ID', addresses?.from],
        ['To VPA ID', addresses?.to],
        ['Schedule Date', record.scheduleDate ? day(record.scheduleDate) : undefined],
      ]}
      button={isPayment ? 'Confirm Payment' : 'Collect Rent'}
    />
  );
}

/** Gives the step to the page that says how it ended, which tells more than the record holds. */
export function useResult(record: NewPartyRecord) {
  const { finish } = useRentNavigation();
  return (more: PropertyResult) => {
    const { propertName: propertyName, propertyId, tranAmount: rentAmount, dueDate } = record;
    const facts = { propertyName, propertyId, rentAmount, dueDate, frequency: 'Monthly' };
    return go(() =>
      finish('AllPropertyConfirm', { collectRentVpaSuccessObj: { ...facts, ...more } }),
    );
  };
}
