import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { useLock } from '../../common/useLock';

/** What a page waits for. The customer can leave it while it only reads, not while something changes at the bank. */
export type Busy = false | 'reading' | 'changing';

/**
 * The way from a screen to the bank's services, for what it loads and for what a press starts.
 *
 *     const { submit, press, isBusy } = useBank();
 *
 *     const order = () =>
 *       press(async () => {
 *         const answer = await submit(saveOrder(lines));
 *         if (answer.ended !== 'done') return setAlert(answer.text);
 *         navigation.navigate('CartOrderStatus', { orderStatus: answer.result });
 *       });
 *
 *     <Button label="Buy Now" onPress={order} />
 *     <ScreenContainer isBusy={isBusy}>…</ScreenContainer>
 */
export function useBank() {
  const isHere = useRef(true);
  const [waiting, setWaiting] = useState({ reading: 0, changing: 0 });
  const { run } = useLock();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  /** A page that was left is still there while it slides away. */
  const isLeaving = () => navigation?.getState().routes.every(({ key }) => key !== route?.key);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const [{ ask, submit, pause }] = useState(() => {
    /** Once the screen has gone, what waits for the value never goes on. */
    const whileHere = <Value>(value: Promise<Value>) =>
      new Promise<Value>((resolve, reject) => {
        value.then(result => isHere.current && !isLeaving() && resolve(result), reject);
      });

    const waitAs = (what: keyof typeof waiting) => {
      const count = (more: number) => setWaiting(now => ({ ...now, [what]: now[what] + more }));
      return async <Value>(answer: Promise<Value>): Promise<Value> => {
        count(1);
        try {
          return await whileHere(answer);
        } finally {
          count(-1);
        }
      };
    };

    const pause = (milliseconds: number) =>
      whileHere(new Promise<void>(resolve => setTimeout(resolve, milliseconds)));

    return { ask: waitAs('reading'), submit: waitAs('changing'), pause };
  });

  /** The buttons of a page can still be reached while the next one comes over it. */
  async function press(action: () => Promise<unknown>) {
    if (navigation?.isFocused() ?? true) await run(action);
  }

  const isBusy: Busy = waiting.changing > 0 ? 'changing' : waiting.reading > 0 && 'reading';

  return {
    /** Waits for an answer. When the screen has gone before it comes, nothing that follows happens. */
    ask,
    /** The same for what changes something at the bank: the customer stays until it has ended. */
    submit,
    /** Waits without a loader, for what comes shortly after it. */
    pause,
    /** Runs what a press starts. Another press does nothing until its outcome is shown, on this page or the next. */
    press,
    /** For the loader: an answer is waited for. */
    isBusy,
  };
}
