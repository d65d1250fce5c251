import { useEffect, useRef } from 'react';
import { type BankCopy, useKnown } from '../../common/bankCopy';
import { onDemand, type PropsOf } from '../../common/onDemand';
import { useSteady } from '../../common/useSteady';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import type { RentRequest } from '../core/chain';
import { dashboard } from '../core/dashboard';
import { go, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import type { RentAnswer } from '../core/reply';
import { useChain } from '../core/useChain';
import { EmptyList } from './EmptyList';
import { GradientHeader } from './headers';
import { RentPage } from './pages';

/**
 * In place of `onDemand`, for a screen whose fields or presses stand on the dashboard: it opens once that is known. With
 * `isNeeded`, only when it is opened for something that the bank has already.
 */
export function onceKnown<File, Name extends keyof File>(
  load: () => Promise<File>,
  name: Name,
  isNeeded: (props: PropsOf<File[Name]>) => boolean = () => true,
) {
  const Screen = onDemand(load, name);

  // biome-ignore lint/correctness/noComponentHookFactories: called where a file loads
  return function KnownScreen(props: PropsOf<File[Name]>) {
    const isKnown = useKnown(dashboard).is === 'here';
    const isOpen = useRef(false);
    isOpen.current ||= isKnown || !isNeeded(props);
    return isOpen.current ? <Screen {...props} /> : <AwaitedPage />;
  };
}

/**
 * For a press that stands on the dashboard, or on another copy of what the bank has: `action` follows once that is known,
 * as the screen has it by then. What the customer has seen may no longer hold. He can turn away from the wait.
 */
export function useKnownPress<Given extends unknown[]>(
  action: (...given: Given) => void,
  copy: Pick<BankCopy<unknown, RentAnswer>, 'now' | 'need' | 'failure'> = dashboard,
  refused?: RentRequest<object>['refused'],
) {
  const chain = useChain();
  const latest = useSteady(action);
  return (...given: Given) => {
    if (copy.now().is === 'here') return latest(...given);
    const waiting = {
      send: async (): Promise<RentAnswer> =>
        (await copy.need())
          ? { ended: 'done', body: {} }
          : (copy.failure ?? { ended: 'unanswered' }),
      done: () => go(() => latest(...given)),
      refused,
      unanswered: () => tell('Failure', 'Your records could not be loaded. Please try again.'),
    };
    chain.load(waiting, () => {});
  };
}

function AwaitedPage() {
  const { back } = useRentNavigation();
  useEffect(() => void dashboard.need(), []);
  return (
    <RentPage header={<GradientHeader title="Dravolumen" onBackPress={back} />}>
      <AwaitedProperties />
    </RentPage>
  );
}

/** In the place of properties that aren't there yet, or couldn't be loaded. */
export function AwaitedProperties() {
  if (useKnown(dashboard).is !== 'missing') return <ThreeBounceSpinner />;
  return (
    <EmptyList
      picture="homes"
      line="Your properties could not be loaded."
      onRetry={dashboard.need}
    />
  );
}
