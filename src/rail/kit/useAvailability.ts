import { useState } from 'react';
import { recordOf, textOf } from '../../common/reading';
import { RailApi } from '../core/api';
import { DATA_FAILED } from '../core/replies';

/**
 * Whether the rail operator has nobody yet with a login, an e-mail address or a mobile number. Each answer
 * stays with the value that was asked about, so one that comes late says nothing of what stands there now.
 */
export function useAvailability(kind: 'userid' | 'email' | 'mobile') {
  const [answers, setAnswers] = useState<ReadonlyMap<string, boolean>>(new Map());

  return {
    /** Nothing while no answer about the value has come. */
    isFree: (value: string) => answers.get(value),

    /** Gives the answer, or why there is none. */
    async ask(value: string): Promise<{ isFree?: boolean; fault?: string }> {
      const reply = await RailApi.checkUserAvailability({ [kind]: value });
      const data = recordOf(reply.data);
      const answer = textOf(data?.[`${kind}Available`]);
      if (!answer) return { fault: textOf(data?.errorMessage) || DATA_FAILED };
      const isFree = answer === 'TRUE';
      setAnswers(all => new Map(all).set(value, isFree));
      return { isFree };
    },
  };
}
