import { startRecord } from '../../host/starts/QorviIrt';
import { type Answer, defineBackEnd, json, page } from '../backEnd';
import { accountOperations, isKnownIfsc } from './account';
import { cardOperations, cardPage, cardResult } from './cards';
import { createState } from './customers';
import { dashboardOf } from './dashboard';
import { receipt, statement } from './downloads';
import { identityFault } from './identity';
import { partyOperations } from './parties';
import { payeeOperations, retailPayeeCode } from './payees';
import { paymentOperations } from './payments';
import { propertyOperations } from './properties';
import { recordOperations } from './records';
import { accepted, type Operation, type RentCall, type Reply, Request, refused } from './replies';

const operations: Record<string, Operation> = {
  ...accountOperations,
  ...propertyOperations,
  ...partyOperations,
  ...payeeOperations,
  ...paymentOperations,
  ...cardOperations,
  ...recordOperations,
  getDashBoardData1: call => accepted({ ...dashboardOf(call) }),
  getDashBoardData: call => accepted({ ...dashboardOf(call) }),

  // Nothing in the program uses these; they only confirm.
  addCollectRequest: () => accepted(),
  addAccount: () => accepted(),
  makeImpsPayment: () => accepted(),
  makeRtgsPayment: () => accepted(),
  makeAccToAccPayment: () => accepted(),
  'merchantRegistrationService/:step': () => accepted(),
};

const rolled = Object.entries(operations).map(([path, operation]) => [
  `POST /rentapp/rent/oapi/V1/${path}`,
  signedIn(call => json(answerOf(call, path, operation))),
]);

/** The rent server for both host apps. */
export const rent = defineBackEnd({
  name: 'rent',
  createState,
  settings: { rentPayeeCode: retailPayeeCode },
  operations: {
    'POST /rentapp/rent/sec/V1/authenticate': call => json(authenticate(call)),
    ...Object.fromEntries(rolled),
    'POST /rentapp/rent/oapi/V1/ifscValidation': signedIn(call =>
      json(isKnownIfsc(new Request(call.body).text('ifscCode'))),
    ),
    'POST /rentapp/rent/oapi//V1/getSchedulePaymentTransaction': signedIn(({ state, body }) =>
      json(
        body === state.authToken
          ? accepted({ schedulePayment: state.schedules })
          : refused('401', 'Please sign in'),
      ),
    ),
    'GET /rentapp/rent/oapi/V1/downloadPaymentPdf/:from/:to': signedIn(statement),
    'GET /rentapp/rent/oapi/V1/downloadPaymentPdf/:from/:to/:type/:property': signedIn(statement),
    'GET /rentapp/rent/oapi/V1/downloadReceiptPdf/:payment/:property/:day': signedIn(receipt),
    'GET /rentapp/card/:id': cardPage,
    'GET /rentapp/success': cardResult,
    'GET /rentapp/failure': cardResult,
    'GET /rentapp/callBack': cardResult,
    'GET /rentapp/rent-tnc.html': () => page('<h1>Rent: terms and conditions</h1>'),
  },
});

function authenticate({ state, body, start }: RentCall): Reply {
  const request = new Request(body);
  const { userId, corpID, token } = startRecord(start);
  const isKnown =
    state.accounts.some(account => account.accNo === request.text('accountNo')) &&
    request.text('custId') === (start.from === 'Harlune' ? userId : corpID) &&
    request.text('channel') === (start.from === 'Harlune' ? 'HLN' : 'KALV') &&
    request.text('harluneToken') === token;
  if (!isKnown) return refused('100', 'Authentication failed');
  return accepted({ ...state.profile, authToken: state.authToken });
}

function signedIn(handle: (call: RentCall) => Answer) {
  return (call: RentCall): Answer =>
    call.headers.authorization === call.state.authToken
      ? handle(call)
      : json(refused('401', 'Please sign in'), { status: 401 });
}

/** The business host wants one of the session's tokens, and gives the next with every reply. */
function answerOf(call: RentCall, path: string, operation: Operation): Reply {
  const request = new Request(call.body);
  const fault = identityFault(call, path, request);
  if (fault) return refused('401', fault, { message: fault });
  const token = tokenOf(request);
  if (call.start.from === 'Harlune' || token === undefined) return operation(call, request);
  const { tokens } = call.state;
  if (!tokens.includes(token)) return refused('401', 'The session token is not valid');
  const reply = operation(call, request);
  const tokenID = `TOKEN-${tokens.length + 1}`;
  tokens.push(tokenID);
  return { ...reply, body: { ...reply.body, tokenID } };
}

function tokenOf(request: Request): string | undefined {
  const block = ['vortaAccountVO', 'deleteAccountRequestVO'].find(name => request.has(name));
  const { tokenID, tokenId } = (block ? request.inner(block) : request).fields;
  const token = tokenID ?? tokenId;
  return token === undefined ? undefined : String(token);
}
