import { whenInFront } from '../../common/phoneAlert';
import { shieldDuration } from '../../common/TapShield';
import { patience } from './api';
import { dashboard } from './dashboard';
import { type Doubt, deeds, noteDoubt, questionBefore } from './doubts';
import { after, type Ending, go, quiet, tell } from './endings';
import { goHome } from './navigation';
import type { MoneyAnswer, Refusal, RentAnswer } from './reply';
import { rentSession } from './session';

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
  /** Whom the money request reaches that follows: a question about him comes before anything is recorded. */
  reaches?: Doubt;
  /** No answer came, or anything broke: the server may have done its work all the same. */
  unanswered(): Ending;
}

/**
 * A request that moves money to a landlord, or asks a tenant for it. When no answer comes, or none for a minute, the
 * customer is told what may have happened, and led home.
 */
export interface MoneyRequest<Body> extends Outcomes<Body> {
  send(): Promise<MoneyAnswer<Body>>;
  /** What it does, and for whom. */
  reaches: Doubt;
  /** Where the host hears of it, too. */
  unconfirmed?(): void;
}

export type AnyRequest = RentRequest<object> | MoneyRequest<object>;

/** Around a request that follows another: with this, its `done` knows what the reply holds. */
export function next<Body>(request: RentRequest<Body> | MoneyRequest<Body>): AnyRequest {
  return request;
}

/** The screen on which a chain was started. */
export interface StartingScreen {
  /** False once the customer has left it: then no money moves any more. */
  isInFront(): boolean;
  /** Goes on from a press, after a question. */
  start(request: AnyRequest): void;
}

/** For questions that reach nobody. */
const noScreen: StartingScreen = { isInFront: () => true, start() {} };

/**
 * Runs request after request and gives back what the customer is to meet. Whatever breaks on the way
 * ends as if no answer had come to the request that it belongs to.
 */
export async function endingOf(
  first: AnyRequest,
  screen: StartingScreen = noScreen,
): Promise<Ending | undefined> {
  const { user, customer } = rentSession;
  const isStillHis = () => rentSession.customer === customer;
  /** How the money request went, in short. Once there is one, the customer hears of it wherever he is. */
  let news: Ending | undefined;
  /** What the bank has done, until the customer reads it: in a new start he may be about to do it again. */
  let unread: ReturnType<typeof noteDoubt> | undefined;

  async function outcomeOf(request: AnyRequest): Promise<Next> {
    try {
      const fault = request.check?.();
      if (fault) return fault;
      const isMoney = !('unanswered' in request);
      if (isMoney && (rentSession.isOver || !screen.isInFront())) return undefined;
      const { reaches } = request;
      const goOn = (decided: Doubt) => screen.start({ ...request, reaches: decided });
      const question = reaches && questionBefore(reaches, goOn);
      if (question) return question;
      return isMoney ? await sent(request) : followed(request, await request.send());
    } catch (error) {
      console.error(error);
      return lost(request);
    }
  }

  async function sent(request: MoneyRequest<object>): Promise<Next> {
    const { reaches } = request;
    const { done, unclear } = deeds[reaches.deed];
    news = mayBeDone(reaches);
    rentSession.awaitsOutcome = unclear;
    const noted = noteDoubt(reaches);
    const sending = request.send().then(answer => {
      if (answer.ended === 'refused') noted.strikeOut();
      return answer;
    });
    const tooLate = new Promise<undefined>(resolve => setTimeout(resolve, patience));
    const answer = await Promise.race([sending, tooLate]);
    if (!isStillHis()) return undefined;
    if (!answer) {
      const late = settle(request, sending, noted);
      news = lost(request, { onRead: () => late.then(hear) });
      return news;
    }
    if (answer.ended === 'done') {
      rentSession.awaitsOutcome = noted.named(done);
      news = tell('Success', rentSession.awaitsOutcome, goHome);
      unread = noted;
    }
    if (answer.ended === 'refused') {
      rentSession.awaitsOutcome = noted.named(refusalOf(answer));
      news = tell('Failure', rentSession.awaitsOutcome);
    }
    if (answer.ended === 'unconfirmed') news = mayBeDone(reaches, answer);
    return followed(request, answer);
  }

  /** He goes on without this answer. It completes the record of his payment, and he is to hear of it. */
  async function settle(
    { reaches, done }: MoneyRequest<object>,
    sending: Promise<MoneyAnswer>,
    noted: ReturnType<typeof noteDoubt>,
  ): Promise<Ending | undefined> {
    const answer = await sending;
    const { title, done: text } = deeds[reaches.deed];
    if (answer.ended === 'refused') return tell(title, noted.named(refusalOf(answer)));
    if (answer.ended !== 'done' || !isStillHis()) return undefined;
    // He hears of it before that is complete: he may be about to do it again.
    endingOf({ send: async () => answer, done, unanswered: quiet });
    return go(() => {
      noted.announce();
      tell(title, noted.named(text), () => {
        // The page on which he is about to do it again would do so unasked.
        if (noted.isDecided()) goHome();
        noted.read();
      }).show();
    });
  }

  /** Wherever he is by then. */
  function hear(late?: Ending) {
    if (isStillHis() && !rentSession.isOver) late?.show();
  }

  let request = first;
  for (;;) {
    const outcome = await outcomeOf(request);
    if (!outcome) return undefined;
    if (!('show' in outcome)) {
      request = outcome;
      continue;
    }
    const show = () => {
      if (!isStillHis()) return;
      // Who is in another app reads it once he is back, and never when his session has run out by then.
      if (news) {
        whenInFront(() => {
          unread?.read();
          rentSession.awaitsOutcome = '';
        });
      }
      // When the host has started the program anew meanwhile, the screens that this leads to are gone.
      showSurely((rentSession.user !== user && news) || outcome, request);
    };
    return { ...outcome, show, isNews: news !== undefined };
  }
}

