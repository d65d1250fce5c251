/**
 * How an operation ended. "unanswered" says that nothing readable came back: the server may have done
 * its work all the same, so nothing that moves money is sent again by itself.
 */
export type RentAnswer<Body = object> = Done<Body> | Refusal<Body> | { ended: 'unanswered' };

export interface Done<Body = object> {
  ended: 'done';
  body: Partial<Body>;
}

export interface Refusal<Body = object> {
  ended: 'refused';
  code: string;
  /** What the server says beside the code; may be empty. */
  text: string;
  /** What it says in the body, where transfers and enrolments tell their reason; may be empty. */
  bodyText: string;
  body: Partial<Body>;
}

type Fields = Record<string, unknown>;

/**
 * Reads the envelope that every reply comes in. An operation whose result is its body isn't done
 * without one, whatever the code says.
 */
export function readReply<Body>(reply: unknown, needsBody: boolean): RentAnswer<Body> {
  const { status, body } = fieldsOf(reply);
  const { code, message } = fieldsOf(status);
  if (code === undefined || code === null) return { ended: 'unanswered' };

  const fields = fieldsOf(body);
  const given = Object.entries(fields).filter(([, value]) => value !== null);
  const known = Object.fromEntries(given) as Partial<Body>;
  if (code === '200' && (body || !needsBody)) return { ended: 'done', body: known };
  return {
    ended: 'refused',
    code: String(code),
    text: plain(message),
    bodyText: plain(fields.message ?? fields.Message),
    body: known,
  };
}

export function tokenIn(reply: unknown): string | undefined {
  const { tokenID } = fieldsOf(fieldsOf(reply).body);
  return typeof tokenID === 'string' && tokenID ? tokenID : undefined;
}

/** Some reasons come wrapped in a pair of "MESSAGE" tags. */
function plain(text: unknown): string {
  if (typeof text !== 'string') return '';
  if (!text.includes('<MESSAGE>')) return text;
  return text.replace('<MESSAGE>', '').replace('</MESSAGE>', '');
}

function fieldsOf(value: unknown): Fields {
  return typeof value === 'object' && value !== null ? (value as Fields) : {};
}
