import { events } from '../host/events';
import { start } from './start';

/** What the next request to a path meets instead of the back end's own answer. */
export interface NextAnswer {
  /**
   * "unsent": the request never arrives; "lost": the back end does its work, but its answer is lost;
   * "gateway": it does its work, but a gateway has given up by then and answers in its place, in its form;
   * "broken": it does its work, then breaks and answers in the bank's form that it has;
   * "silent": it does its work and no answer ever comes.
   */
  connection?: 'unsent' | 'lost' | 'gateway' | 'broken' | 'silent';
  /** An answer in place of the back end's, which isn't asked. A record is sent as JSON. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** The answer comes this many milliseconds after the request, by the clock of the page. */
  delay?: number;
}

export interface RecordedRequest {
  method: string;
  path: string;
  body?: string;
  status?: number;
  reply?: string;
  /** What the back end told beside its answer, such as what it has done. Known also when the answer got lost. */
  told: string[];
}

/** Every request to a back end of this start, in order. */
export const requests: RecordedRequest[] = [];
const planned: { path: string; answer: NextAnswer }[] = [];

/** Plans the next answer to the address that ends in this path, its query left out. */
export function answerNext(path: string, answer: NextAnswer) {
  planned.push({ path, answer });
}

export function takePlanned(url: string): NextAnswer | undefined {
  const { pathname } = new URL(url, location.href);
  const index = planned.findIndex(plan => pathname.endsWith(plan.path));
  return index < 0 ? undefined : planned.splice(index, 1)[0]?.answer;
}

/** Records what goes to the back ends, gives them the page's clock and applies planned answers. */
export function installNetwork() {
  const send = window.fetch.bind(window);
  window.fetch = async (input, init) => {
    const sentAt = Date.now();
    const request = new Request(input, init);
    const { pathname, search } = new URL(request.url);
    const [, , , ...below] = pathname.split('/');
    if (!pathname.startsWith('/servers/')) return send(request);

    const text = request.method === 'GET' ? undefined : await request.clone().text();
    const entry: RecordedRequest = {
      method: request.method,
      path: `/${below.join('/')}${search}`,
      body: text || undefined,
      told: [],
    };
    requests.push(entry);
    const line = `${entry.method} ${entry.path}`;
    events.add({ kind: 'request', line, detail: entry.body });
    const plan = takePlanned(request.url) ?? {};
    const response = await exchange(request, plan, sentAt, async () => {
      const answer = await send(withStart(request));
      keepTold(entry, answer);
      return answer;
    });
    entry.status = response.status;
    keepReply(entry, response.clone());
    return response;
  };
}

function keepTold(entry: RecordedRequest, { headers }: Response) {
  entry.told = JSON.parse(decodeURIComponent(headers.get('x-simulator-told') ?? '[]'));
  for (const told of entry.told) events.add({ kind: 'told', line: told });
}

async function exchange(
  request: Request,
  plan: NextAnswer,
  sentAt: number,
  askBackEnd: () => Promise<Response>,
): Promise<Response> {
  if (plan.connection === 'unsent') throw new TypeError('Failed to fetch');
  let response = isReplaced(plan) ? replaced(plan) : await askBackEnd();
  if (plan.connection === 'lost') throw new TypeError('Failed to fetch');
  if (plan.connection === 'gateway') response = replaced(fault(504, 'Gateway Timeout'));
  if (plan.connection === 'broken') response = replaced(fault(500, 'Internal Server Error'));
  if (plan.connection === 'silent') await pause(request.signal);
  // The clock may have been moved on while the back end worked: that time counts too.
  if (plan.delay) await pause(request.signal, sentAt + plan.delay - Date.now());
  return response;
}

const fault = (status: number, message: string): NextAnswer => ({
  status,
  body: { status: { code: String(status), message } },
});

function isReplaced(plan: NextAnswer): boolean {
  return plan.status !== undefined || plan.body !== undefined;
}

function replaced({ status = 200, body = '', headers }: NextAnswer): Response {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  return new Response(text, {
    status,
    headers: { 'Content-Type': 'application/json', ...headers },
  });
}

function withStart(request: Request): Request {
  const headers = new Headers(request.headers);
  headers.set('x-simulator-start', encodeURIComponent(JSON.stringify(start.choice)));
  headers.set('x-simulator-now', String(Date.now()));
  return new Request(request, { headers });
}

/** Waits, for ever when no time is given; an aborted request ends it as a lost one. */
function pause(signal: AbortSignal, milliseconds?: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const abort = () => reject(new DOMException('Aborted', 'AbortError'));
    if (signal.aborted) return abort();
    signal.addEventListener('abort', abort);
    if (milliseconds !== undefined) setTimeout(resolve, milliseconds);
  });
}

async function keepReply(entry: RecordedRequest, response: Response) {
  entry.reply = await response.text().catch(() => undefined);
  events.add({ kind: 'request', line: `${entry.status} ${entry.path}`, detail: entry.reply });
}
