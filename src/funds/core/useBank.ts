import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { useLock } from '../../common/useLock';

/**
 * The way from a screen to the bank's services, for what it loads and for what a press starts.
 *
 *     const { ask, press, isBusy } = useBank();
 *
 *     const order = () =>
 *       press(async () => {
 *         const answer = await ask(saveOrder(lines));
 *         if (answer.ended !== 'done') return setAlert(answer.text);
 *         navigation.navigate('CartOrderStatus', { orderStatus: answer.result });
 *       });
 *
 *     <Button label="Buy Now" onPress={order} />
 *     <OverlayLoader isLoading={isBusy} />
 */
export function useBank() {
  const isHere = useRef(true);
  const [waiting, setWaiting] = useState(0);
  const { run } = useLock();
  const navigation = use(NavigationContext);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const [{ ask, pause }] = useState(() => {
    /** Once the screen has gone, what waits for the value never goes on. */
    const whileHere = <Value>(value: Promise<Value>) =>
      new Promise<Value>((resolve, reject) => {
        value.then(result => isHere.current && resolve(result), reject);
      });

    async function ask<Value>(answer: Promise<Value>): Promise<Value> {
      setWaiting(count => count + 1);
      try {
        return await whileHere(answer);
      } finally {
        setWaiting(count => count - 1);
      }
    }

    const pause = (milliseconds: number) =>
      whileHere(new Promise<void>(resolve => setTimeout(resolve, milliseconds)));

    return { ask, pause };
  });

  /** The buttons of a page can still be reached while the next one comes over it. */
  async function press(action: () => Promise<unknown>) {
    if (navigation?.isFocused() ?? true) await run(action);
  }

  return {
    /** Waits for an answer. When the screen has gone before it comes, nothing that follows happens. */
    ask,
    /** Waits without a loader, for what comes shortly after it. */
    pause,
    /** Runs what a press starts. Another press does nothing until its outcome is shown, on this page or the next. */
    press,
    /** For the loader: an answer is waited for. */
    isBusy: waiting > 0,
  };
}
