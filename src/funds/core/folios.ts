import type { Transaction } from './orderLines';
import type { FolioMobileRecord, FolioRecord } from './records';
import { Globals } from './session';

export interface FolioReply {
  Data: FolioMobileRecord[];
}

/** Ten digits, before which a country code or trunk prefix may stand. */
const mobileNumber = /^[\d+|[]{0,5}\d{10}$/;

/** Whether every folio has a mobile number to which a one-time password can go. */
export function checkFolioMobValidation({ Data }: FolioReply): boolean {
  return Data.length > 0 && Data.every(folio => mobileNumber.test(folio.FolioMobileNo));
}

/** Whether all folios share one mobile number, which the session then keeps. */
export function checkFolioValidation({ Data }: FolioReply): boolean {
  const numbers = Data.map(folio => folio.FolioMobileNo.slice(-10));
  const isShared = numbers.every(number => number === numbers[0]);
  if (isShared) Globals.FolioMobileNo = numbers[0] ?? '';
  return isShared;
}

/** Whether the lines go to folios that exist, and who holds those to be opened. The checkout asks for it. */
export function folioFlags(lines: Pick<Transaction, 'FolioNo'>[]) {
  const isEveryExitingFolio = lines.every(line => line.FolioNo?.trim());
  const isSingle = Globals.MOP === 'SING';
  return {
    isEveryExitingFolio,
    isAtleatNewFolioAndMohSing: !isEveryExitingFolio && isSingle,
    isAtleatNewFolioAndMohJoint: !isEveryExitingFolio && !isSingle,
  };
}

/** Of the branded plan. */
export const isBranded = ({ MarivelSIP }: FolioRecord) => MarivelSIP === 'Yes';
