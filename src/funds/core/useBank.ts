import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { useLock } from '../../common/useLock';

/** What a page waits for. While it only reads, the customer can go back; not while something changes at the bank. */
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
  const [isBusy, setIsBusy] = useState<Busy>(false);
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
    const waiting = { reading: 0, changing: 0 };

    /** Once the customer has turned away, what waits for the value never goes on. */
    const whileHere = <Value>(value: Promise<Value>) => {
      const isAwaited = () => isHere.current && !isLeaving();
      return new Promise<Value>((resolve, reject) => {
        value.then(
          result => isAwaited() && resolve(result),
          error => isAwaited() && reject(error),
        );
      });
    };

    function count(what: keyof typeof waiting, more: number) {
      waiting[what] += more;
      setIsBusy(waiting.changing > 0 ? 'changing' : waiting.reading > 0 && 'reading');
    }

    const waitAs =
      (what: keyof typeof waiting) =>
      async <Value>(answer: Promise<Value>): Promise<Value> => {
        count(what, 1);
        try {
          return await whileHere(answer);
        } finally {
          count(what, -1);
        }
      };

    const pause = (milliseconds: number) =>
      whileHere(new Promise<void>(resolve => setTimeout(resolve, milliseconds)));

    return { ask: waitAs('reading'), submit: waitAs('changing'), pause };
  });

  /** A screen reader presses without a touch, also on a page that the next one comes over. */
  async function press(action: () => Promise<unknown>) {
    if (navigation?.isFocused() ?? true) await run(action);
  }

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
