import { figureOf, type JsonRecord, textsOf } from '../../common/reading';

/** A number that names a record goes back as one. */
export type RecordId = string | number;

const reminderTexts = ['name', 'propertyId', 'reminderType', 'reminderDt'] as const;

/**
 * A reminder for a property. `reminderType` is "Agreement", "Payment" or empty. Only the day of
 * `reminderDt` counts; some screens send a time with it.
 */
export interface RentReminder extends Record<(typeof reminderTexts)[number], string> {
  reminderId: RecordId;
}

export function readReminder(record: JsonRecord): RentReminder {
  const reminderId = figureOf(record.reminderId) ?? '';
  return { ...record, ...textsOf(record, ...reminderTexts), reminderId };
}

export interface ReminderEntry extends Pick<RentReminder, 'name' | 'propertyId' | 'reminderDt'> {
  reminderType: 'Agreement' | 'Payment' | null;
}

const documentTexts = ['documentName', 'updatedAt'] as const;
const fileTexts = ['documentId', 'documentName', 'documentdata'] as const;

/** A document in the customer's locker. */
export interface LockerDocument extends Record<(typeof documentTexts)[number], string> {
  documentId: RecordId;
}

/** A document with its content: the uploaded data URL, encoded in base64 once more. */
export type DocumentFile = Record<(typeof fileTexts)[number], string>;

export function readDocument(record: JsonRecord): LockerDocument {
  const documentId = figureOf(record.documentId) ?? '';
  return { ...record, ...textsOf(record, ...documentTexts), documentId };
}

export function readDocumentFile(value: unknown): DocumentFile {
  return textsOf(value, ...fileTexts);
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
