import type { AccountEntry } from '../../shell/startRecord';
import type { Doubt } from '../core/doubts';
import type { LandlordTenant } from '../core/party';
import type { HarlunePayee, KalvoPayee } from '../core/payee';
import type { RentPayment, RentSchedule } from '../core/payment';
import type { RentProperty } from '../core/property';

/** Paying and collecting rent. */
export type PaymentRoutes = {
  RentCollect:
    | {
        properties: RentProperty;
        /** The day of the last payment, else today. */
        collectionDate: string;
        /** Set when the screen follows the saving of a landlord or tenant. */
        screen?: 'AddTenantRevamp';
        landlordTenantId?: string;
      }
    | { buttonChange: 'CollectionScheduled'; properties: ScheduleToChange };
  PayRentAccountPreConfirm: { ftDataObj: AccountPayment } | LaterPayment<'ftDataObj'>;
  AllPropertyPreConfirmation:
    | { ConfirmationReqObj: NewPartyAccountPayment | NewPartyUpiPayment | NewPartyUpiCollection }
    | { ConfirmationReqObj: NewPartyCardCollection; mode: 'cardsnetbanking' }
    | LaterPayment<'ConfirmationReqObj'>;
  WebViewLauncherRevamp: { dataObj: CardPage };

  PayRent: { schedule?: string } | undefined;
  SchedulePayRent: { schedule?: string } | undefined;
  FundTransferPage: { ftDataObj: ClassicTransfer & { payees: HarlunePayee[] | KalvoPayee[] } };
  PreConfirm: ClassicTransferToConfirm;
  UpiTransferPage: { upiTransferDataObj: ClassicTransfer & { vpas: string[] } };
  CollectRent: { upiList: { vpas?: string[] } } | undefined;
  CollectRentCC: undefined;
  MerchantRegistration: undefined;
  WebViewLauncher: { dataObj: CardPage };
  WebViewLauncherTest: undefined;
};

/** A schedule with what the screen shows of its property. */
export type ScheduleToChange = RentSchedule & { name: string; rentAmount: number; dueDt?: string };

/** A payment from an account, ready to be confirmed. */
export interface AccountPayment {
  tranAmount: number;
  remarks: string;
  paymentId: string;
  landLord: LandlordTenant;
  /** The landlord's entries among the payees of the host. */
  payees: HarlunePayee[] | KalvoPayee[];
  property: RentProperty;
  paymentMode: string;
  /** The own account on the retail host, and on the business host. */
  fromAccNo?: string;
  fromAcc?: string;
  propertName: string;
  propertyId: string;
  noOfInstallment?: number;
  isScheduled?: boolean;
  scheduledDate?: string;
}

/** A payment for a later day, and what records it. Nothing moves now. */
export type LaterPayment<Name extends 'ftDataObj' | 'ConfirmationReqObj'> = {
  [Param in Name]: ScheduledPayment;
} & { payWithAccount: () => void };

export interface ScheduledPayment {
  isScheduled: true;
  scheduleDate: string;
  paymentMode: string;
  payerName: string;
  agreementStartDate?: string;
  dueDate?: string;
  frequency: string;
  tranAmount: number;
  remarks: string;
  landLord: Pick<LandlordTenant, 'name'>;
  property: RentProperty;
  fromAccNo: string;
  propertName: string;
  propertyId: string;
  noOfInstallment: number;
}

/** The same screen confirms these four once a landlord or tenant was added. */
export interface NewPartyAccountPayment extends AccountPayment {
  payerName: string;
  agreementStartDate?: string;
  aggrementEndDt?: string;
  dueDate?: string;
  frequency: string;
}

export interface NewPartyUpiPayment
  extends Omit<RentPayment, 'payeeName' | 'amount' | 'paymentDt' | 'propertyName'> {
  tranAmount: number;
  propertName: string;
  landLord: LandlordTenant;
  vpa: string;
  virtualAddress: string;
  dueDate?: string;
  agreementStartDate?: string;
  agreementEndDt?: string;
}

export interface NewPartyUpiCollection {
  virtualAddress: string;
  vpa: string;
  qoid?: string;
  mobileNo: string;
  payOrCollect: 'C';
  propertyId: string;
  tranAmount: number;
  propertName: string;
  remarks: string;
  landlordTenantId: string;
  payerName: string;
  payeeName: string;
  dueDate?: string;
  frequency: string;
  agreementEndDt?: string;
  address?: string;
  pin?: string;
}

/** Asks a tenant to pay by card or net banking, now or on a later day. */
export interface NewPartyCardCollection
  extends Omit<NewPartyUpiCollection, 'virtualAddress' | 'vpa' | 'mobileNo' | 'tranAmount'> {
  tranAmount: string;
  mobileno: string;
  payLater: boolean;
  isScheduled: boolean;
  scheduleDate: string;
  scheduleType: 'O' | 'R' | '';
  numberofInstallments: number;
}

/** A payment of the classic form: amount and remarks as typed. */
export interface ClassicTransfer {
  amount: string;
  remarks: string;
  paymentId: string;
  landLord: LandlordTenant;
}

export interface ClassicTransferToConfirm {
  /** The landlord by what names him. */
  party: string[];
  fromAcc: AccountEntry;
  payee: { account: string; name: string; payeeId: string };
  paymentMode: string;
  /** How the business host names the kind of transfer. */
  type: 'TPA' | 'IFS' | 'RGS' | 'RTG';
  amount: string;
  remarks: string;
  date: string;
  time: string;
  paymentId: string;
}

/** The bank's page on which a card pays. */
export interface CardPage {
  rUrl: string;
  mode: 'rentPayment';
  reaches: Doubt;
}
