import { useMemo } from 'react';
import { type Dialogs, useDialogs } from '../../shell/kit/dialogs';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';

export interface RailDialogs extends Dialogs {
  /**
   * Sends a request, covers the screen until the reply is there and gives its data. What went wrong is
   * shown to the customer; then, and when he has waited no longer or left the screen, nothing comes back.
   */
  ask: <Data>(
    send: () => Promise<RailEnvelope>,
    rules: ReplyRules<Data>,
  ) => Promise<Data | undefined>;
  /**
   * The same for what changes something at the bank: the customer stays until it has ended. When nobody knows how,
   * his "OK" leads to what `lookAt` opens.
   */
  submit: <Data>(
    send: () => Promise<RailEnvelope>,
    rules: ReplyRules<Data>,
    lookAt?: () => void,
  ) => Promise<Data | undefined>;
  /** The same, while the customer goes on using the screen. */
  askQuietly: RailDialogs['ask'];
}

/** The dialogs of the screen, with the one way in which it asks the rail back end. */
export function useRailDialogs(): RailDialogs {
  const dialogs = useDialogs();
  return useMemo(() => {
    function dataOf<Data>(
      reply: RailEnvelope | undefined,
      rules: ReplyRules<Data>,
      lookAt?: () => void,
    ) {
      if (!reply || !dialogs.isHere()) return undefined;
      const reading = readReply(reply, rules);
      if (reading.ok) return reading.data;
      dialogs.showError(reading.text, reading.isRefusal ? undefined : lookAt);
      return undefined;
    }

    return {
      ...dialogs,
      ask: async (send, rules) => dataOf(await dialogs.whileLoading(send), rules),
      submit: async (send, rules, lookAt) => dataOf(await dialogs.untilDone(send), rules, lookAt),
      askQuietly: async (send, rules) => dataOf(await send(), rules),
    };
  }, [dialogs]);
}
