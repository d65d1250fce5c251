/**
 * What has gone out to the bank, until the customer knows how it ended. The host may start the program anew at any
 * moment: as a lasting fact of a `sessionRecord`, this is still known then.
 *
 *     const strikeOut = session.orders.note(order);
 *     const answer = await send(order);
 *     if (answer.ended === 'refused') strikeOut();
 */
export class Underway<Deed> {
  private deeds: Deed[] = [];

  /** To be called before it goes out. What comes back strikes it out, and no later one like it. */
  note(deed: Deed): () => void {
    this.deeds = [...this.deeds, deed];
    return () => this.strikeOut(one => one === deed);
  }

  /** The last one that is like it. */
  find(isAlike: (deed: Deed) => unknown): Deed | undefined {
    return this.deeds.findLast(isAlike);
  }

  strikeOut(isAlike: (deed: Deed) => unknown): void {
    this.deeds = this.deeds.filter(deed => !isAlike(deed));
  }
}
