import { type JsonRequest, type RequestOutcome, requestJson } from '../../../common/request';

/** Milliseconds until an exchange counts as lost: nothing keeps the customer waiting for ever. */
const usualTimeout = 60_000;

type ProblemCode =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'CANCEL_ERROR'
  | 'UNKNOWN_ERROR';

export interface HttpReply {
  ok: boolean;
  problem: ProblemCode | null;
  status?: number;
  /** The body, when there is a readable one. */
  data?: unknown;
}

/** Why an exchange failed, in words that the stores keep as their error text. */
const problemKinds = [
  'cannot-connect',
  'timeout',
  'server',
  'unknown',
  'unauthorized',
  'forbidden',
  'not-found',
  'bad-data',
] as const;

export interface GeneralApiProblem {
  kind: (typeof problemKinds)[number] | '';
  /** It can pass by itself. */
  temporary?: true;
}

export async function exchange(request: JsonRequest): Promise<HttpReply> {
  const outcome = await requestJson({ ...request, timeout: request.timeout ?? usualTimeout });
  const problem = problemOf(outcome);
  const data = outcome.ok ? outcome.body : undefined;
  return { ok: problem === null, problem, status: outcome.status, data };
}

function problemOf(outcome: RequestOutcome): ProblemCode | null {
  const { status } = outcome;
  if (status === undefined) return outcome.ok ? 'UNKNOWN_ERROR' : lostCodes[outcome.reason];
  if (status >= 200 && status < 300) return null;
  if (status >= 400 && status < 500) return 'CLIENT_ERROR';
  return status >= 500 && status < 600 ? 'SERVER_ERROR' : 'UNKNOWN_ERROR';
}

const lostCodes = {
  timeout: 'TIMEOUT_ERROR',
  connection: 'CONNECTION_ERROR',
  aborted: 'CANCEL_ERROR',
  unreadable: 'UNKNOWN_ERROR',
} as const;

/** What a failed exchange means to the program; nothing for one that the program cancelled itself. */
export function getGeneralApiProblem({ problem, status }: HttpReply): GeneralApiProblem | null {
  console.error(`The gateway's answer: ${problem}`);
  switch (problem) {
    case 'CONNECTION_ERROR':
      return { kind: 'cannot-connect', temporary: true };
    case 'TIMEOUT_ERROR':
      return { kind: 'timeout', temporary: true };
    case 'SERVER_ERROR':
      return { kind: 'server' };
    case 'CLIENT_ERROR':
      return { kind: clientKinds[status ?? 0] ?? '' };
    case 'CANCEL_ERROR':
      return null;
    default:
      return { kind: 'unknown', temporary: true };
  }
}

/** Whether an error text is one of the program's own words rather than a sentence for the customer. */
export function isProblemKind(text: string): boolean {
  return (problemKinds as readonly string[]).includes(text);
}

const clientKinds: Record<number, GeneralApiProblem['kind']> = {
  401: 'unauthorized',
  403: 'forbidden',
  404: 'not-found',
};

/** Whether the gateway has turned a request away, so that the bank never saw it. */
export function isTurnedAway({ kind }: GeneralApiProblem): boolean {
  return kind === '' || Object.values(clientKinds).includes(kind);
}
