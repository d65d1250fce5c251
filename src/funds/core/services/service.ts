import type { UnknownAction } from '@reduxjs/toolkit';
import { BankCopy } from '../../../common/bankCopy';
import { figureOf, recordOf, recordsOf, textOf } from '../../../common/reading';
import { snakeCase, triggerAPIGTMEvent } from '../analytics';
import { wentWrong } from '../failureTexts';
import { exchangeSealed } from '../gateway/exchange';
import { ExchangeFailure, type GatewayRequest, sendToGateway } from '../gateway/gateway';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { type RootState, store } from '../store/store';

/** How the bank answered. A failure always has a text for the customer. */
export type Answer<Result> =
  | { ended: 'done'; result: Result }
  /** Nothing was done. */
  | { ended: 'refused'; text: string }
  /** No answer could be read: the bank may have done what it was asked for all the same. */
  | { ended: 'unknown'; text: string };

/** What an answer means beside what the caller learns. */
interface Meaning {
  event?: 'failed' | 'success_with_unexpected_response';
  label?: string;
  /** Further analytics. */
  report?: () => void;
  /** What the store keeps of it, before the caller goes on. */
  keep?: UnknownAction[];
}

type Outcome<Result> = { answer: Answer<Result> } & Meaning;

export const done = <Result>(result: Result, ...keep: UnknownAction[]): Outcome<Result> => ({
  answer: { ended: 'done', result },
  keep,
});

export const refused = (text: string, meaning?: Meaning): Outcome<never> => ({
  answer: { ended: 'refused', text: text || wentWrong },
  ...meaning,
});

/** A refusal for an answer that lacks what it should have. */
export const unexpected = (text: string, label?: string) =>
  refused(text, { event: 'success_with_unexpected_response', label });

/** An operation of the back end: what is asked, and what each way of ending means. */
interface Service<Result> extends GatewayRequest {
  isEncryption?: boolean;
  /** What the names of its analytics events begin with; without it there are none. */
  events?: string;
  /** Reads an answer. When it throws, nobody knows what the bank did. */
  read: (reply: unknown) => Outcome<Result>;
  /** Only the bank's own code refuses it: what a gateway turns away is lost. */
  onlyReads?: boolean;
  /** What the customer reads when no answer came. */
  lost: string | ((error: unknown) => string);
  /** What else that means. */
  whenLost?: Meaning;
}

const followers = new Set<() => void>();

