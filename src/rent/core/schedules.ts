import { type AnyRequest, next } from './chain';
import { type Ending, tell } from './endings';
import type { RentAnswer } from './reply';

/** Plans a payment, or changes or deletes what is planned. Without a clear answer, the list shows what came of it. */
export function scheduleSending(
  what: 'scheduled' | 'changed' | 'deleted',
  send: () => Promise<RentAnswer>,
  { done, showList }: { done: () => Ending; showList: () => void },
): AnyRequest {
  function lost() {
    const text = `It may have been ${what}. Please check the list before you try again.`;
    return tell('Your schedule', text, showList);
  }
  return next({
    send,
    done,
    // A "200" that lacks its body.
    codes: { 200: lost },
    refused: () => tell('Failure', 'Something went wrong. Please try after some time'),
    unanswered: lost,
  });
}
