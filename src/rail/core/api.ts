import { recordOf, textOf } from '../../common/reading';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { settings } from '../../shell/settings';
import { fetchRecord, lostReply, type RailRequest, sendToRail } from './client';
import { encipher } from './credentials';
import type { RailEnvelope } from './replies';
import { RailData, railRecalled } from './session';

/** Everything that the rail back end does for this program. */
export const RailApi = {
  getInitialData: post('/v2/getInitialData'),
  getTrainsBetween: post('/v2/getTrainsBtwStns'),
  getAvlFareenquiry: post('/v2/avlFareenquiry'),
  getBookingHistory: post('/v2/getBookingHistory'),
  getBookingDetails: get('/v2/bookingDetails/'),
  getUserDetails: post('/v2/getUserDetails'),
  getSavedList: post('/v2/getPassengerDetails'),
  getPinDetails: post('/v2/getPinDtls'),
  checkUserAvailability: post('/v2/checkUserAvalibility'),
  makePayment: post('/v2/makePayment'),
  forgotPassword: post('/v2/forgetPassword/P'),
  pnrEnquiry: get('/v2/getPnrStatus/'),
  doCancel: post('/v2/doCancellation'),
  fileTDR: post('/v2/fileTDR'),
  register: post('/v2/register'),
  /** The whole reply is the record of the picture. */
  getCaptcha: () => whenSignedIn(() => fetchRecord({ method: 'GET', route: '/v2/getCaptcha' })),
};

function post(route: string) {
  return (body: object) => send({ method: 'POST', route, body });
}

/** The id becomes one part of the address, whatever it holds. */
function get(route: string) {
  return (id: string) => send({ method: 'GET', route: route + encodeURIComponent(id) });
}

async function send(request: RailRequest): Promise<RailEnvelope> {
  return (await whenSignedIn(() => sendToRail(request))) ?? lostReply;
}

export async function whenSignedIn<Reply>(exchange: () => Promise<Reply>) {
  const customer = RailData.userDtl;
  await preActivity();
  // The host may have started the program for another customer meanwhile.
  return customer === RailData.userDtl ? exchange() : undefined;
}

/**
 * A refused sign-in stops nothing: the back end then refuses the request itself. With the first answer it is also known
 * which payments an earlier start of the app has left.
 */
async function preActivity() {
  await authenticate();
  await railRecalled();
  restartSessionExpiry();
}

/** Each request signs in for itself until one has succeeded: a silent sign-in must not hold the others. */
async function authenticate() {
  if (RailData.isAuthenticated && RailData.tokenInfo.token !== '') return;
  const { userId, token, bayUserId } = RailData.userDtl;
  const credentials = JSON.stringify({ username: userId, password: token, bayUserId });
  const encodedString = encipher(credentials, settings.railPassPhrase);
  const reply = await sendToRail({ method: 'POST', route: '/auth', body: { encodedString } });
  const tokenInfo = recordOf(reply.tokenInfo);
  if (reply.status.code !== '200' || !tokenInfo) return;
  RailData.tokenInfo = {
    tokenName: textOf(tokenInfo.tokenName),
    prefix: textOf(tokenInfo.prefix),
    token: textOf(tokenInfo.token),
  };
  RailData.isAuthenticated = true;
}
