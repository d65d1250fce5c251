import type { Ending } from './endings';
import type { MoneyAnswer, Refusal, RentAnswer } from './reply';
import { rentSession } from './session';

/** Follows the words about every payment whose end nobody knows. */
export const mayHaveMoved =
  'The payment may have gone through. Please check your account before you pay again.';

/** The same about a collection: a tenant who is asked twice may pay twice. */
export const mayHaveAsked =
  'The request may have been sent. Please check with your tenant before you collect again.';

/** What follows a request: what the customer meets, one more request, or nothing at all. */
export type Next = Ending | AnyRequest | undefined;

interface Outcomes<Body> {
  /** What keeps the request from being sent, like a field that isn't filled in right. */
  check?(): Ending | undefined;
  done(body: Partial<Body>): Next;
  /** Refusals that have an outcome of their own, by their code. */
  codes?: Record<string, (refusal: Refusal) => Next>;
  /** Left out, a refusal ends like a request without an answer. */
  refused?(refusal: Refusal): Next;
}

/** One request, and what follows each way in which it can end. */
export interface RentRequest<Body> extends Outcomes<Body> {
  send(): Promise<RentAnswer<Body>>;
  /** No answer came, or anything broke: the server may have done its work all the same. */
  unanswered(): Ending;
}

/** A request that moves money. */
export interface MoneyRequest<Body> extends Outcomes<Body> {
  send(): Promise<MoneyAnswer<Body>>;
  /**
   * No answer came: the screen's own words, and what shows them, an alert or the page of a failure. That the
   * money may have moved is added to them, and told apart for a page that would ask for another try.
   */
  unconfirmed: { text: string; tell(text: string, mayBeDone?: boolean): Ending };
}

export type AnyRequest = RentRequest<object> | MoneyRequest<object>;

/** Around a request that follows another: with this, its `done` knows what the reply holds. */
export function next<Body>(request: RentRequest<Body> | MoneyRequest<Body>): AnyRequest {
  return request;
}

/**
 * Runs request after request and gives back what the customer is to meet. Whatever breaks on the way
 * ends as if no answer had come to the request that it belongs to. `onPaid` hears of money that has moved,
 * or may have.
 */
export async function endingOf(
  first: AnyRequest,
  onPaid: () => void = () => {},
): Promise<Ending | undefined> {
  const customer = rentSession.user;
  let request = first;
  // The host may have started the program for somebody else meanwhile.
  while (rentSession.user === customer) {
    const outcome = await outcomeOf(request, onPaid);
    if (!outcome) return undefined;
    if ('show' in outcome) return { ...outcome, show: () => showSurely(outcome, request) };
    request = outcome;
  }
  return undefined;
}

async function outcomeOf(request: AnyRequest, onPaid: () => void): Promise<Next> {
  try {
    const fault = request.check?.();
    if (fault) return fault;
    if ('unconfirmed' in request) rentSession.awaitsOutcome = true;
    return followed(request, await request.send(), onPaid);
  } catch (error) {
    console.error(error);
    return lost(request, onPaid);
  }
}

function followed(request: AnyRequest, answer: RentAnswer | MoneyAnswer, onPaid: () => void): Next {
  if (answer.ended === 'done') {
    if ('unconfirmed' in request) onPaid();
    return request.done(answer.body);
  }
  if (answer.ended !== 'refused') return lost(request, onPaid);
  const { codes = {} } = request;
  const own = Object.hasOwn(codes, answer.code) ? codes[answer.code] : undefined;
  if (own) return own(answer);
  return request.refused ? request.refused(answer) : lost(request, onPaid);
}

function lost(request: AnyRequest, onPaid?: () => void): Ending {
  if ('unanswered' in request) return request.unanswered();
  onPaid?.();
  const { text, tell } = request.unconfirmed;
  return tell(`${text} ${mayHaveMoved}`, true);
}

/** Also an ending can break, like a screen that is opened with what isn't there. */
function showSurely(ending: Ending, request: AnyRequest) {
  rentSession.awaitsOutcome = false;
  try {
    ending.show();
  } catch (error) {
    console.error(error);
    lost(request).show();
  }
}
