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
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

export interface ScrollAreaHandle {
  scrollTo: (y: number) => void;
  /** Brings a view of the content to the top. */
  showView: (view: RefObject<View | null>) => void;
  /** Brings the first field with an error into view, once what a press has found is drawn. */
  showFirstFault: () => void;
}

interface ScrollAreaProps extends Omit<ScrollViewProps, 'ref' | 'onScroll' | 'onLayout'> {
  ref?: Ref<ScrollAreaHandle>;
  children?: ReactNode;
}

type Place = RefObject<View | null>;

interface Area {
  /** The fields with an error. */
  faults: Set<Place>;
  /** Scrolls down until the end of a view is in sight. */
  showEnd: (place: Place) => void;
}

const AreaContext = createContext<Area | undefined>(undefined);

/** How much of what stands above stays in sight. */
const margin = 24;
const drawing = 50;

/** Scrolls a form: taps reach its buttons while the keyboard is open, and what is wrong can be shown. */
export function ScrollArea({ ref, children, contentContainerStyle, ...props }: ScrollAreaProps) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const seen = useRef({ top: 0, height: 0 });

  const [area] = useState(() => ({
    faults: new Set<Place>(),
    scrollTo: (y: number) => scroll.current?.scrollTo({ y, animated: true }),
    async showEnd(place: Place) {
      const { y, height } = await placeIn(content, place);
      const top = Math.min(y, y + height - seen.current.height);
      if (Number.isFinite(y) && top > seen.current.top) area.scrollTo(top);
    },
  }));

  useImperativeHandle(ref, () => {
    const { faults, scrollTo } = area;
    async function showFirst(views: Place[]) {
      const places = await Promise.all(views.map(view => placeIn(content, view)));
      const first = Math.min(...places.map(({ y }) => y));
      if (Number.isFinite(first)) scrollTo(Math.max(first - margin, 0));
    }
    return {
      scrollTo,
      showView: view => showFirst([view]),
      showFirstFault: () => setTimeout(() => showFirst([...faults]), drawing),
    };
  }, [area]);

  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        seen.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        seen.current.height = nativeEvent.layout.height;
      }}
      {...props}
    >
      <AreaContext value={area}>
        <View ref={content} collapsable={false} style={contentContainerStyle}>
          {children}
        </View>
      </AreaContext>
    </ScrollView>
  );
}

function placeIn(content: Place, place: Place) {
  return new Promise<{ y: number; height: number }>(resolve => {
    const nowhere = () => resolve({ y: Number.POSITIVE_INFINITY, height: 0 });
    if (!content.current || !place.current) return nowhere();
    place.current.measureLayout(
      content.current,
      (_x, y, _width, height) => resolve({ y, height }),
      nowhere,
    );
  });
}

/** For the view around a field: the scroll area knows it while the field is wrong. */
export function useFaultPlace(isWrong: boolean): Place {
  const place = useRef<View>(null);
  const faults = useContext(AreaContext)?.faults;
  useEffect(() => {
    if (!isWrong || !faults) return;
    faults.add(place);
    return () => void faults.delete(place);
  }, [isWrong, faults]);
  return place;
}

/** For a view that opens inside a form, like a list of choices: it scrolls into sight. */
export function useOpenedPlace(): Place {
  const place = useRef<View>(null);
  const area = useContext(AreaContext);
  useEffect(() => {
    const timer = setTimeout(() => area?.showEnd(place), drawing);
    return () => clearTimeout(timer);
  }, [area]);
  return place;
}

/** A plain view that does so. */
export function OpenedView(props: ViewProps) {
  return <View ref={useOpenedPlace()} collapsable={false} {...props} />;
}
