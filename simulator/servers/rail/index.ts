import { startRecord } from '../../host/starts/QorviIrt';
import { defineBackEnd, file, json, page } from '../backEnd';
import {
  book,
  code,
  data,
  debit,
  enquire,
  findTrains,
  giveUp,
  operatorPage,
  type RailCall,
  refusal,
} from './booking';
import { eTicket } from './eTicket';
import { masterData, slide } from './masterData';
import { pinDetails } from './pincodes';
import { availability, captcha, register } from './registration';
import { hasToken, signedIn, signIn } from './signIn';
import { createState, historyEntry } from './state';
import { cancelTicket, fileTdr, pnrStatus, ticketsOf } from './tickets';

const textsOf = ({ body }: RailCall) => body as Record<string, string>;

/**
 * The bank's rail back end, with the rail operator behind it. What brings a refusal: the journey from
 * New Delhi to Katra (Tatkal hours), the account 50100000000000 (no money), the mobile number 9999999999
 * (password), the operator's password "wrong". The operator knows the logins "asha_verma" and "rohan_v",
 * their mobile numbers and e-mail addresses. The pincodes 400001 and 462001 have several post offices,
 * 560001 has two cities; a journey to Bhopal asks for an address.
 */
export const rail = defineBackEnd({
  name: 'rail',
  createState,
  operations: {
    'POST /irctc/auth': signIn,

    'POST /irctc/v2/getInitialData': signedIn(call =>
      json({
        status: { code: '000', desc: 'Success' },
        initialData: masterData(call.address, textsOf(call)),
      }),
    ),
    'GET /slides/:index': ({ params }) => file(slide(params.index), 'image/png'),

    'POST /irctc/v2/getTrainsBtwStns': signedIn(findTrains),
    'POST /irctc/v2/avlFareenquiry': signedIn(enquire),
    'POST /irctc/v2/makePayment': signedIn(debit),

    'POST /irctc/v2/getBookingHistory': signedIn(call => {
      const bookings = ticketsOf(call);
      return bookings.length > 0 ? data(bookings.map(historyEntry)) : code('205');
    }),
    'GET /irctc/v2/bookingDetails/:id': signedIn(call => {
      const booking = ticketsOf(call).find(one => one.clientTxnId === call.params.id);
      return booking ? data(historyEntry(booking)) : refusal('No such booking');
    }),

    'GET /irctc/v2/getPnrStatus/:pnr': signedIn(pnrStatus),
    'POST /irctc/v2/doCancellation': signedIn(cancelTicket),
    'POST /irctc/v2/fileTDR': signedIn(fileTdr),

    'POST /irctc/v2/getUserDetails': signedIn(({ state, start }) => {
      const { email: emailId, mobileNo: mobileNO } = startRecord(start);
      return state.userLogin
        ? data({ irctcLoignId: state.userLogin, emailId, mobileNO })
        : code('202');
    }),
    'POST /irctc/v2/getPassengerDetails': signedIn(({ state }) =>
      state.savedPassengers.length > 0 ? data(state.savedPassengers) : code('205'),
    ),
    'POST /irctc/v2/checkUserAvalibility': signedIn(availability),
    'GET /irctc/v2/getCaptcha': signedIn(captcha),
    'POST /irctc/v2/register': signedIn(register),
    'POST /irctc/v2/forgetPassword/P': signedIn(call =>
      textsOf(call).mobileNo === '9999999999'
        ? refusal('WronguserLoginIdormobile.')
        : data({ message: 'Password sent' }),
    ),
    'POST /irctc/v2/getPinDtls': signedIn(call => {
      const { pin = '', city } = textsOf(call);
      return data(pinDetails(pin, city));
    }),

    'GET /irctc/v2/redirect/toirctc/:id': operatorPage,
    'POST /irctc/v2/redirect/toirctc/:id/book': book,
    'POST /irctc/v2/redirect/toirctc/:id/cancel': giveUp,
    'GET /irctc/v2/getESR/:id': call => {
      const booking = ticketsOf(call).find(one => one.clientTxnId === call.params.id);
      if (!hasToken(call) || !booking) return json({ status: { code: '401' } }, { status: 401 });
      return file(eTicket(booking), 'application/pdf');
    },

    'GET /operator': () => page('<title>Rail operator</title><h1>Rail operator</h1>'),
    'GET /catering/*': () => page('<title>Meals</title><h1>Meals on the train</h1>'),
  },
});