/** Calls back after every finished exchange with the back end, also a failed one. */
export function onExchange(follower: () => void): () => void {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/**
 * Asks the back end. The answer comes when the store has what it keeps of it; it never comes once the program was
 * started anew. A screen asks through `useBank`.
 */
export async function callService<Result>(service: Service<Result>): Promise<Answer<Result>> {
  const start = hostParams();
  const outcome = await outcomeOf(service);
  if (start !== hostParams()) return new Promise(() => {});
  follow(service, outcome);
  for (const tell of followers) tell();
  return outcome.answer;
}

/** Others for every start of the program. */
export const hostParams = () => store.getState().user.zelmarquinParams;

async function outcomeOf<Result>(service: Service<Result>): Promise<Outcome<Result>> {
  const exchange = service.isEncryption === false ? sendToGateway : exchangeSealed;
  let reply: unknown;
  try {
    // The host encrypts the body first, and meanwhile the customer may leave.
    reply = await exchange({ apiType: Globals.DelvoraFlag, ...service });
  } catch (error) {
    return lostOutcome(service, error);
  }
  try {
    return service.read(reply);
  } catch (error) {
    return lostOutcome(service, new ExchangeFailure(messageOf(error), true));
  }
}

/** Whether the bank may have done what it was asked for, though no answer came. */
export const mayBeDone = (error: unknown) =>
  error instanceof ExchangeFailure && error.outcomeUnknown;

function lostOutcome(
  { lost, whenLost, onlyReads }: Pick<Service<never>, 'lost' | 'whenLost' | 'onlyReads'>,
  error: unknown,
): Outcome<never> {
  const text = (typeof lost === 'string' ? lost : lost(error)) || wentWrong;
  return {
    answer: { ended: onlyReads || mayBeDone(error) ? 'unknown' : 'refused', text },
    event: 'failed',
    label: messageOf(error),
    ...whenLost,
  };
}

/**
 * The exchange has ended as it has: an error in one of the steps is logged, keeps none of the others from happening and
 * never makes a failure of a success.
 */
function follow<Result>(
  { events }: Service<Result>,
  { event, label, report, keep = [] }: Outcome<Result>,
): void {
  if (events && event) {
    attempt(() => triggerAPIGTMEvent(`${events}_api_${event}`, snakeCase(label)));
  }
  if (report) attempt(report);
  keepInStore(...keep);
}

/** An error of whoever follows the store makes no failure of what has succeeded. */
export function keepInStore(...actions: UnknownAction[]): void {
  for (const action of actions) attempt(() => store.dispatch(action));
}

function attempt(step: () => unknown): void {
  try {
    step();
  } catch (error) {
    console.error(error);
  }
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

export const selectedClient = () => store.getState().user.clientCode;
export const clientCode = () => selectedClient()?.MWIClientCode ?? '';

/** A copy of what the bank has about the chosen client; `keep` and `lack` say what the store gets of an answer. */
export const clientCopy = <Value, Result, Question = never>({
  ask,
  keep,
  lack = () => [],
  read,
}: {
  ask: (question?: Question) => Promise<Answer<Result>>;
  keep: (result: Result) => UnknownAction[];
  lack?: () => UnknownAction[];
  read: (state: RootState) => Value;
}) =>
  new BankCopy<Value, Answer<Result>, Question>({
    owner: selectedClient,
    ask,
    keep: answer => keepInStore(...keep((answer as { result: Result }).result)),
    lack: () => keepInStore(...lack()),
    read: () => read(store.getState()),
  });

/** Who asks, as most requests say it. */
export const asClient = (digits = 10) => ({
  OberlynxID: Globals.OberlynxID,
  MWIClientCode: selectedClient()?.MWIClientCode,
  ReferenceNumber: getRandomNumber(digits),
});

/** The same for the services that spell the id differently. */
export function asClientId(digits = 10) {
  const { OberlynxID: OberlynxId, ...rest } = asClient(digits);
  return { OberlynxId, ...rest };
}

/** What the fund services answer. */
export interface ServiceResponse<Row> {
  ErrorCode?: string | number;
  /** For the customer, when there is a code. */
  ErrorDescription: string;
  Message: string;
  /** Missing when the answer has no list. */
  Data?: Row[];
}

/** Reads an answer of the fund services, each of its rows with the reader of its record. */
export function readResponse<Row>(
  reply: unknown,
  readRow: (row: unknown) => Row,
): ServiceResponse<Row> {
  const record = recordOf(reply);
  if (!record) throw new Error('The reply is no record');
  return {
    ErrorCode: figureOf(record.ErrorCode),
    ErrorDescription: textOf(record.ErrorDescription),
    Message: textOf(record.Message),
    Data: recordsOf(record.Data, readRow),
  };
}

/** A code made of blanks is an error for some services and none for others. */
export const isRefused = ({ ErrorCode }: ServiceResponse<unknown>) => Boolean(ErrorCode);
export const isAccepted = ({ ErrorCode }: ServiceResponse<unknown>) =>
  ErrorCode !== undefined && String(ErrorCode).trim() === '';

/** The rows of an answer that can't do without a list; it may be empty. */
export function rowsOf<Row>({ Data }: ServiceResponse<Row>): Row[] {
  if (!Data) throw new Error('The reply has no list');
  return Data;
}

/** An answer without a list may be how the bank says "none": it says so when it does it twice. */
export async function listOrNone<Row>(
  ask: () => Promise<Answer<Row[] | undefined>>,
): Promise<Answer<Row[]>> {
  const first = await ask();
  const answer = first.ended === 'done' && !first.result ? await ask() : first;
  return answer.ended === 'done' ? { ended: 'done', result: answer.result ?? [] } : answer;
}

/** A row that goes back to the server: where it had null, it gets null, and no field is missing. */
export const asSent = (row: object) =>
  Object.fromEntries(Object.entries(row).map(([name, value]) => [name, value ?? null]));

/** The adviser's platform answers with JSON whose content is a text of JSON. */
export function readAdviserReply(reply: unknown) {
  return recordOf(typeof reply === 'string' ? JSON.parse(reply) : reply) ?? {};
}
