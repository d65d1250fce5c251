import { useSyncExternalStore } from 'react';

/** What the program knows of something that the bank has. "None" is the bank's word: a value that is here, and empty. */
export type Known<Value> =
  /** Nobody has asked for it yet, or its answer is still to come. */
  | { is: 'awaited' }
  /** The answer got lost, or the bank has refused it. */
  | { is: 'missing' }
  | { is: 'here'; value: Value };

interface Ended {
  ended: string;
}

type Done<Answer> = Extract<Answer, { ended: 'done' }>;
type Failed<Answer> = Exclude<Answer, { ended: 'done' }>;

interface Source<Value, Answer, Question> {
  /** Whose it is. For another customer, and in another start, nothing is known and nothing on its way. */
  owner: () => unknown;
  /** Asks the bank; without a question for what the store usually has. */
  ask: (question?: Question) => Promise<Answer>;
  /** Writes into the store what has come. */
  keep: (answer: Done<Answer>, question?: Question) => void;
  /** For a store that also says when there is nothing to show. */
  lack?: () => void;
  /** What the store has. */
  read: () => Value;
}

/** Moments are counted: an answer is as old as the moment at which it was asked for. */
const nothingOf = <Question, Answer>(owner: unknown) => ({
  owner,
  isHere: false,
  /** How many answers are on their way. */
  awaited: 0,
  now: 0,
  asked: 0,
  kept: 0,
  changed: 0,
  question: undefined as Question | undefined,
  failure: undefined as Failed<Answer> | undefined,
  /** The answer that was asked for last, until it comes. */
  coming: undefined as { answer: Promise<Answer>; since: number } | undefined,
});

/**
 * A copy of what the bank has, for what screens share and decide by. The value stays in the feature's store. The copy
 * knows whether it is there, and from when; it alone writes there what was loaded, and nothing that was asked for before
 * the last change. What other libraries call "ensure" and "invalidate" is `need` and `changed` here.
 *
 *     export const cart = new BankCopy({
 *       owner: selectedClient,
 *       ask: fetchCart,
 *       keep: ({ result }) => store.dispatch(setCart(result)),
 *       read: () => store.getState().cart,
 *     });
 *
 *     const lines = await cart.need();
 *     if (!lines) return tell('Your cart could not be loaded. Please try again.');
 */
export class BankCopy<Value, Answer extends Ended, Question = never> {
  private readonly source: Source<Value, Answer, Question>;
  private readonly listeners = new Set<() => void>();
  private latest = nothingOf<Question, Answer>(undefined);
  private version = 0;

  constructor(source: Source<Value, Answer, Question>) {
    this.source = source;
  }

  /** For what is decided while drawing; `useKnown` draws anew when it changes. */
  now = (): Known<Value> => {
    const { isHere, awaited, asked } = this.known();
    if (isHere) return { is: 'here', value: this.source.read() };
    return { is: asked > 0 && awaited === 0 ? 'missing' : 'awaited' };
  };

  /** Why it is missing. */
  get failure() {
    return this.known().failure;
  }

  get wasAsked() {
    return this.known().asked > 0;
  }

  /**
   * For a press that stands on it: waits for the answer on its way, and asks once more after a lost one. Without a value
   * it can't be had, and nothing goes out that depends on it.
   */
  need = async (): Promise<Value | undefined> => {
    const known = this.known();
    const isHis = () => known === this.known();
    const settled = () => this.until(() => !isHis() || known.isHere || known.awaited === 0);
    await settled();
    if (isHis() && !known.isHere) {
      // Of several who have waited, one asks for all.
      if (known.awaited === 0) this.load(known.question);
      await settled();
    }
    return isHis() && known.isHere ? this.source.read() : undefined;
  };

  /** Loads it. What is here stays until the answer comes, and after a failure, unless it answers another question. */
  load = (question?: Question): Promise<Answer> => {
    const answer = this.bring(question);
    this.known().coming = { answer, since: Date.now() };
    return answer;
  };

  /**
   * The same for what takes a slow line minutes: several answers at once would keep each other from coming, so the one on
   * its way serves all who ask. After a minute its line may be dead, and another goes out.
   */
  loadSlowly = (question?: Question): Promise<Answer> => {
    const { coming, question: latest } = this.known();
    const isAlive = coming && Date.now() - coming.since < 60_000;
    return isAlive && isSame(question, latest) ? coming.answer : this.load(question);
  };

  private async bring(question?: Question): Promise<Answer> {
    const known = this.known();
    if (!isSame(question, known.question)) this.outdated().isHere = false;
    known.now += 1;
    const asked = known.now;
    Object.assign(known, { asked, question, awaited: known.awaited + 1 });
    this.tell();
    try {
      const answer = await this.source.ask(question);
      if (known !== this.known() || asked < known.changed) return answer;
      if (answer.ended !== 'done') {
        known.failure = answer as Failed<Answer>;
        if (asked === known.asked && !known.isHere) this.source.lack?.();
      } else if (asked > known.kept) {
        this.source.keep(answer as Done<Answer>, question);
        Object.assign(known, { kept: asked, isHere: true });
      }
      return answer;
    } finally {
      if (asked > known.changed) known.awaited -= 1;
      if (asked === known.asked) known.coming = undefined;
      this.tell();
    }
  }

  /** Loads a part of it, which counts unless the customer has changed it, or the whole has come, meanwhile. */
  async loadPart<Part extends Ended>(ask: () => Promise<Part>, keep: (part: Done<Part>) => void) {
    const known = this.known();
    const { now } = known;
    const part = await ask();
    const isNewest = known === this.known() && now >= known.changed && now >= known.kept;
    if (part.ended === 'done' && isNewest) {
      keep(part as Done<Part>);
      this.tell();
    }
    return part;
  }

  /**
   * After what changes it at the bank, or may have, since no answer came: whatever was asked for before counts no more.
   * `write` brings the store in step; without it, it is loaded again.
   */
  changed(): Promise<Answer>;
  changed(write: () => void): void;
  changed(write?: () => void): Promise<Answer> | undefined {
    const known = this.outdated();
    write?.();
    if (!write) known.isHere = false;
    if (!known.isHere) return this.load(known.question);
    this.tell();
    return undefined;
  }

  /** What is here, or on its way, will not do. Whoever needs it loads it. */
  forget() {
    this.outdated().isHere = false;
    this.tell();
  }

  follow = (onChange: () => void) => {
    this.listeners.add(onChange);
    return () => void this.listeners.delete(onChange);
  };

  /** Another one after every change. */
  getVersion = () => this.version;

  private known() {
    const owner = this.source.owner();
    if (owner !== this.latest.owner) this.latest = nothingOf(owner);
    return this.latest;
  }

  /** Nobody waits any more for what was asked before, and it isn't kept. */
  private outdated() {
    const known = this.known();
    known.now += 1;
    return Object.assign(known, { changed: known.now, awaited: 0, coming: undefined });
  }

  private tell() {
    this.version += 1;
    for (const listener of [...this.listeners]) listener();
  }

  private until(isTrue: () => boolean): Promise<void> {
    return new Promise(resolve => {
      const look = () => {
        if (!isTrue()) return;
        stop();
        resolve();
      };
      const stop = this.follow(look);
      look();
    });
  }
}

/** Screens put the same question anew each time; all of it goes to the bank as JSON. */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What is known of a copy, for a screen that decides by it while drawing. */
export function useKnown<Value>(copy: {
  now: () => Known<Value>;
  follow: (onChange: () => void) => () => void;
  getVersion: () => number;
}): Known<Value> {
  useSyncExternalStore(copy.follow, copy.getVersion);
  return copy.now();
}
