import settings from '../../../settings/simulator/Zelmarquin.json';
import { type Answer, file, json } from '../backEnd';
import { open, type Sealed, seal } from '../hostCipher';
import type { Fields, FundsCall } from './state';

type Key = 'gatewayKey' | 'otpGatewayKey' | 'crmGatewayKey' | 'kycGatewayKey';

/** Lets only requests with the right key through. */
export const keyed =
  (key: Key, handler: (call: FundsCall) => Answer | Promise<Answer>) =>
  (call: FundsCall): Answer | Promise<Answer> =>
    call.headers.apikey === settings[key]
      ? handler(call)
      : json({ error: { message: 'Invalid API key' } }, { status: 401 });

/** A service that gets and gives texts which only host app and gateway can read. */
export const sealedText = (
  handler: (call: FundsCall, text: string) => string,
  key: Key = 'gatewayKey',
) => keyed(key, async call => json(await seal(handler(call, await open(call.body as Sealed)))));

export const sealed = (handler: (call: FundsCall, data: Fields) => unknown, key?: Key) =>
  sealedText((call, text) => JSON.stringify(handler(call, JSON.parse(text))), key);

export const rows = (Data: unknown[]) => ({ ErrorCode: '', ErrorDescription: '', Data });

export const refusal = (ErrorCode: string, ErrorDescription: string) => ({
  ErrorCode,
  ErrorDescription,
  Data: [],
});

/** How some services say "none". */
export const nothingFound = { ErrorCode: '404', ErrorDescription: 'No records found' };

export const noClient = refusal('404', 'The client code is unknown');

export const xml = (text: string): Answer => file(text, 'text/xml; charset=utf-8');
