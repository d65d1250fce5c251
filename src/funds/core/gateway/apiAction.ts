import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { Globals } from '../session';
import type { GatewayRequest } from './gateway';

// The store's own dispatch can't be named here: the store needs the middleware that needs this.
export type Dispatch = (action: UnknownAction) => unknown;

export interface ApiActionPayload extends Required<GatewayRequest> {
  onSuccess: (dispatch: Dispatch, reply: unknown) => void;
  onFailure: (dispatch: Dispatch, error: unknown) => void;
  /** The busy flag of the `appState` slice; empty for none. */
  loaderLabel: string;
  /** Encrypts the body of a POST and decrypts its reply. */
  isEncryption: boolean;
}

/** A request to the bank's gateway. Dispatching it sends it. */
export const apiAction = createAction('API', (request: Partial<ApiActionPayload>) => ({
  payload: {
    url: '',
    urlType: null,
    method: 'GET',
    data: null,
    onSuccess: () => {},
    onFailure: () => {},
    loaderLabel: '',
    headers: null,
    // The host encrypts the body first, and meanwhile the customer may leave.
    apiType: Globals.DelvoraFlag,
    noApiType: false,
    isEncryption: false,
    ...request,
  } satisfies ApiActionPayload as ApiActionPayload,
}));
