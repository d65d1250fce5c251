import {
  createContext,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

export interface ScrollAreaHandle {
  scrollTo: (y: number) => void;
  /** Brings the first field with an error into view, once what a press has found is drawn. */
  showFirstFault: () => void;
}

interface ScrollAreaProps extends Omit<ScrollViewProps, 'ref'> {
  ref?: Ref<ScrollAreaHandle>;
  children?: ReactNode;
}

type Places = Set<RefObject<View | null>>;

/** The fields with an error. */
const FaultsContext = createContext<Places | undefined>(undefined);

/** How much of what stands above the field stays in sight. */
const margin = 24;
const drawing = 50;

/** Scrolls a form: taps reach its buttons while the keyboard is open, and what is wrong can be shown. */
export function ScrollArea({ ref, children, contentContainerStyle, ...props }: ScrollAreaProps) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [faults] = useState<Places>(() => new Set());

  useImperativeHandle(ref, () => {
    const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: true });
    async function showFault() {
      const heights = await Promise.all([...faults].map(place => heightIn(content, place)));
      const first = Math.min(...heights);
      if (Number.isFinite(first)) scrollTo(Math.max(first - margin, 0));
    }
    return { scrollTo, showFirstFault: () => setTimeout(showFault, drawing) };
  }, [faults]);

  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" {...props}>
      <FaultsContext value={faults}>
        <View ref={content} collapsable={false} style={contentContainerStyle}>
          {children}
        </View>
      </FaultsContext>
    </ScrollView>
  );
}

function heightIn(content: RefObject<View | null>, place: RefObject<View | null>) {
  return new Promise<number>(resolve => {
    const nowhere = () => resolve(Number.POSITIVE_INFINITY);
    if (!content.current || !place.current) return nowhere();
    place.current.measureLayout(content.current, (_x, y) => resolve(y), nowhere);
  });
}

/** For the view around a field: the scroll area knows it while the field is wrong. */
export function useFaultPlace(isWrong: boolean): RefObject<View | null> {
  const place = useRef<View>(null);
  const faults = useContext(FaultsContext);
  useEffect(() => {
    if (!isWrong || !faults) return;
    faults.add(place);
    return () => void faults.delete(place);
  }, [isWrong, faults]);
  return place;
}
