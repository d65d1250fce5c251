import type { UnknownAction } from '@reduxjs/toolkit';
import { notEmptyArray } from '../amounts';
import { snakeCase, triggerAPIGTMEvent } from '../analytics';
import { wentWrong } from '../failureTexts';
import { apiAction, type Dispatch } from '../gateway/apiAction';
import type { UrlType } from '../gateway/gateway';
import type { ClientCodeRecord } from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { store } from '../store/store';

/** What the fund services answer. */
export interface ServiceResponse<Row = unknown> {
  ErrorCode?: string | null;
  /** For the customer, when there is a code. */
  ErrorDescription?: string;
  Data?: Row[];
  Message?: string;
}

/** What a caller can be told. */
type AnswerParts = [unknown?, unknown?, unknown?];

/** What comes of an exchange, in the order in which it happens. */
export interface Outcome<Answer extends AnswerParts> {
  event?: 'failed' | 'success_with_unexpected_response';
  label?: string;
  /** Further analytics. */
  report?: () => void;
  before?: UnknownAction[];
  /** What the caller's `callbackFunc` gets. */
  answer?: Answer;
  after?: UnknownAction[];
}

/** An operation of the back end: what is asked, and what each way of ending means. */
interface Service<Reply, Answer extends AnswerParts> {
  path: string;
  urlType?: UrlType;
  /** The busy flag that is on meanwhile. */
  busy?: string;
  body: unknown;
  headers?: Record<string, string>;
  noApiType?: boolean;
  isEncryption?: boolean;
  /** What the names of its analytics events begin with; without it there are none. */
  events?: string;
  /** Whose data the store gets. A reply that comes after another client was chosen isn't stored. */
  client?: ClientCodeRecord | null;
  callbackFunc?: (...answer: Answer) => void;
  /** Reads a reply. When it throws, the exchange has failed. */
  read: (reply: Reply) => Outcome<Answer>;
  failed: Outcome<Answer> | ((error: unknown) => Outcome<Answer>);
}

/** The action that asks the back end; a screen dispatches it. */
export function service<Reply, Answer extends AnswerParts>(operation: Service<Reply, Answer>) {
  const { path, urlType, busy, body, headers, noApiType, isEncryption = true } = operation;
  return apiAction({
    url: path,
    method: 'POST',
    data: body,
    isEncryption,
    ...(urlType && { urlType }),
    ...(busy && { loaderLabel: busy }),
    ...(headers && { headers }),
    ...(noApiType && { noApiType }),
    onSuccess: (dispatch, reply) => settle(operation, operation.read(reply as Reply), dispatch),
    onFailure(dispatch, error) {
      const { failed } = operation;
      const event = { event: 'failed', label: messageOf(error) } as const;
      const outcome = typeof failed === 'function' ? failed(error) : failed;
      settle(operation, { ...event, ...outcome }, dispatch);
    },
  });
}

/**
 * From here on the exchange has ended as it has: an error in one of the steps is logged, keeps none of
 * the others from happening and never makes a failure of a success.
 */
function settle<Reply, Answer extends AnswerParts>(
  { events, client, callbackFunc }: Service<Reply, Answer>,
  { event, label, report, before = [], answer, after = [] }: Outcome<Answer>,
  dispatch: Dispatch,
): void {
  const isStored = client === undefined || codeOf(client) === codeOf(selectedClient());
  const keep = (actions: UnknownAction[]) =>
    isStored ? actions.map(action => () => dispatch(action)) : [];
  const steps = [
    () => events && event && triggerAPIGTMEvent(`${events}_api_${event}`, snakeCase(label)),
    report,
    ...keep(before),
    () => answer && callbackFunc?.(...answer),
    ...keep(after),
  ];
  for (const step of steps) attempt(step);
}

function attempt(step: (() => unknown) | undefined): void {
  try {
    step?.();
  } catch (error) {
    console.error(error);
  }
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

const codeOf = (client: ClientCodeRecord | null) => client?.MWIClientCode;

export const selectedClient = () => store.getState().user.clientCode;

/** Who asks, as most requests say it. */
export const asClient = (digits = 10) => ({
  OberlynxID: Globals.OberlynxID,
  MWIClientCode: codeOf(selectedClient()),
  ReferenceNumber: getRandomNumber(digits),
});

/** The same for the services that spell the id differently. */
export function asClientId(digits = 10) {
  const { OberlynxID: OberlynxId, ...rest } = asClient(digits);
  return { OberlynxId, ...rest };
}

/** A code made of blanks is an error for some services and none for others. */
export const isRefused = (reply: ServiceResponse) => Boolean(reply.ErrorCode);
export const isAccepted = (reply: ServiceResponse) => reply.ErrorCode?.trim() === '';

/** Why a service refuses. There is always a text: by it a caller tells a failure from a success. */
export const refusalText = (reply: ServiceResponse) => reply.ErrorDescription || wentWrong;

export const hasRows = <Row>(
  reply: ServiceResponse<Row>,
): reply is ServiceResponse<Row> & { Data: [Row, ...Row[]] } => notEmptyArray(reply.Data);

/** The adviser's platform answers with JSON whose content is a text of JSON. */
export function adviserReply<Reply>(reply: unknown): Reply {
  return typeof reply === 'string' ? JSON.parse(reply) : (reply as Reply);
}

/** Answers in two parts: the text of a failure, or null and the result. */
export type PairAnswer<Result> = [error: string | null, result?: Result | null];
export type PairCallback<Result> = (...answer: PairAnswer<Result>) => void;
