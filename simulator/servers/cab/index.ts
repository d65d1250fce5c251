import { randomUUID } from 'node:crypto';
import { type Answer, type Call, defineBackEnd, json, page } from '../backEnd';
import { cancellationCharge, cancelReasons, productsFor } from './fares';
import { helpPage, linkedPage, linkPage, supportPage } from './pages';
import {
  bookingTimeout,
  createRide,
  isOver,
  listedRide,
  progressOf,
  type Ride,
  trackReply,
} from './rides';
import { type CabState, createState } from './state';

type CabCall = Call<CabState>;
type Handler = (call: CabCall) => Answer;

const userId = 'OLA-550123';
const appToken = 'operator-app-token';
const driverComes = ['CALL_DRIVER', 'CLIENT_LOCATED'];

/**
 * The bank's cab back end and the cab operator, over one table of rides. A driver is found after 12
 * seconds, comes, waits and drives; nobody takes a bike. The account 50100000000000 has no money.
 */
export const cab = defineBackEnd({
  name: 'cab',
  createState,
  operations: {
    'POST /qorviola/ola/sec/V1/authenticate': call => {
      const { harluneToken, custId } = textsOf(call);
      if (harluneToken !== 'host-session-token' || !custId) return refused('Invalid session');
      call.state.bankToken = randomUUID();
      return done(session(call));
    },
    'POST /qorviola/ola/oapi/V1/updateUserToken': forCustomer(call => {
      if (textsOf(call).access_token) call.state.isLinked = true;
      return done(session(call));
    }),
    'POST /qorviola/ola/oapi/V1/bookRide': forCustomer(bookRide),
    'POST /qorviola/ola/oapi/V1/getUserRides': forCustomer(({ state, now }) =>
      done({ bookings: state.rides.map(ride => listedRide(ride, now)) }),
    ),
    'POST /qorviola/ola/oapi/V1/abortRide': forCustomer(call => {
      // Meant for what has no driver yet, but the real bank may call off one who is on his way, too.
      const ride = rideNamed(call);
      const isComing = ride && driverComes.includes(progressOf(ride, call.now).status);
      if (isComing) call.tell('A driver on his way has lost his customer');
      const states = ['ALLOTMENT_PENDING', 'ALLOTMENT_FAILED', ...driverComes];
      return endRide(call, states, 'This request can no longer be taken back');
    }),
    'POST /qorviola/ola/oapi/V1/cancelRide': forCustomer(call =>
      endRide(call, driverComes, 'This ride can no longer be cancelled'),
    ),
    'POST /qorviola/ola/oapi/V1/sendSosSignal': forCustomer(call => {
      const ride = rideNamed(call);
      const isRiding = ride && progressOf(ride, call.now).status === 'IN_PROGRESS';
      if (!isRiding) return refused('There is no ride under way');
      call.tell(`Help called for ride ${ride.rideId}`);
      return done({}, 'Help is on the way. Your emergency contacts have been told.');
    }),
    'POST /qorviola/ola/oapi/V1/getFavouritesLocs': forCustomer(({ state }) =>
      done({ locations: state.favourites }),
    ),
    'POST /qorviola/ola/oapi/V1/addFavourite': forCustomer(call => {
      const { address_type = '', address_line1 = '', lat = '', lng = '' } = textsOf(call);
      call.state.favourites.push({ address_type, address_line1, lat, lng });
      call.tell(`Place saved: ${address_type}, ${address_line1}`);
      return done({});
    }),

    'GET /v1/products': forLinked(({ state, query }) => {
      const pickup = pointIn(query, 'pickup');
      if (!pickup)
        return json({ code: 'INVALID_LOCATION', message: 'Where shall we pick you up?' });
      const products = productsFor(pickup, pointIn(query, 'drop'), query.get('category'));
      const previous_cancellation_charges = state.charges.map(amount => ({ amount }));
      return json({ ...products, previous_cancellation_charges });
    }),
    'GET /v1/bookings/track_ride': forLinked(({ state, query, now }) => {
      const ride = state.rides.find(({ bookingId }) => bookingId === query.get('booking_id'));
      return json(ride ? trackReply(ride, now) : { status: 'FAILURE', reason: 'NO_SUCH_BOOKING' });
    }),
    'GET /v1/bookings/cancel/reasons': forLinked(({ query }) =>
      json(cancelReasons(query.get('category') ?? 'mini')),
    ),
    'GET /v1/bookings/feedback/options': forLinked(() => {
      const options = ['Driving', 'Cleanliness', 'Behaviour', 'Route', 'Payment'];
      return json({ status: 'SUCCESS', driver_feedback_options: options });
    }),

    'GET /link/:user': ({ address }) =>
      page(linkPage(`${address}/account/linked`, `${randomUUID()}==`)),
    'GET /account/linked': () => page(linkedPage()),
    'GET /qorviola/ola/update/olssupport': ({ address }) => page(supportPage(`${address}/help`)),
    'GET /help': () => page(helpPage()),
  },
});

