import type { Answer } from '../core/services/service';

/** Why lines were refused: of several, each under its name. Nothing when all were accepted. */
export function refusalsOf(names: string[], answers: Answer<unknown>[]): string | undefined {
  const texts = answers.flatMap((answer, place) => {
    if (answer.ended === 'done') return [];
    return [names.length === 1 ? answer.text : `${names[place]}\n${answer.text}`];
  });
  return texts.join('\n\n') || undefined;
}
