import type { Middleware } from '@reduxjs/toolkit';
import { decryptNative, encryptNative } from '../host';
import { apiEnd, apiStart, restart, updateSessionTimestamp } from '../store/actions';
import { type ApiActionPayload, apiAction, type Dispatch } from './apiAction';
import { ExchangeFailure, sendToGateway } from './gateway';

/** Counts the starts of the program: a reply for a former one reaches nobody. */
let starts = 0;

/** Performs the API actions; what comes of them reaches `onSuccess` or `onFailure`. */
export const apiMiddleware: Middleware = store => next => action => {
  if (restart.match(action)) starts += 1;
  const result = next(action);
  if (apiAction.match(action)) perform(action.payload, store.dispatch);
  return result;
};

async function perform(request: ApiActionPayload, dispatch: Dispatch): Promise<void> {
  const { loaderLabel, onSuccess, onFailure } = request;
  const start = starts;
  const isOver = () => start !== starts;
  if (loaderLabel) dispatch(apiStart(loaderLabel));
  try {
    const reply = await exchange(request);
    if (isOver()) return;
    onSuccess(dispatch, reply);
  } catch (error) {
    if (isOver()) return;
    onFailure(dispatch, error);
  } finally {
    if (!isOver()) {
      if (loaderLabel) dispatch(apiEnd(loaderLabel));
      dispatch(updateSessionTimestamp(Date.now()));
    }
  }
}

async function exchange(request: ApiActionPayload): Promise<unknown> {
  const isEncrypted = request.isEncryption && request.method.toLowerCase() === 'post';
  if (!isEncrypted) return sendToGateway(request);
  if (request.urlType === 'OTP') {
    // Its cipher is large and rarely needed: it stays out of the way at the start.
    const { decryptResponse, encryptBody } = await import('./envelope');
    return decryptResponse(await sendToGateway({ ...request, data: encryptBody(request.data) }));
  }
  const data = await encryptNative(JSON.stringify(request.data));
  return openReply(await sendToGateway({ ...request, data }));
}

async function openReply(reply: unknown): Promise<unknown> {
  try {
    return JSON.parse((await decryptNative(reply)).decryptedPayload);
  } catch {
    throw new ExchangeFailure('The reply could not be decrypted', true);
  }
}