const refusalOf = ({ bodyText, text }: Refusal) => `The bank has refused it. ${bodyText || text}`;

function followed(request: AnyRequest, answer: RentAnswer | MoneyAnswer): Next {
  if (answer.ended === 'done') return request.done(answer.body);
  if (answer.ended !== 'refused') return lost(request, answer);
  const { codes = {} } = request;
  const own = Object.hasOwn(codes, answer.code) ? codes[answer.code] : undefined;
  if (own) return own(answer);
  return request.refused ? request.refused(answer) : lost(request);
}

interface Loss {
  /** What the bank has said, without saying how it ended. */
  words?: string;
  onRead?: () => void;
}

function lost(request: AnyRequest, loss: Loss = {}): Ending {
  if ('unanswered' in request) return below(loss.words, request.unanswered());
  request.unconfirmed?.();
  dashboard.changed();
  return mayBeDone(request.reaches, loss);
}

const below = (words: string | undefined, ending: Ending) =>
  (words && ending.below?.(words)) || ending;

/**
 * The customer may be away. On some phones the alert with which his session ends takes the place of this one: until he has
 * read it, that says the same.
 */
function mayBeDone({ deed }: Doubt, { words, onRead }: Loss = {}): Ending {
  const { title, unclear } = deeds[deed];
  function read() {
    rentSession.awaitsOutcome = '';
    goHome();
    onRead?.();
  }
  // The second tap on "Pay again" isn't to close this unread: no shield reaches an alert.
  return after(
    shieldDuration,
    go(() => {
      whenInFront(() => {
        rentSession.awaitsOutcome = unclear;
      });
      below(words, tell(title, unclear, read)).show();
    }),
  );
}

/** Also an ending can break, like a screen that is opened with what isn't there. */
function showSurely(ending: Ending, request: AnyRequest) {
  try {
    ending.show();
  } catch (error) {
    console.error(error);
    lost(request).show();
  }
}
