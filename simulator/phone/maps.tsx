import {
  createContext,
  type PointerEvent,
  type ReactNode,
  type Ref,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type WheelEvent,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type {
  LatLng,
  MapMarkerProps,
  MapPolylineProps,
  MapViewProps,
  default as NativeMapView,
  Region,
} from 'react-native-maps';
import { pointOf, spotOf } from '../servers/maps/city';
import { drawCity, placeOn, type MapView as Shown, type Size } from './drawCity';
import { start } from './start';

type Handle = Pick<NativeMapView, 'animateToRegion'>;
type Place = { x: number; y: number };

const metresOfDegree = { latitude: 110_700, longitude: 103_200 };
const [closest, farthest] = [0.4, 14];

/** Where a point of the earth lies on the map around. */
const PlaceContext = createContext((_point: LatLng): Place => ({ x: 0, y: 0 }));

/** The phone's map, of the one city that exists here. Fingers, mouse and wheel move it. */
export default function MapView({ ref, ...props }: MapViewProps & { ref?: Ref<Handle> }) {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const [shown, setShown] = useState<Shown>();
  const canvas = useRef<HTMLCanvasElement>(null);
  const covered = useRef<Shown>(undefined);
  const latest = useRef({ props, size, shown });
  latest.current = { props, size, shown };

  const show = useCallback((next: Shown) => {
    const scale = Math.min(Math.max(next.scale, closest), farthest);
    latest.current.shown = { ...next, scale };
    setShown(latest.current.shown);
  }, []);
  const hands = useHands(latest, show);

  const isLaidOut = size.width > 0;
  useEffect(() => {
    const { initialRegion, onMapReady } = latest.current.props;
    if (!isLaidOut || !initialRegion) return;
    show(viewOf(initialRegion, latest.current.size));
    onMapReady?.();
    tellRegion(latest.current, false);
  }, [isLaidOut, show]);

  useLayoutEffect(() => {
    if (canvas.current && shown) drawCity(canvas.current, shown, size);
  }, [shown, size]);

  useImperativeHandle(ref, () => ({
    animateToRegion(region: Region, duration = 500) {
      const from = latest.current.shown;
      if (!from || covered.current) return;
      hands.letGo();
      const to = viewOf(region, latest.current.size);
      const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
      const start = performance.now();
      const step = () => {
        const part = isStill ? 1 : Math.min((performance.now() - start) / duration, 1);
        show(between(from, to, part * part * (3 - 2 * part)));
        if (part < 1) hands.moveNext(step);
        else tellRegion(latest.current, false);
      };
      hands.moveNext(step);
    },
  }));

  /**
   * While another screen covers it, a browser gives it no room. An Android phone takes it away then, and brings a new one,
   * which shows what the former did: a flight meanwhile is lost.
   */
  function layOut(room: Size) {
    if (room.width > 0) {
      latest.current.size = room;
      setSize(room);
      if (!covered.current) return;
      show(covered.current);
      covered.current = undefined;
      props.onMapReady?.();
    } else if (start.choice.os !== 'ios') {
      hands.letGo();
      covered.current = latest.current.shown;
    }
  }

  const placeOf = (point: LatLng) => (shown ? placeOn(shown, size, spotOf(point)) : { x: 0, y: 0 });
  return (
    <View
      style={[styles.map, props.style]}
      onLayout={event => {
        layOut(event.nativeEvent.layout);
        props.onLayout?.(event);
      }}
    >
      <canvas
        ref={canvas}
        role="img"
        aria-label="Map"
        style={{ ...size, touchAction: 'none' }}
        {...hands.listeners}
      />
      <PlaceContext value={placeOf}>{shown && props.children}</PlaceContext>
    </View>
  );
}

interface Latest {
  current: { props: MapViewProps; size: Size; shown?: Shown };
}

/** One finger or the mouse moves the map; two fingers or the wheel zoom it. */
function useHands(latest: Latest, show: (next: Shown) => void) {
  const fingers = useRef(new Map<number, Place>());
  const frame = useRef(0);
  const hasMoved = useRef(false);
  const wheelRest = useRef<ReturnType<typeof setTimeout>>(undefined);

  function letGo() {
    cancelAnimationFrame(frame.current);
  }
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  function zoom(by: number, { x, y }: Place) {
    const { shown, size } = latest.current;
    if (!shown) return;
    const scale = Math.min(Math.max(shown.scale * by, closest), farthest);
    const grown = shown.scale - scale;
    const { east, south } = shown.centre;
    const centre = {
      east: east + (x - size.width / 2) * grown,
      south: south + (y - size.height / 2) * grown,
    };
    show({ centre, scale });
  }

  function move(event: PointerEvent) {
    const before = fingers.current.get(event.pointerId);
    const { shown } = latest.current;
    if (!before || !shown) return;
    const now = placeIn(event);
    const other = [...fingers.current].find(([id]) => id !== event.pointerId)?.[1];
    fingers.current.set(event.pointerId, now);
    if (!hasMoved.current) tellRegion(latest.current, true, 'onRegionChangeStart');
    hasMoved.current = true;
    if (other) return zoom(apart(before, other) / apart(now, other), other);
    const { east, south } = shown.centre;
    const centre = {
      east: east - (now.x - before.x) * shown.scale,
      south: south - (now.y - before.y) * shown.scale,
    };
    show({ ...shown, centre });
  }

  function lift(event: PointerEvent) {
    fingers.current.delete(event.pointerId);
    if (fingers.current.size > 0 || !hasMoved.current) return;
    hasMoved.current = false;
    tellRegion(latest.current, true);
  }

  return {
    letGo,
    moveNext(step: () => void) {
      frame.current = requestAnimationFrame(step);
    },
    listeners: {
      onPointerDown(event: PointerEvent) {
        latest.current.props.onTouchStart?.({} as never);
        letGo();
        event.currentTarget.setPointerCapture(event.pointerId);
        fingers.current.set(event.pointerId, placeIn(event));
      },
      onPointerMove: move,
      onPointerUp: lift,
      onPointerCancel: lift,
      onWheel(event: WheelEvent) {
        letGo();
        zoom(1.0015 ** event.deltaY, placeIn(event));
        clearTimeout(wheelRest.current);
        wheelRest.current = setTimeout(() => tellRegion(latest.current, true), 200);
      },
    },
  };
}

function placeIn({ nativeEvent }: PointerEvent | WheelEvent): Place {
  return { x: nativeEvent.offsetX, y: nativeEvent.offsetY };
}

function apart(one: Place, other: Place): number {
  return Math.max(Math.hypot(one.x - other.x, one.y - other.y), 1);
}

/** An iPhone never says that it was the customer who moved the map. */
function tellRegion(
  { props, shown, size }: Latest['current'],
  isByHand: boolean,
  event: 'onRegionChangeStart' | 'onRegionChangeComplete' = 'onRegionChangeComplete',
) {
  if (!shown) return;
  const region = {
    ...pointOf(shown.centre),
    latitudeDelta: (size.height * shown.scale) / metresOfDegree.latitude,
    longitudeDelta: (size.width * shown.scale) / metresOfDegree.longitude,
  };
  const isGesture = isByHand && start.choice.os !== 'ios';
  props[event]?.(region, { isGesture });
}

/** All of the region is seen, and more where the map has another shape. */
function viewOf({ latitudeDelta, longitudeDelta, ...centre }: Region, size: Size): Shown {
  const high = (latitudeDelta * metresOfDegree.latitude) / size.height;
  const wide = (longitudeDelta * metresOfDegree.longitude) / size.width;
  return { centre: spotOf(centre), scale: Math.max(high, wide) };
}

function between(from: Shown, to: Shown, part: number): Shown {
  const mix = (one: number, other: number) => one + (other - one) * part;
  return {
    centre: {
      east: mix(from.centre.east, to.centre.east),
      south: mix(from.centre.south, to.centre.south),
    },
    scale: mix(from.scale, to.scale),
  };
}

/** Stands at its place with the point of its picture that `anchor` names; on an iPhone with the middle, then moved. */
export function Marker({ coordinate, rotation = 0, children, ...props }: MapMarkerProps) {
  const { x, y } = use(PlaceContext)(coordinate as LatLng);
  const isIphone = start.choice.os === 'ios';
  const { x: across, y: down } = isIphone ? { x: 0.5, y: 0.5 } : (props.anchor ?? { x: 0.5, y: 1 });
  const moved = (isIphone && props.centerOffset) || { x: 0, y: 0 };
  const transform = `translate(${-100 * across}%, ${-100 * down}%) rotate(${rotation}deg)`;
  return (
    <div
      role="img"
      aria-label={props.accessibilityLabel ?? props.title}
      style={{
        position: 'absolute',
        display: 'flex',
        left: x + moved.x,
        top: y + moved.y,
        transform,
        pointerEvents: 'none',
      }}
    >
      {children as ReactNode}
    </div>
  );
}

export function Polyline({ coordinates, strokeWidth = 1, strokeColor = '#000' }: MapPolylineProps) {
  const placeOf = use(PlaceContext);
  const places = coordinates.map(placeOf).map(({ x, y }) => `${x},${y}`);
  return (
    <svg
      aria-hidden="true"
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        pointerEvents: 'none',
      }}
    >
      <polyline
        points={places.join(' ')}
        fill="none"
        stroke={strokeColor}
        strokeWidth={strokeWidth}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
    </svg>
  );
}

const styles = StyleSheet.create({ map: { overflow: 'hidden' } });
