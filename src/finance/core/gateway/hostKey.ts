import { type MainBridge, mainBridge } from '../hostBridge';
import type { Session } from '../session';

/** How long the host may take over one request or one reply, in milliseconds. */
const longestTurn = 15_000;

/** Hands a call on to the host while the turn lasts; fails once it is over. */
type AskHost = <Answer>(call: (host: MainBridge) => Promise<Answer>) => Promise<Answer>;

/**
 * The host holds one current key for all requests. Whoever sets it keeps the others out until its own
 * calls are through; the network lies outside, so that loads still run side by side. A turn that the
 * host leaves unanswered is given up, and a start that has ended asks it for nothing more.
 */
export function withHostKey<Result>(
  session: Session,
  calls: (ask: AskHost) => Promise<Result>,
): Promise<Result> {
  const result = session.hostKeyFree.then(() => takeTurn(session, calls));
  session.hostKeyFree = result.catch(() => {});
  return result;
}

async function takeTurn<Result>(
  session: Session,
  calls: (ask: AskHost) => Promise<Result>,
): Promise<Result> {
  const host = mainBridge();
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeUp = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error('The host gave no answer')), longestTurn);
  });

  async function ask<Answer>(call: (host: MainBridge) => Promise<Answer>): Promise<Answer> {
    if (!host || isOver || session.ended) throw new Error('The host can’t be asked');
    return call(host);
  }

  try {
    return await Promise.race([calls(ask), timeUp]);
  } finally {
    isOver = true;
    clearTimeout(timer);
  }
}
