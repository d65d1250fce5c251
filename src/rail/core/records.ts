/** Amounts are rupees and stay as the back end wrote them. */
export type Amount = number | string;

/** One entry of a list to choose from. */
export interface Option {
  code: string;
  name: string;
  searchKey?: string;
  id?: number;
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

export interface DayAvailability {
  /** "D-M-YYYY" */
  availablityDate: string;
  availablityStatus: string;
  availablityType?: number | string;
  reasonType?: string;
}

/** How a train and class are to be booked. */
export interface BookingConfig {
  applicableBerthTypes?: string[];
  seniorCitizenApplicable?: boolean;
  /** "1": the booking needs the address at the destination. */
  captureAddress?: string;
  travelInsuranceEnabled?: boolean;
  foodChoiceEnabled?: boolean;
  foodDetails?: string[];
}

/** Availability and fare of one class; after the booking enquiry also what the booking costs. */
export interface AvlFeeDayList {
  avlDayList: DayAvailability[];
  bkgCfg?: BookingConfig;
  fromStationName?: string;
  toStationName?: string;
  baseFare?: Amount;
  totalFare?: Amount;
  totalCollectibleAmount?: Amount;
  travelInsuranceCharge?: Amount;
  qorviCharges?: Amount;
  qorviChargesDiscount?: Amount;
  totalAmount?: Amount;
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
  passengerAge: Amount;
  passengerGender: Gender;
  passengerBerthChoice?: string | null;
  passengerNationality?: string;
  passengerSerialNumber?: Amount;
}

export interface PastBooking {
  clientTxnId: string;
  pnrNo: string;
  bookingId: string;
  trainNo: string;
  trainName: string;
  /** "DD-MM-YYYY" */
  journeyDate: string;
  depatureTime: string;
  arrivalTime: string;
  frmStation: string;
  frmStationName: string;
  toStation: string;
  toStationName: string;
  clazz: string;
  quota: string;
  totalAmt?: Amount;
  amount?: Amount;
  noOfPassengers: Amount;
  ticketStatus: string;
}

export interface BookedPassenger {
  passengerName: string;
  currentStatus: string;
  currentCoachId?: string;
  currentBerthNo?: Amount;
  bookingBerthNo?: Amount;
}

/** How a booking ended, as the rail operator's page reports it. */
export interface BookingResponse {
  errorMessage?: string;
  pnrNumber?: string;
  reservationId?: string;
  clientTransactionId?: string;
  statusCode?: string;
  numberOfAdults?: Amount;
  psgnDtlList?: BookedPassenger[];
}
