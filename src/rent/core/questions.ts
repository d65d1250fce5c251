import { endingOf, type RentRequest } from './chain';
import { type Ending, quiet } from './endings';

/**
 * What a field asks the server. It has no `check`: the field asks when it has something to ask. Without
 * `unanswered`, nobody needs to hear that no answer came.
 */
export type Question<Body> = Omit<RentRequest<Body>, 'check' | 'unanswered'> &
  Partial<Pick<RentRequest<Body>, 'unanswered'>> & {
    /** The answer may speak against what a press is about to do: it waits a few seconds for it. */
    holdsPress?: boolean;
  };

interface Asked {
  holdsPress?: boolean;
  /** Whether the customer heard of the answer. */
  told: Promise<boolean>;
  /** He has gone on with a press: the answer still counts, but he hears no more of it. */
  isPassed?: boolean;
}

const patience = 5_000;

/**
 * The questions that the fields of a screen ask while the customer goes on. Of several about one field only
 * the last counts: an answer about what the field held before changes nothing.
 */
export function openQuestions(show: (ending: Ending, holdsPress?: boolean) => void) {
  const latest = new Map<string, Asked>();

  function ask<Body>(field: string, { holdsPress, ...question }: Question<Body>) {
    const sending = (async () => question.send())();
    const asked: Asked = { holdsPress, told: settle() };
    latest.set(field, asked);

    async function settle(): Promise<boolean> {
      await Promise.allSettled([sending]);
      if (latest.get(field) !== asked) return false;
      const ending = await endingOf({ unanswered: quiet, ...question, send: () => sending });
      if (latest.get(field) === asked) latest.delete(field);
      if (!ending || ending.isQuiet || asked.isPassed) return false;
      show(ending, holdsPress);
      return true;
    }
  }

  /** Waits for the answers that hold up a press; true when the customer was told something. */
  async function settled(): Promise<boolean> {
    const open = [...latest.values()];
    const late = new Promise<false>(resolve => setTimeout(() => resolve(false), patience));
    const awaited = open.filter(({ holdsPress, isPassed }) => holdsPress && !isPassed);
    const outcomes = await Promise.all(awaited.map(({ told }) => Promise.race([told, late])));
    for (const asked of open) asked.isPassed = true;
    return outcomes.includes(true);
  }

  return { ask, settled };
}
