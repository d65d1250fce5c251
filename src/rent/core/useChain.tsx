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
import { LoaderBox } from '../../shell/ModalLoader';
import type { Ending, Next } from './endings';

/** The loader shows, or nothing more can be touched until the outcome is on the screen. */
type Cover = 'none' | 'loading' | 'ending';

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
  const [cover, setCover] = useState<Cover>('none');
  const running = useRef(0);
  const chains = useMemo(() => ({ running, setCover }), []);
  const isCovered = cover !== 'none';

  useEffect(() => {
    if (!isCovered) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => listener.remove();
  }, [isCovered]);

  return (
    <ChainsContext value={chains}>
      <LoadingContext value={cover === 'loading'}>
        <View style={styles.feature}>
          {children}
          {isCovered ? (
            <View style={styles.cover}>{cover === 'loading' ? <LoaderBox /> : null}</View>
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
   * From a press: one request or a chain of them. The loader covers the screen until it ends. A press
   * does nothing while another chain runs, or while its screen slides away.
   */
  start: (chain: () => Next) => void;
  /** What a screen loads by itself when it opens. */
  load: (chain: () => Next) => void;
}

/**
 * The one way to run what waits for the server: nothing that pays or saves can start twice.
 *
 *     chain.start(async () => {
 *       const fault = faultOf(reminder);
 *       if (fault) return tell('Invalid Input', fault);
 *       return endingOf(await RentApi.addReminder(reminder), {
 *         done: () => tell('Success', 'Reminder saved successfully.', back),
 *         refused: ({ text }) => tell('Failure', text),
 *         unanswered: () => tell('Failure', 'Please try after sometime.'),
 *       });
 *     });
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

  async function load(chain: () => Next) {
    running.current += 1;
    setCover('loading');
    let ending: Ending | undefined;
    try {
      ending = await chain();
      if (running.current === 1) setCover('ending');
      if (ending) await new Promise(resolve => setTimeout(resolve, ending?.pause));
    } finally {
      running.current -= 1;
      setTimeout(() => running.current === 0 && setCover('none'), appearance);
    }
    if (onScreen.current) ending?.show();
  }

  function start(chain: () => Next) {
    if (running.current === 0 && navigation.isFocused()) load(chain);
  }

  return { start, load };
}

const styles = StyleSheet.create({
  feature: { flex: 1 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
