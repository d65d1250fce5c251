import { isSet } from '../../common/flags';
import { listOf, numberOf, recordOf, textList, textOf, textsOf } from '../../common/reading';
import type { Option } from '../../shell/kit/matchingOptions';

/** Amounts are rupees and stay as the back end wrote them. */
export type Amount = number | string;

/** One entry of the operator's lists. */
export type { Option };

export function readOption(value: unknown): Option {
  const { searchKey, ...option } = textsOf(value, 'code', 'name', 'searchKey');
  const id = numberOf(recordOf(value)?.id);
  return {
    ...option,
    ...(searchKey && { searchKey }),
    ...(id !== undefined && { id }),
  };
}

export interface TrainEntry {
  trainNumber: string;
  trainName: string;
  /** Where this train's journey begins and ends; not always the stations that were searched. */
  fromStnCode: string;
  toStnCode: string;
  departureTime: string;
  arrivalTime: string;
  /** "HH:mm", which passes 24 hours on long journeys. */
  duration: string;
  avlClasses?: string[];
}

export function readTrain(value: unknown): TrainEntry {
  const texts = textsOf(
    value,
    'trainNumber',
    'trainName',
    'fromStnCode',
    'toStnCode',
    'departureTime',
    'arrivalTime',
    'duration',
  );
  return { ...texts, avlClasses: textList(recordOf(value)?.avlClasses) };
}

export interface DayAvailability {
  /** "D-M-YYYY" */
  availablityDate: string;
  availablityStatus: string;
  /** "W" and "E": the day can't be booked. */
  reasonType: string;
  /** The number 0: the day can't be booked. */
  availablityType: unknown;
}

function readDay(value: unknown): DayAvailability {
  const texts = textsOf(value, 'availablityDate', 'availablityStatus', 'reasonType');
  return { ...texts, availablityType: recordOf(value)?.availablityType };
}

/** How a train and class are to be booked. */
export interface BookingConfig {
  /** Absent when the class can't be booked at all. */
  applicableBerthTypes?: string[];
  seniorCitizenApplicable: boolean;
  /** "1": the booking needs the address at the destination. */
  captureAddress: string;
  travelInsuranceEnabled: boolean;
  foodChoiceEnabled: boolean;
  foodDetails: string[];
}

function readConfig(value: unknown): BookingConfig {
  const config = recordOf(value) ?? {};
  return {
    applicableBerthTypes: textList(config.applicableBerthTypes),
    seniorCitizenApplicable: isSet(config.seniorCitizenApplicable),
    captureAddress: textOf(config.captureAddress),
    travelInsuranceEnabled: isSet(config.travelInsuranceEnabled),
    foodChoiceEnabled: isSet(config.foodChoiceEnabled),
    foodDetails: textList(config.foodDetails) ?? [],
  };
}

const amountNames = [
  'baseFare',
  'totalFare',
  'totalCollectibleAmount',
  'travelInsuranceCharge',
  'qorviCharges',
  'qorviChargesDiscount',
  'totalAmount',
] as const;

/** Availability and fare of one class; after the booking enquiry also what the booking costs. */
export interface AvlFeeDayList extends Partial<Record<(typeof amountNames)[number], Amount>> {
  avlDayList: DayAvailability[];
  bkgCfg: BookingConfig;
  fromStationName: string;
  toStationName: string;
}

/** Nothing when the record tells of no day. */
export function readAvailability(value: unknown): AvlFeeDayList | undefined {
  const record = recordOf(value) ?? {};
  const avlDayList = listOf(record.avlDayList, readDay);
  if (!avlDayList) return undefined;
  const amounts = amountNames
    .filter(name => typeof record[name] === 'number' || typeof record[name] === 'string')
    .map(name => [name, record[name]]);
  return {
    ...Object.fromEntries(amounts),
    ...textsOf(record, 'fromStationName', 'toStationName'),
    avlDayList,
    bkgCfg: readConfig(record.bkgCfg),
  };
}

export type Gender = 'M' | 'F' | 'T';

/** A traveller of the booking in progress, with the texts that the form shows for his codes. */
export interface PassengerEntry {
  passengerName: string;
  passengerAge: string;
  passengerGender: Gender;
  /** "NC" means no preference; absent for a child who takes no berth. */
  passengerBerthChoice?: string;
  berth: string;
  passengerNationality: string;
  country: string;
  passengerFoodChoice: string;
  passengerFoodChoiceLbl?: string;
  /** Says of a child of five to eleven years whether it gets a berth. */
  childBerthFlag?: boolean;
  snrDiscountOpted: boolean;
  /** Asks the back end to remember this traveller. */
  saveFlag: boolean;
}

/** A traveller as the booking enquiry sends him. */
export interface PassengerRecord {
  passengerSerialNumber: number;
  passengerName: string;
  passengerAge: string;
  passengerGender: Gender;
  passengerBerthChoice?: string;
  passengerNationality?: string;
  saveFlag: boolean;
  passengerFoodChoice?: string;
  childBerthFlag?: boolean;
  passengerConcession?: 'srctzTAge';
  forgoConcession?: true;
  concessionOpted: boolean;
}

/** A traveller as the back end remembers him, from the saved list or a past booking. */
export interface KnownPassenger {
  passengerName: string;
  passengerAge: string;
  passengerGender: Gender;
  passengerBerthChoice: string;
  passengerNationality: string;
  passengerSerialNumber: string;
}

export function readPassenger(value: unknown): KnownPassenger {
  const texts = textsOf(
    value,
    'passengerName',
    'passengerAge',
    'passengerGender',
    'passengerBerthChoice',
    'passengerNationality',
    'passengerSerialNumber',
  );
  const { passengerGender: gender } = texts;
  return { ...texts, passengerGender: gender === 'F' || gender === 'T' ? gender : 'M' };
}

const bookingTexts = [
  'clientTxnId',
  'pnrNo',
  'bookingId',
  'trainNo',
  'trainName',
  'journeyDate',
  'depatureTime',
  'arrivalTime',
  'frmStation',
  'frmStationName',
  'toStation',
  'toStationName',
  'clazz',
  'quota',
  'totalAmt',
  'amount',
  'noOfPassengers',
  'ticketStatus',
] as const;

/** A booking of the past. Its journey date is "DD-MM-YYYY". */
export type PastBooking = Record<(typeof bookingTexts)[number], string>;

export function readPastBooking(value: unknown): PastBooking {
  return textsOf(value, ...bookingTexts);
}

const bookedTexts = [
  'passengerName',
  'currentStatus',
  'currentCoachId',
  'currentBerthNo',
  'bookingBerthNo',
] as const;

export type BookedPassenger = Record<(typeof bookedTexts)[number], string>;

export function readBookedPassenger(value: unknown): BookedPassenger {
  return textsOf(value, ...bookedTexts);
}

/** How a booking ended, as the rail operator's page reports it. */
export interface BookingResponse {
  errorMessage?: string;
  pnrNumber?: string;
  reservationId?: string;
  clientTransactionId?: string;
  statusCode?: string;
  numberOfAdults?: string;
  psgnDtlList?: BookedPassenger[];
}

/** How a new customer of the operator will sign in there. */
export interface AccountDetails {
  userName: string;
  securityQuestion: string;
  securityAns: string;
  prefLanguage: string;
}

export interface PersonalDetails {
  firstName: string;
  lastName: string;
  gender: string;
  /** "DD-MM-YYYY" */
  dob: string;
  martialStatus: string;
  occupation: string;
  /** Absent as long as nobody has typed it. */
  uidNumber?: string;
  countryId: string;
  nationalityId: string;
  email: string;
  mobile: string;
}
