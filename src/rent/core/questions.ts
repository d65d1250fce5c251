import { endingOf, type RentRequest } from './chain';
import { type Ending, quiet } from './endings';

/**
 * What a field asks the server. It has no `check`: the field asks when it has something to ask. Without
 * `unanswered`, nobody needs to hear that no answer came.
 */
export type Question<Body> = Omit<RentRequest<Body>, 'check' | 'unanswered'> &
  Partial<Pick<RentRequest<Body>, 'unanswered'>> & {
    /** A press looks at the answer, like at the place of a PIN code, and waits for it. */
    holdsPress?: boolean;
  };

/**
 * The questions that the fields of a screen ask while the customer goes on. Of several about one field only
 * the last counts: an answer about what the field held before changes nothing.
 */
export function openQuestions(show: (ending: Ending) => void) {
  const latest = new Map<string, { holdsPress?: boolean; told: Promise<boolean> }>();

  function ask<Body>(field: string, { holdsPress, ...question }: Question<Body>) {
    const sending = (async () => question.send())();
    const asked = { holdsPress, told: settle() };
    latest.set(field, asked);

    /** Tells whether the customer heard of it. */
    async function settle(): Promise<boolean> {
      await Promise.allSettled([sending]);
      if (latest.get(field) !== asked) return false;
      const ending = await endingOf({ unanswered: quiet, ...question, send: () => sending });
      if (latest.get(field) === asked) latest.delete(field);
      if (!ending || ending.isQuiet) return false;
      show(ending);
      return true;
    }
  }

  /** Waits for the answers that a press looks at; true when the customer was told something. */
  async function settled(): Promise<boolean> {
    const awaited = [...latest.values()].filter(({ holdsPress }) => holdsPress);
    const outcomes = await Promise.all(awaited.map(({ told }) => told));
    return outcomes.includes(true);
  }

  return { ask, settled };
}
