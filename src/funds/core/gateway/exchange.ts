import { decryptNative, encryptNative } from '../host';
import { ExchangeFailure, type GatewayRequest, sendToGateway } from './gateway';

/** Sends a body that only the bank can read, and opens its reply. */
export async function exchangeSealed(request: GatewayRequest): Promise<unknown> {
  if (request.urlType === 'OTP') {
    // Its cipher is large and rarely needed: it stays out of the way at the start.
    const { decryptResponse, encryptBody } = await import('./envelope');
    return decryptResponse(await sendToGateway({ ...request, body: encryptBody(request.body) }));
  }
  const body = await encryptNative(JSON.stringify(request.body));
  return openReply(await sendToGateway({ ...request, body }));
}

async function openReply(reply: unknown): Promise<unknown> {
  try {
    return JSON.parse((await decryptNative(reply)).decryptedPayload);
  } catch {
    throw new ExchangeFailure('The reply could not be decrypted', true);
  }
}