/** What the bank says of a customer who has signed in. */
function session({ state, address, now }: CabCall): object {
  if (state.isLinked) state.operatorToken ||= `Bearer ${randomUUID()}`;
  return {
    olaTokenAvailable: state.isLinked,
    olaXappToken: appToken,
    olaCustAuthToken: state.operatorToken,
    authToken: state.bankToken,
    olaUserId: userId,
    oauthUrl: `${address}/link/`,
    // Only the beginning of the address on which the page ends.
    returnURI: `${address}/account`,
    userRidesResponseVO: { bookings: state.rides.map(ride => listedRide(ride, now)) },
  };
}

function bookRide(call: CabCall): Answer {
  const { state, now, body } = call;
  const { category = '', accountNo, pickup_address = '', drop_address = '' } = textsOf(call);
  const figures = body as Record<string, number>;
  const place = (end: string, address: string) => ({
    latitude: figures[`${end}_lat`] ?? 0,
    longitude: figures[`${end}_lng`] ?? 0,
    address,
  });
  if (accountNo === '50100000000000') return refused('There is not enough money in the account');
  const ride = createRide({
    category,
    pickup: place('pickup', pickup_address),
    drop: place('drop', drop_address),
    fare: figures.estimatedMaxFare ?? 0,
    bookedAt: now.getTime(),
  });
  state.rides.unshift(ride);
  call.tell(`Cab booked: ${category} from ${pickup_address} to ${drop_address}, ₹ ${ride.fare}`);
  const live = state.rides.filter(each => !isOver(each, now));
  if (live.length > 1) call.tell(`${live.length} cabs for one customer`);
  state.charges = [];
  return done({ bookingId: ride.bookingId, rideId: ride.rideId, bookingTimeout });
}

/** Ends the ride when it is in one of these states. A driver who has come is paid for his way. */
function endRide(call: CabCall, states: string[], refusal: string): Answer {
  const ride = rideNamed(call);
  const status = ride && progressOf(ride, call.now).status;
  if (!ride || !status || !states.includes(status)) return refused(refusal);
  ride.isCancelled = true;
  call.tell(`Cab called off: ${ride.category}`);
  if (status === 'CLIENT_LOCATED') call.state.charges.push(cancellationCharge);
  return done({}, 'Your ride has been cancelled.');
}

function rideNamed(call: CabCall): Ride | undefined {
  return call.state.rides.find(({ rideId }) => rideId === textsOf(call).rideId);
}

function forCustomer(handler: Handler): Handler {
  return call => {
    const isCustomer = call.state.bankToken && call.headers.authorization === call.state.bankToken;
    return isCustomer ? handler(call) : refused('Your session has ended', '401');
  };
}

/** The operator answers the bank's program only for customers who have linked their account. */
function forLinked(handler: Handler): Handler {
  return call => {
    const { authorization, 'x-app-token': app } = call.headers;
    const { operatorToken } = call.state;
    if (app === appToken && operatorToken && authorization === operatorToken) return handler(call);
    return json({ code: 'INVALID_TOKEN', message: 'Please link your account again' });
  };
}

function done(body: object, message = 'Success'): Answer {
  return json({ status: { code: '200', message }, body });
}

function refused(message: string, code = '412'): Answer {
  return json({ status: { code, message } });
}

function textsOf({ body }: CabCall) {
  return (body ?? {}) as Partial<Record<string, string>>;
}

function pointIn(query: URLSearchParams, end: 'pickup' | 'drop') {
  const [latitude, longitude] = [query.get(`${end}_lat`), query.get(`${end}_lng`)].map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
}
