import { useMemo } from 'react';
import { type Dialogs, useDialogs } from '../../shell/kit/dialogs';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';

export interface RailDialogs extends Dialogs {
  /**
   * Sends a request, covers the screen until the reply is there and gives its data. What went wrong is
   * shown to the customer; then, and when the screen has gone meanwhile, nothing comes back.
   */
  ask: <Data>(
    send: () => Promise<RailEnvelope>,
    rules: ReplyRules<Data>,
  ) => Promise<Data | undefined>;
  /** The same, while the customer goes on using the screen. */
  askQuietly: RailDialogs['ask'];
}

/** The dialogs of the screen, with the one way in which it asks the rail back end. */
export function useRailDialogs(): RailDialogs {
  const dialogs = useDialogs();
  return useMemo(() => {
    function dataOf<Data>(reply: RailEnvelope, rules: ReplyRules<Data>): Data | undefined {
      const reading = readReply(reply, rules);
      if (!dialogs.isHere()) return undefined;
      if (reading.ok) return reading.data;
      dialogs.showError(reading.text);
      return undefined;
    }

    return {
      ...dialogs,
      async ask(send, rules) {
        const reply = await dialogs.whileLoading(send);
        return reply && dataOf(reply, rules);
      },
      askQuietly: async (send, rules) => dataOf(await send(), rules),
    };
  }, [dialogs]);
}
