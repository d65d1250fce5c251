import { type JsonRecord, recordOf, recordsOf, textOf } from '../../common/reading';

/**
 * How an operation ended. "unanswered" says that no clear answer came back: the server may have done
 * its work all the same.
 */
export type RentAnswer<Body = object> = Done<Body> | Refusal | Unclear<'unanswered'>;

/** The same for what moves money. Its third end has a word of its own, so that nobody calls it a failure. */
export type MoneyAnswer<Body = object> = Done<Body> | Refusal | Unclear<'unconfirmed'>;

interface Unclear<End> {
  ended: End;
  /** What the server has said all the same. */
  words?: string;
}

export interface Done<Body = object> {
  ended: 'done';
  body: Partial<Body>;
}

export interface Refusal {
  ended: 'refused';
  code: string;
  /** What the server says beside the code; may be empty. */
  text: string;
  /** What it says in the body, where transfers and enrolments tell their reason; may be empty. */
  bodyText: string;
  hasBody: boolean;
}

/**
 * Whether nobody knows how it ended: no answer came, or a "200" that lacks its body, or what is `needed` of it.
 */
export function isUnknown<Body>(answer: RentAnswer<Body>, needed?: keyof Body): boolean {
  if (answer.ended === 'done') return needed !== undefined && answer.body[needed] === undefined;
  return answer.ended === 'unanswered' || answer.code === '200';
}

/** What an operation takes from the body of its reply, and how each field is read. */
export type Readers = Record<string, (value: unknown) => unknown>;

/** A field that is missing, or can't be read at all, is absent. */
export type BodyOf<Wanted extends Readers> = {
  [Name in keyof Wanted]: Exclude<ReturnType<Wanted[Name]>, undefined>;
};

/**
 * Reads the envelope that every reply comes in. An operation whose result is its body isn't done
 * without one, whatever the code says.
 */
export function readReply<Wanted extends Readers>(
  reply: unknown,
  wanted: Wanted,
  needsBody: boolean,
): RentAnswer<BodyOf<Wanted>> {
  const { status, body } = recordOf(reply) ?? {};
  const { code, message } = recordOf(status) ?? {};
  if (code === undefined || code === null || code === '') return { ended: 'unanswered' };

  const fields = recordOf(body);
  if (code === '200' && (fields || !needsBody)) {
    return { ended: 'done', body: readBody(fields ?? {}, wanted) };
  }
  return {
    ended: 'refused',
    code: String(code),
    // Beside a "200" that lacks its result stands "Success", which is no reason for a failure.
    text: String(code) === '200' ? '' : reason(message),
    bodyText: reason(fields?.message ?? fields?.Message),
    hasBody: fields !== undefined,
  };
}

function readBody<Wanted extends Readers>(fields: JsonRecord, wanted: Wanted) {
  const known = Object.entries(wanted)
    .filter(([name]) => fields[name] !== undefined && fields[name] !== null)
    .map(([name, read]) => [name, read(fields[name])])
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(known) as Partial<BodyOf<Wanted>>;
}

/** The readers of fields that are texts. */
export function texts<Name extends string>(...names: Name[]) {
  const readers = names.map(name => [name, textOf]);
  return Object.fromEntries(readers) as Record<Name, typeof textOf>;
}

export function list<Entry>(read: (record: JsonRecord) => Entry) {
  return (value: unknown) => recordsOf(value, read);
}

/** Records by a key of the server's, such as an id or a month. */
export function map<Entry>(read: (record: JsonRecord) => Entry) {
  return (value: unknown): Record<string, Entry> | undefined => {
    const records = recordOf(value);
    if (!records) return undefined;
    const entries = Object.entries(records).flatMap(([key, entry]) => {
      const record = recordOf(entry);
      return record ? [[key, read(record)]] : [];
    });
    return Object.fromEntries(entries);
  };
}

export function tokenIn(reply: unknown): string | undefined {
  return textOf(recordOf(recordOf(reply)?.body)?.tokenID) || undefined;
}

const partOfPage = /<(!doctype|html|head|title|body|div|center|h\d|p)\b/i;

/**
 * The server's words for the customer. Some come wrapped in a pair of "MESSAGE" tags; a page of a gateway
 * that has slipped in says nothing to him.
 */
function reason(text: unknown): string {
  if (typeof text !== 'string' || partOfPage.test(text)) return '';
  if (!text.includes('<MESSAGE>')) return text;
  return text.replace('<MESSAGE>', '').replace('</MESSAGE>', '');
}
