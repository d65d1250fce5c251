/** A reminder for a property. Only the day of `reminderDt` counts; some screens send a time with it. */
export interface RentReminder {
  reminderId: string;
  name: string;
  propertyId: string;
  reminderType: 'Agreement' | 'Payment' | null;
  reminderDt: string;
}

/** A document in the customer's locker. */
export interface LockerDocument {
  documentId: string;
  documentName: string;
  updatedAt: string;
}

/** A document with its content: the uploaded data URL, encoded in base64 once more. */
export interface DocumentFile {
  documentId: string;
  documentName: string;
  documentdata: string;
}

/** Enrols an account that is to receive rent by card and net banking. Fields go out in this order. */
export interface MerchantEnrolment {
  ChargesTo: string;
  PAN_GIR_NUM?: string;
  PushURL: string;
  accountOpenDate: string;
  cc_dc_cards: string;
  creditAccountNumber: string;
  critical: string;
  emailId?: string;
  iMerchantID: string;
  merchantName?: string;
  merchant_shortname: string;
  mobenrolldate: string;
  mobileNo?: string;
  netbanking: string;
  old_new: string;
  returnURL: string;
  segment: string;
  signature: string;
  subsegment: string;
}
