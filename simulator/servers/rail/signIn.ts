import { createDecipheriv, createHash, randomUUID } from 'node:crypto';
import settings from '../../../settings/simulator/QorviIrt.json';
import { type Answer, type Call, json } from '../backEnd';
import type { RailState } from './state';

const tokenName = 'X-Rail-Token';
const prefix = 'Bearer ';

/** Deciphers the customer's credentials and hands out the first token. */
export function signIn({ state, body }: Call<RailState>): Answer {
  const { username, password } = readCredentials(body);
  if (!username || password !== 'host-session-token') {
    return json({ status: { code: '401', desc: 'Invalid credentials' } });
  }
  const tokenInfo = { tokenName, prefix, token: newToken(state) };
  return json({ status: { code: '200', desc: 'Success' }, tokenInfo });
}

/** What `openssl enc -d -aes-256-cbc -md md5 -a -pass pass:…` does. */
function readCredentials(body: unknown): { username?: string; password?: string } {
  try {
    const { encodedString } = body as { encodedString: string };
    const bytes = Buffer.from(encodedString, 'base64');
    if (bytes.subarray(0, 8).toString() !== 'Salted__') return {};
    const { key, iv } = keyFrom(settings.railPassPhrase, bytes.subarray(8, 16));
    const decipher = createDecipheriv('aes-256-cbc', key, iv);
    return JSON.parse(
      decipher.update(bytes.subarray(16), undefined, 'utf8') + decipher.final('utf8'),
    );
  } catch {
    return {};
  }
}

function keyFrom(phrase: string, salt: Buffer) {
  let digest = Buffer.alloc(0);
  let material = Buffer.alloc(0);
  while (material.length < 48) {
    digest = createHash('md5').update(digest).update(phrase).update(salt).digest();
    material = Buffer.concat([material, digest]);
  }
  return { key: material.subarray(0, 32), iv: material.subarray(32, 48) };
}

type Handler = (call: Call<RailState>) => Answer;

/** Lets a handler answer only who names his type and brings a token, and renews the token with the reply. */
export function signedIn(handler: Handler): Handler {
  return call => {
    if (call.headers['content-type'] !== 'application/json') {
      return json({ status: 415, error: 'Unsupported Media Type' }, { status: 415 });
    }
    if (!hasToken(call)) return json({ status: { code: '401', desc: 'Not signed in' } });
    const answer = handler(call);
    const headers = { ...answer.headers, [tokenName.toLowerCase()]: newToken(call.state) };
    return { ...answer, headers };
  };
}

export function hasToken({ state, headers }: Call<RailState>): boolean {
  const sent = headers[tokenName.toLowerCase()] ?? '';
  return sent.startsWith(prefix) && state.tokens.has(sent.slice(prefix.length));
}

function newToken(state: RailState): string {
  const token = randomUUID();
  state.tokens.add(token);
  return token;
}
