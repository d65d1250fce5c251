/** Something that has gone out, told from all others by its id. */
export interface Noted<Deed> {
  id: string;
  /** Epoch milliseconds. */
  sentAt: number;
  deed: Deed;
}

/** Lets what is noted outlast the app. */
export type Keep<Deed> = (added: Noted<Deed>[], struckOut: Noted<Deed>[]) => void;

/**
 * What has gone out to the bank, until the customer knows how it ended. The host may start the program anew at any
 * moment, and the customer may close the app: as a fact of a `sessionRecord`, this is still known then.
 *
 *     const strikeOut = session.orders.note(order);
 *     const answer = await send(order);
 *     if (answer.ended === 'refused') strikeOut();
 */
export class Underway<Deed> {
  private noted: Noted<Deed>[] = [];
  private keep?: Keep<Deed>;

  /** `read` gives a deed as an earlier release may have left it on the phone; nothing when it lacks what is asked of it. */
  constructor(private readonly read: (left: unknown) => Deed | undefined) {}

  /** To be called before it goes out. What comes back strikes it out, and no other one like it. */
  note(deed: Deed): () => void {
    const sentAt = Date.now();
    const own = { id: `${sentAt} ${Math.random()}`, sentAt, deed };
    this.noted = [...this.noted, own];
    this.keep?.([own], []);
    return () => this.remove(one => one === own);
  }

  all(): Deed[] {
    return this.noted.map(({ deed }) => deed);
  }

  /** The last one that is like it. */
  find(isAlike: (deed: Deed) => unknown): Deed | undefined {
    return this.noted.findLast(({ deed }) => isAlike(deed))?.deed;
  }

  strikeOut(isAlike: (deed: Deed) => unknown): void {
    this.remove(({ deed }) => isAlike(deed));
  }

  /** Adds what an earlier start of the app has left. From now on the phone keeps what changes. */
  outlast(left: Noted<unknown>[], keep: Keep<Deed>): void {
    if (this.noted.length > 0) keep(this.noted, []);
    const readable = left.flatMap(one => {
      const deed = this.read(one.deed);
      return deed === undefined ? [] : [{ ...one, deed }];
    });
    this.noted = [...readable, ...this.noted];
    this.keep = keep;
  }

  private remove(isMeant: (one: Noted<Deed>) => unknown) {
    const gone = this.noted.filter(isMeant);
    if (gone.length === 0) return;
    this.noted = this.noted.filter(one => !gone.includes(one));
    this.keep?.([], gone);
  }
}
