import { textsOf } from '../../common/reading';
import { hasBroken } from '../../common/request';

/** Every reply of the rail back end. Some carry their result beside `data`. */
export interface RailEnvelope {
  status: { code: string; desc?: string };
  data?: unknown;
  [field: string]: unknown;
}

export const FETCH_FAILED = 'Error while fetching details, Please try again';
export const DATA_FAILED = 'Error While fecthing data, please try again';
const TATKAL_HOURS =
  'Ticket booking is not allowed during Tatkal timings. Request to try after Tatkal timings.';

/** What a screen expects of a reply, and what it says when something else comes. */
export interface ReplyRules<Data> {
  /** Takes what the screen needs from the data; nothing when it isn't there. */
  read: (data: unknown) => Data | undefined;
  /** Codes that are an answer too, without data: what they stand for. */
  none?: Record<string, Data>;
  /** Codes with a text of their own. */
  texts?: Record<string, string>;
  /** The operator refuses bookings while Tatkal tickets are sold; says so in the bank's words. */
  tatkalWording?: boolean;
  /** The operator's texts that are said otherwise. */
  refusals?: Record<string, string>;
  /** Any other code. */
  failed?: string;
  /** Data that the screen can't use. */
  unusable?: string;
  /** No answer, one without any data, or a server that broke. */
  lost?: string;
}

export type Reading<Data> =
  | { ok: true; data: Data }
  /** `isRefusal`: the operator has said no. Without it, what was asked for may have been done all the same. */
  | { ok: false; text: string; isRefusal?: true };

/** The one place that decides what a reply of the rail back end means. */
export function readReply<Data>(reply: RailEnvelope, rules: ReplyRules<Data>): Reading<Data> {
  const { code } = reply.status;
  const { failed = FETCH_FAILED, unusable = failed, lost = failed } = rules;
  if (rules.none && code in rules.none) return { ok: true, data: rules.none[code] as Data };
  const ownText = rules.texts?.[code];
  if (ownText) return { ok: false, text: ownText };
  // Turned away at the door: nothing was done, and the next try signs in anew.
  if (code === '401') return { ok: false, text: FETCH_FAILED, isRefusal: true };
  const { errorMessage, message } = textsOf(reply.data, 'errorMessage', 'message');
  const reason = wordingOf(errorMessage || message, rules);
  // What is no clear answer may still say why, and he reads it.
  const unclear = (text: string) =>
    ({ ok: false, text: reason ? `${reason}\n\n${text}` : text }) as const;
  if (code === '333' || hasBroken(code)) return unclear(lost);
  if (code !== '000') return unclear(failed);
  if (errorMessage) return { ok: false, text: reason, isRefusal: true };
  const data = rules.read(reply.data);
  if (data !== undefined) return { ok: true, data };
  return unclear(reply.data ? unusable : lost);
}

function wordingOf(reason: string, rules: ReplyRules<unknown>): string {
  const tatkal = /Action not allowed at this time|50036/.test(reason);
  if (tatkal && rules.tatkalWording) return TATKAL_HOURS;
  return rules.refusals?.[reason] ?? reason;
}
