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

interface Roads {
  /** How many roads are on their way. */
  running: RefObject<number>;
  setCover: (cover: Cover) => void;
}

/** How long an outcome may take to come up: a sheet, a dialog, the next screen. */
const appearance = 150;

const RoadsContext = createContext<Roads | undefined>(undefined);
const LoadingContext = createContext(false);

/**
 * Covers the whole feature while a road runs. It is a plain view: a modal that is still going away
 * swallows the alert that follows it on iOS.
 */
export function RoadLoader({ children }: { children: ReactNode }) {
  const [cover, setCover] = useState<Cover>('none');
  const running = useRef(0);
  const roads = useMemo(() => ({ running, setCover }), []);
  const isCovered = cover !== 'none';

  useEffect(() => {
    if (!isCovered) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => listener.remove();
  }, [isCovered]);

  return (
    <RoadsContext value={roads}>
      <LoadingContext value={cover === 'loading'}>
        <View style={styles.feature}>
          {children}
          {isCovered ? (
            <View style={styles.cover}>{cover === 'loading' ? <LoaderBox /> : null}</View>
          ) : null}
        </View>
      </LoadingContext>
    </RoadsContext>
  );
}

/** Whether a road runs. A sheet lies above the feature, so one that stays open covers itself. */
export function useIsLoading(): boolean {
  return useContext(LoadingContext);
}

export interface Road {
  /**
   * From a press: one request or a chain of them. The loader covers the screen until it ends. A press
   * does nothing while another road runs, or while its screen slides away.
   */
  start: (road: () => Next) => void;
  /** What a screen loads by itself when it opens. */
  load: (road: () => Next) => void;
}

/**
 * The one way to run what waits for the server: nothing that pays or saves can start twice.
 *
 *     road.start(async () => {
 *       const fault = faultOf(reminder);
 *       if (fault) return tell('Invalid Input', fault);
 *       return endingOf(await RentApi.addReminder(reminder), {
 *         done: () => tell('Success', 'Reminder saved successfully.', back),
 *         refused: ({ text }) => tell('Failure', text),
 *         unanswered: () => tell('Failure', 'Please try after sometime.'),
 *       });
 *     });
 */
export function useRoad(): Road {
  const roads = useContext(RoadsContext);
  if (!roads) throw new Error('useRoad needs a RoadLoader around the screen');
  const { running, setCover } = roads;
  const navigation = useNavigation();
  const onScreen = useRef(true);
  useEffect(() => {
    onScreen.current = true;
    return () => {
      onScreen.current = false;
    };
  }, []);

  async function load(road: () => Next) {
    running.current += 1;
    setCover('loading');
    let ending: Ending | undefined;
    try {
      ending = await road();
      if (running.current === 1) setCover('ending');
      if (ending) await new Promise(resolve => setTimeout(resolve, ending?.pause));
    } finally {
      running.current -= 1;
      setTimeout(() => running.current === 0 && setCover('none'), appearance);
    }
    if (onScreen.current) ending?.show();
  }

  function start(road: () => Next) {
    if (running.current === 0 && navigation.isFocused()) load(road);
  }

  return { start, load };
}

const styles = StyleSheet.create({
  feature: { flex: 1 },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
