import { useNavigation } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { useTapShield } from '../../common/TapShield';
import { LoaderBox } from '../../shell/ModalLoader';
import { type AnyRequest, endingOf, type MoneyRequest, type RentRequest } from './chain';
import type { Ending } from './endings';
import { restartSessionExpiry } from './keeper';
import { openQuestions, type Question } from './questions';
import { rentSession } from './session';

/** The loader shows, or nothing more can be touched until the outcome is on the screen. */
interface Cover {
  state: 'none' | 'loading' | 'ending';
  /** The customer doesn't want to wait any more. Without it, he has to. */
  onStop?: () => void;
}

interface Chains {
  /** How many chains are on their way. */
  running: RefObject<number>;
  setCover: (cover: Cover) => void;
}

/** How long an outcome may take to come up: a sheet, a dialog, the next screen. */
const appearance = 150;

const ChainsContext = createContext<Chains | undefined>(undefined);
const LoadingContext = createContext(false);

/**
 * Covers the whole feature while a chain runs. It is a plain view: a modal that is still going away
 * swallows the alert that follows it on iOS.
 */
export function ChainLoader({ children }: { children: ReactNode }) {
  const [{ state, onStop }, setCover] = useState<Cover>({ state: 'none' });
  const running = useRef(0);
  const chains = useMemo(() => ({ running, setCover }), []);
  const isCovered = state !== 'none';
  useTapShield(isCovered);

  useEffect(() => {
    if (!isCovered) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onStop?.();
      return true;
    });
    return () => listener.remove();
  }, [isCovered, onStop]);

  return (
    <ChainsContext value={chains}>
      <LoadingContext value={state === 'loading'}>
        <View style={styles.feature}>
          {children}
          {isCovered ? (
            // Without `collapsable`, a phone draws no view for an empty one, and taps go through.
            <View collapsable={false} style={styles.cover}>
              {state === 'loading' ? <LoaderBox onStop={onStop} /> : null}
            </View>
          ) : null}
        </View>
      </LoadingContext>
    </ChainsContext>
  );
}

/** Whether a chain runs. A sheet lies above the feature, so one that stays open covers itself. */
export function useIsLoading(): boolean {
  return useContext(LoadingContext);
}

export interface Chain {
  /**
   * From a press: a request, a chain of them, or just what the customer is to meet. The loader covers the
   * screen until it ends. A press does nothing while another chain runs, or while its screen slides away;
   * what comes back tells whether it counted. What may take long, like a whole document, says what follows when the
   * customer turns away from it.
   */
  start: <Body>(
    first: RentRequest<Body> | MoneyRequest<Body> | Ending,
    turnedAway?: () => void,
  ) => boolean;
  /** What a screen loads by itself when it opens. The customer can turn away from it: one screen back, or as is said. */
  load: <Body>(request: RentRequest<Body>, turnedAway?: () => void) => void;
  /**
   * What a field asks while the customer goes on, without the loader, which would swallow his next press.
   * Only the last question of a field counts. `start` waits for the answers that a press looks at: when one of them
   * has told the customer something, his press ends with that.
   */
  ask: <Body>(field: string, question: Question<Body>) => void;
}

/**
 * The one way to send what a screen waits for. A request stands there with everything that can follow it,
 * and doesn't compile when one of that is left out.
 *
 *     function pay() {
 *       chain.start({
 *         check: () => invalid(faultOf(address)),
 *         send: () => RentApi.validateVpa(address),
 *         done: transfer,
 *         refused: ({ text }) => tell('Failure', text),
 *         unanswered: () => tell('Failure', 'Please try after sometime.'),
 *       });
 *     }
 *
 *     function transfer() {
 *       return next({
 *         send: () => RentApi.makeKalvoTransfer(transferOf(payment)),
 *         reaches: { deed: 'payment', party: namesOf(landlord), amount },
 *         done: () => go(() => finish('PayConfirmation')),
 *         refused: ({ text }) => tell('Failure', text),
 *       });
 *     }
 *
 * So nothing pays or saves twice by a second press, nothing ends without a word, also when something breaks, and
 * money that may have moved is never called a failure. Once the customer has left the screen, no money moves; of what
 * has moved he hears wherever he is.
 */
export function useChain(): Chain {
  const chains = useContext(ChainsContext);
  if (!chains) throw new Error('useChain needs a ChainLoader around the screen');
  const { running, setCover } = chains;
  const navigation = useNavigation();
  const onScreen = useRef(true);
  useEffect(() => {
    onScreen.current = true;
    return () => {
      onScreen.current = false;
    };
  }, []);

  return useMemo(() => {
    // The answer doesn't concern another screen, nor a press that is under way and hasn't waited for it.
    const questions = openQuestions((ending, holdsPress) => {
      if (navigation.isFocused() && (holdsPress || running.current === 0)) show(ending);
    });

    function show(ending: Ending) {
      if ((onScreen.current || ending.isNews) && !rentSession.isOver) ending.show();
    }

    async function cover(work: () => Promise<Ending | undefined>, turnedAway?: () => void) {
      let turnAway: (() => void) | undefined;
      const stopped = new Promise<undefined>(resolve => {
        turnAway = () => {
          resolve(undefined);
          turnedAway?.();
        };
      });
      running.current += 1;
      setCover({ state: 'loading', onStop: turnedAway && turnAway });
      const ending = await Promise.race([work(), stopped]);
      if (running.current === 1) setCover({ state: 'ending' });
      if (ending) await new Promise(resolve => setTimeout(resolve, ending.pause));
      running.current -= 1;
      setTimeout(() => running.current === 0 && setCover({ state: 'none' }), appearance);
      if (ending) show(ending);
    }

    async function afterQuestions(first: AnyRequest | Ending) {
      if (await questions.settled()) return undefined;
      return 'show' in first ? first : endingOf(first, screen);
    }

    const back = () => void (navigation.canGoBack() && navigation.goBack());
    const chain: Chain = {
      start(first: AnyRequest | Ending, turnedAway) {
        if (running.current > 0 || !navigation.isFocused()) return false;
        restartSessionExpiry();
        cover(() => afterQuestions(first), turnedAway);
        return true;
      },
      load(request: RentRequest<object>, turnedAway = back) {
        cover(() => endingOf(request, screen), turnedAway);
      },
      ask: questions.ask,
    };
    const screen = { isInFront: navigation.isFocused, start: chain.start };
    return chain;
  }, [running, setCover, navigation]);
}

/**
 * What a screen loads by itself when it opens: at once, so that the loader covers it before anything on it can
 * be pressed. What a press led to would come to nothing under the load.
 */
export function useFirstLoad<Body>(chain: Chain, request: RentRequest<Body>): void {
  const first = useRef(request);
  useEffect(() => chain.load(first.current), [chain]);
}

const styles = StyleSheet.create({
  feature: { flex: 1 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
