import { events } from './analyticsEvent';

/** What the rail screens are called in the reports of their views. */
export const screenNames = {
  TRAIN_SEARCH: 'trainsearch',
  TRAIN_SEAT_AVAILABILITY: 'trainseatavailability',
  ADD_PASSENGER: 'addpassenger',
  REVIEW_ITENARY: 'reviewitenary',
  PAYMENT: 'payment',
  IRCTC_USERID_PASSWORD: 'irctcuseridpassword',
  BOOKING_SUCCESS: 'Success',
  CHECK_PNR: 'checkPNR',
  MY_BOOKINGS: 'mybookings',
  CANCEL_TICKET: 'cancelticket',
  CANCEL_TICKET_PRECONF: 'cancelticketpreconf',
  CANCEL_TICKET_SUCCESS: 'cancelticketsuccess',
  TDR: 'TDR',
  TDR_PRECONF: 'TDRpreconf',
  TDR_SUCCESS: 'TDRsuccess',
  PRINT_ERS: 'printERS',
  REGISTRATION_USERNAME_AVAIL: 'newuserregistrationuseravailaibility',
  REGISTRATION_PERSONAL: 'newuserregistrationpersonal',
  REGISTRATION_ADDRESS: 'newuserregistrationaddress',
  REGISTRATION_SUCCESSS: 'newuserregistrationsuccess',
  APPSFLYER_BOOKING_SUCCESS: 'IRCTC Success',
} as const;

/** The presses that the rail screens report. */
export const eventNames = {
  ...events('MELVARN-Dashboard', 'TrainSearch', {
    SEARCH_TRAIN_BUTTON: 'SearchTrainButton',
    QUICK_BOOK_LINK: 'Quickbooklink',
    RECENT_SEARCHES_LINK: 'RecentSearcheslink',
  }),
  ...events('MELVARN-Dashboard', 'TrainCheckPNR', {
    PNR_GET_STATUS: 'GetStatus',
  }),
  ...events('MELVARN-Dashboard', 'TrainMyBookings', {
    MYBOOKINGS_CANCEL_BUTTON: 'Cancel',
    MYBOOKINGS_FILETDR_BUTTON: 'FileTDR',
    MYBOOKINGS_ESRDOWNLOAD_BUTTON: 'DownloadERS',
  }),
  ...events('MELVARN-Dashboard', 'TrainAvailability', {
    AVAILABILITY_CLASS_OPTION: 'ClassOption',
    AVAILABILITY_BOOK_BUTTON: 'BookButton',
    AVAILABILITY_CHECK_FUTURE: 'CheckFuture',
  }),
  ...events('MELVARN-Dashboard', 'PassengerDetail', {
    PASSENGERDTL_ADD_DETAILS: 'AddDetail',
    PASSENGERDTL_SAVED_LIST: 'SavedList',
    PASSENGERDTL_PROCEED_BUTTON: 'ProceedBook',
  }),
  ...events('MELVARN-Dashboard', 'UserDetailPopup', {
    USERDTL_PROCEED_BUTTON: 'ProceedBook',
    USERDTL_REGISTRATION_LINK: 'RegistrationLink',
  }),
  ...events('MELVARN-Dashboard', 'PaymentNReview', {
    PAYREVIEW_PROCEED_BUTTON: 'ProceedBook',
    PAYREVIEW_SAVINGS_ACC: 'SavingsAccount',
    PAYREVIEW_DUNSELA_ACC: 'DunselaAccount',
    PAYREVIEW_CREDITCARD_ACC: 'CreditCard',
    PAYREVIEW_FENLOWE_ACC: 'Fenlowe',
    PAYREVIEW_SUBMIT_BUTTON: 'Submit',
  }),
  ...events('MELVARN-Dashboard', 'PassowordRemPopUp', {
    PASSWORD_POPUP_PROCEED_BUTTON: 'Continue',
  }),
  ...events('MELVARN-Dashboard', 'Success', {
    SECCESS_SCREEN_SHAREERS: 'ShareERS',
    SECCESS_SCREEN_DOWNLOADERS: 'DownloadERS',
  }),
};
