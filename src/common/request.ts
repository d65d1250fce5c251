import { recordOf, textOf } from './reading';

/** One exchange with a back end. `body` goes out as JSON text; a text goes out as it is. */
export interface JsonRequest {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  body?: unknown;
  /** Milliseconds until the exchange counts as lost. Left out, it waits as long as the phone does. */
  timeout?: number;
  signal?: AbortSignal;
}

export type RequestFailure = 'timeout' | 'connection' | 'aborted' | 'unreadable';

export type RequestOutcome =
  | { ok: true; status: number; headers: Headers; body: unknown }
  | { ok: false; reason: RequestFailure; status?: number; headers?: Headers; text?: string };

/** With these a gateway speaks in place of the server, whose work may be done all the same. */
const gatewayStatuses = [502, 503, 504];

/**
 * Sends a request and reads the reply as JSON, whatever the server's status. Never throws: a caller
 * learns from the outcome whether anything readable came back from the server itself.
 */
export async function requestJson(request: JsonRequest): Promise<RequestOutcome> {
  const reply = await requestText(request);
  if (!reply.ok) return reply;
  const { status, headers, body: text } = reply;
  const unreadable = { ok: false, reason: 'unreadable', status, headers, text } as const;
  try {
    const body = JSON.parse(text);
    return gatewayStatuses.includes(status) && !isFromBank(body) ? unreadable : { ...reply, body };
  } catch {
    return unreadable;
  }
}

/**
 * Whether a reply's own code says that the server broke on its way: then it has said nothing of what it was to pay, book or
 * store, and may have done it. Any other code is the bank's word, also beside an HTTP status of 500.
 */
export const hasBroken = (code: string) => /^5\d\d$/.test(code);

/** A gateway has no codes but those of HTTP. */
function isFromBank(body: unknown): boolean {
  const code = textOf(recordOf(recordOf(body)?.status)?.code);
  return code !== '' && !hasBroken(code);
}

export type TextOutcome =
  | { ok: true; status: number; headers: Headers; body: string }
  | { ok: false; reason: RequestFailure };

/** The same exchange for replies that are not JSON, such as XML. */
export async function requestText(request: JsonRequest): Promise<TextOutcome> {
  const abort = new AbortController();
  let reason: RequestFailure = 'connection';
  const stop = (why: RequestFailure) => {
    reason = why;
    abort.abort();
  };
  const onAbort = () => stop('aborted');
  if (request.signal?.aborted) return { ok: false, reason: 'aborted' };
  request.signal?.addEventListener('abort', onAbort);
  const { timeout } = request;
  const timer = timeout === undefined ? undefined : setTimeout(() => stop('timeout'), timeout);
  try {
    const response = await fetch(request.url, {
      method: request.method ?? 'GET',
      headers: { ...usualHeaders, ...request.headers },
      body: bodyOf(request.body),
      signal: abort.signal,
    });
    const body = await response.text();
    return { ok: true, status: response.status, headers: response.headers, body };
  } catch {
    return { ok: false, reason };
  } finally {
    clearTimeout(timer);
    request.signal?.removeEventListener('abort', onAbort);
  }
}

/** Also without a body: some servers refuse a request that names no type. */
const usualHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

function bodyOf(body: unknown): string | undefined {
  if (body === undefined || typeof body === 'string') return body;
  return JSON.stringify(body);
}
