import type { IncomingMessage, ServerResponse } from 'node:http';
import { readChoice, type StartChoice } from '../host/choice';
import { type Answer, type BackEnd, type Call, json } from './backEnd';

/** One start of a program: its choice, its clock and the state that each back end holds for it. */
interface Start {
  choice: StartChoice;
  /** How far the page's clock is from the server's own, in milliseconds. */
  ahead: number;
  states: Map<BackEnd<unknown>, unknown>;
}

export type LoadBackEnds = () => Promise<BackEnd<unknown>[]>;

/** Older starts are forgotten, so that a long session doesn't grow for ever. */
const keptStarts = 500;

const webViewScript =
  '<script>window.ReactNativeWebView = { postMessage: text => parent.postMessage({ fromWebView: text }, "*") }</script>';

/** Answers everything below "/servers/": `/servers/START/BACKEND/path`. */
export function serveBackEnds(load: LoadBackEnds) {
  const starts = new Map<string, Start>();

  return async (request: IncomingMessage, response: ServerResponse, next: () => void) => {
    const url = new URL(request.url ?? '/', 'http://simulator');
    // While developing, code that the page shares with a back end comes from this folder too.
    if (!url.pathname.startsWith('/servers/') || url.pathname.endsWith('.ts')) return next();
    const backEnds = await load();
    if (url.pathname === '/servers/values.js') {
      const values = Object.assign({}, ...backEnds.map(backEnd => backEnd.settings));
      const script = `window.simulatorValues = ${JSON.stringify(values)}`;
      return send(response, {
        status: 200,
        headers: { 'Content-Type': 'text/javascript' },
        body: script,
      });
    }
    const [, , id = '', name = '', ...below] = url.pathname.split('/');
    const backEnd = backEnds.find(one => one.name === name);
    if (!backEnd) return send(response, json({ error: `No back end "${name}"` }, { status: 404 }));

    const start = startOf(starts, id, request);
    const now = new Date(Date.now() + start.ahead);
    if (!start.states.has(backEnd)) {
      start.states.set(backEnd, backEnd.createState(start.choice, now));
    }
    const told: string[] = [];
    const text = await readText(request);
    const call = {
      state: start.states.get(backEnd),
      now,
      start: start.choice,
      method: request.method ?? 'GET',
      path: `/${below.join('/')}`,
      query: url.searchParams,
      headers: request.headers as Record<string, string | undefined>,
      text,
      body: readJson(text),
      address: `http://${request.headers.host}/servers/${id}/${name}`,
      tell: (line: string) => told.push(line),
    };
    const answer = await answerCall(backEnd, call);
    const headers = {
      ...answer.headers,
      'x-simulator-told': encodeURIComponent(JSON.stringify(told)),
    };
    send(response, { ...answer, headers });
  };
}

function startOf(starts: Map<string, Start>, id: string, request: IncomingMessage): Start {
  const { 'x-simulator-start': choiceText, 'x-simulator-now': now } = request.headers;
  const known = starts.get(id);
  const choice: StartChoice = choiceText
    ? JSON.parse(decodeURIComponent(String(choiceText)))
    : (known?.choice ?? readChoice(new URLSearchParams()));
  const ahead = now ? Number(now) - Date.now() : (known?.ahead ?? 0);
  if (known && known.choice.customer === choice.customer && known.choice.from === choice.from) {
    known.ahead = ahead;
    return known;
  }
  const fresh = { choice, ahead, states: new Map() };
  starts.set(id, fresh);
  const [oldest] = starts.keys();
  if (starts.size > keptStarts && oldest) starts.delete(oldest);
  return fresh;
}

async function answerCall(
  backEnd: BackEnd<unknown>,
  call: Omit<Call<unknown>, 'params'>,
): Promise<Answer> {
  for (const [operation, handler] of Object.entries(backEnd.operations)) {
    const params = matchOperation(operation, call.method, call.path);
    if (!params) continue;
    try {
      return await handler({ ...call, params });
    } catch (error) {
      console.error(`${backEnd.name}: ${operation}`, error);
      return json({ error: String(error) }, { status: 500 });
    }
  }
  return json({ error: `${backEnd.name} has no ${call.method} ${call.path}` }, { status: 404 });
}

/** The named parts of the path when it is this operation's; nothing when it is another's. */
export function matchOperation(
  operation: string,
  method: string,
  path: string,
): Record<string, string> | undefined {
  const [wantedMethod, wantedPath = ''] = operation.split(' ');
  if (wantedMethod !== method) return undefined;
  const wanted = wantedPath.split('/');
  const parts = path.split('/');
  if (wanted.at(-1) !== '*' && wanted.length !== parts.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, want] of wanted.entries()) {
    const part = parts[index];
    if (want === '*') return { ...params, rest: parts.slice(index).join('/') };
    if (part === undefined) return undefined;
    if (want.startsWith(':')) params[want.slice(1)] = decodeURIComponent(part);
    else if (want !== part) return undefined;
  }
  return params;
}

async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString('utf8');
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function send(response: ServerResponse, answer: Answer) {
  const isPage = answer.headers['Content-Type']?.startsWith('text/html');
  const body = isPage ? `${webViewScript}${answer.body}` : answer.body;
  response.writeHead(answer.status, { 'Cache-Control': 'no-store', ...answer.headers });
  response.end(typeof body === 'string' ? body : Buffer.from(body));
}
