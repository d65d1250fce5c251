import type { StackScreenProps } from '@react-navigation/stack';
import type {
  AccountDetails,
  AvlFeeDayList,
  BookingResponse,
  KnownPassenger,
  PastBooking,
  PersonalDetails,
  TrainEntry,
} from './records';
import type { Booking } from './session';

/** Every rail screen with what it must be told. */
export type RailRoutes = {
  IrctcM: undefined;
  TrainList: {
    trainBtwnStnsList: TrainEntry[];
    stationNames: Record<string, string>;
    /** The travellers of the past booking that is being booked again. */
    quickBookPsgnDtlList?: KnownPassenger[];
  };
  PassengerDetailsM: {
    avlFeeDayList: AvlFeeDayList;
    applicableBerthTypes: string[];
    showInsurance: boolean;
    snrCtznDiscountAppl: boolean;
    /** "1": the booking needs the address at the destination. */
    captureDstAddress: string;
  };
  ReviewItenary: undefined;
  ItenaryPayment: undefined;
  WaitPage: { transactionId: string };
  /** Only of a payment that waits for its result it is known what was booked. */
  BookingSuccess: { bookingResponse: BookingResponse; booking?: Booking };
  /** The home again, below a finished booking. */
  Home: undefined;
  RecentSearches: { bookings: PastBooking[] };
  QuickBook: { bookings: PastBooking[] };
  QuickBookDetails: { booking: PastBooking; passengers: KnownPassenger[] };
  AddPassenger: undefined;
  IRCTCAccountCreationStep1: undefined;
  /** What the former steps of the registration have asked. */
  IRCTCAccountCreationStep2: { regForm: AccountDetails };
  IRCTCAccountCreationStep3: { regForm: AccountDetails & PersonalDetails };
};

export type RailScreenProps<Name extends keyof RailRoutes> = StackScreenProps<RailRoutes, Name>;
export type RailNavigation = RailScreenProps<keyof RailRoutes>['navigation'];
