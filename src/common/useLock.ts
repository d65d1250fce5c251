import { useEffect, useRef, useState } from 'react';

/**
 * For a press that moves money or saves: `run` does nothing while an earlier one runs. The action ends
 * when it has told the screen its outcome; the lock opens once that is on the screen.
 *
 *     const { isBusy, run } = useLock();
 *     <PrimaryButton title="Pay" busy={isBusy} onPress={() => run(pay)} />
 */
export function useLock() {
  const isLocked = useRef(false);
  const [state, setState] = useState({ isBusy: false });

  useEffect(() => {
    if (!state.isBusy) isLocked.current = false;
  }, [state]);

  async function run(action: () => Promise<unknown>): Promise<void> {
    if (isLocked.current) return;
    isLocked.current = true;
    setState({ isBusy: true });
    try {
      await action();
    } finally {
      setState({ isBusy: false });
    }
  }

  return { isBusy: state.isBusy, run };
}
