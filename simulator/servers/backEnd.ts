import type { StartChoice } from '../host/choice';

/** A request that a back end answers, with the state of the start that sent it. */
export interface Call<State> {
  state: State;
  /** What the clock of the page shows that started the program. */
  now: Date;
  start: StartChoice;
  method: string;
  /** The address below the back end, without its query. */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  text: string;
  /** The body read as JSON; undefined when there is none or it isn't JSON. */
  body: unknown;
  /** The address of this back end, for links in its answers. */
  address: string;
  /** Shows a line in the simulator's running list, such as a one-time password that was sent. */
  tell: (line: string) => void;
}

export interface Answer {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

interface AnswerOptions {
  status?: number;
  headers?: Record<string, string>;
}

export interface BackEnd<State> {
  /** Its folder below the servers' address. */
  name: string;
  /** A fresh state for every start of a program. `now` is the clock of the page that started it. */
  createState: (start: StartChoice, now: Date) => State;
  /** Handlers by "METHOD /path"; a part ":name" of the path takes any text, "*" takes the rest. */
  operations: Record<string, (call: Call<State>) => Answer | Promise<Answer>>;
  /** Values that a settings file may name as "{name}", made when the simulator starts. */
  settings?: Record<string, string>;
}

export function defineBackEnd<State>(backEnd: BackEnd<State>): BackEnd<State> {
  return backEnd;
}

export function json(body: unknown, options: AnswerOptions = {}): Answer {
  return answer(JSON.stringify(body), 'application/json; charset=utf-8', options);
}

/** A page for the web view. Posted messages reach the program through `ReactNativeWebView`. */
export function page(html: string, options: AnswerOptions = {}): Answer {
  return answer(html, 'text/html; charset=utf-8', options);
}

export function file(
  bytes: string | Uint8Array,
  type: string,
  options: AnswerOptions = {},
): Answer {
  return answer(bytes, type, options);
}

function answer(body: string | Uint8Array, type: string, options: AnswerOptions): Answer {
  const headers = { 'Content-Type': type, ...options.headers };
  return { status: options.status ?? 200, headers, body };
}
