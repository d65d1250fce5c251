import { randomBytes } from 'node:crypto';
import { createContext, runInContext, Script } from 'node:vm';
import { nativeModules } from '../simulator/host/nativeModules';
import { removeNewer } from '../simulator/phone/hermes';

export interface Phone {
  os: 'android' | 'ios';
  /** Hears all texts on the screen after every change. */
  onScreen: (texts: string[]) => void;
  onError: (message: string) => void;
}

/** What the JavaScript side offers the native one; each is loaded at its first call. */
interface CallableModules {
  AppRegistry?: () => { runApplication: (program: string, start: object) => void };
  RCTDeviceEventEmitter?: () => { emit: Emit };
}
type Emit = (event: string, payload: unknown) => void;

/** Node has more globals than Hermes, and a program that needs one of those fails on a phone. */
const hermesGlobals = `AggregateError Array ArrayBuffer BigInt BigInt64Array BigUint64Array Boolean
  DataView Date Error EvalError Float32Array Float64Array Function Infinity Int16Array Int32Array
  Int8Array Intl JSON Map Math NaN Number Object Promise Proxy RangeError ReferenceError Reflect RegExp
  Set String Symbol SyntaxError TypeError URIError Uint16Array Uint32Array Uint8Array Uint8ClampedArray
  WeakMap WeakRef WeakSet decodeURI decodeURIComponent encodeURI encodeURIComponent escape eval
  globalThis isFinite isNaN parseFloat parseInt undefined unescape`.split(/\s+/);
const removeOtherGlobals = new Script(`for (const name of Object.getOwnPropertyNames(globalThis)) {
  if (!${JSON.stringify(hermesGlobals)}.includes(name)) delete globalThis[name];
}`);

/**
 * Loads a bundle where there is only what a phone has: Hermes, the native side of React Native and of
 * its packages, and the host's modules. What it gives back runs a program of the bundle.
 */
export function loadOnPhone(bundle: Script, phone: Phone) {
  const callable: CallableModules = {};
  const emit: Emit = (event, payload) => callable.RCTDeviceEventEmitter?.().emit(event, payload);
  const modules: Record<string, object> = { ...packageModules(phone, emit), ...nativeModules };
  const context = createContext();
  removeOtherGlobals.runInContext(context);
  removeNewer(runInContext('globalThis', context));
  Object.assign(context, {
    ...{ atob, btoa, TextEncoder, HermesInternal: { hasPromise: () => true } },
    ...{ setTimeout, clearTimeout, setInterval, clearInterval, cancelAnimationFrame: clearTimeout },
    requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(Date.now()), 16),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: keyof CallableModules, load: never) => {
      callable[name] = load;
    },
    nativeFabricUIManager: withSilence(viewTree(phone.onScreen)),
    nativeModuleProxy: new Proxy(modules, { get: (_, name: string) => modules[name] ?? silent }),
    __nativeComponentRegistry__hasComponent: () => true,
    __reanimatedModuleProxy: handles,
    __workletsModuleProxy: handles,
  });
  bundle.runInContext(context);

  return function run(program: string, initialProps: object) {
    if (!callable.AppRegistry) return phone.onError('The bundle starts nothing');
    callable.AppRegistry().runApplication(program, { rootTag: 1, initialProps });
  };
}

/** Does what is named here; every other call does nothing. */
function withSilence<Named extends Record<string, unknown>>(named: Named): Named {
  return new Proxy(named, { get: (_, name: string) => named[name] ?? (() => {}) });
}
const silent = withSilence({ getConstants: () => ({}) });
/** Every call gives the handle of something on the native side. */
const handles = new Proxy({}, { get: () => () => ({}) });

const window = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** What a start needs an answer from. A new version of React Native or a package may need more. */
function packageModules({ os, onError }: Phone, emit: Emit) {
  return {
    DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
    ExceptionsManager: withSilence({ reportException: (error: Error) => onError(error.message) }),
    FileReaderModule: { readAsText: async (blob: { blobId: string }) => blob.blobId },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: withSilence({ now: () => performance.now() }),
    Networking: withSilence(networking(os, emit)),
    PermissionsAndroid: {
      requestMultiplePermissions: async () => ({ location: 'granted' }),
      checkPermission: async () => true,
    },
    RNCGeolocation: withSilence({
      requestAuthorization: (succeed: () => void) => succeed(),
      getCurrentPosition: (_: object, take: (place: object) => void) =>
        take({ coords: { latitude: 22, longitude: 78, accuracy: 20 }, timestamp: Date.now() }),
    }),
    RNGetRandomValues: { getRandomBase64: (size: number) => randomBytes(size).toString('base64') },
  };
}

type RequestData = { string?: string };
type IosRequest = { url: string; method: string; headers: object; data: RequestData };

/** Android gets the parts of a request, iOS a record, for which it makes up a number. */
function networking(os: Phone['os'], emit: Emit) {
  let sent = 0;
  const sendRequest = {
    android: (method: string, url: string, id: number, headers: object, data: RequestData) =>
      exchange(emit, id, url, { method, headers, body: data.string }),
    ios({ url, method, headers, data }: IosRequest, tellId: (id: number) => void) {
      sent += 1;
      tellId(sent);
      exchange(emit, sent, url, { method, headers, body: data.string });
    },
  };
  return { sendRequest: sendRequest[os] };
}

/** A reply comes as a blob, which the program reads by its id: here the id is the text itself. */
async function exchange(emit: Emit, id: number, url: string, request: object) {
  const reply = await fetch(url, request);
  const blobId = await reply.text();
  emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), url]);
  emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: blobId.length }]);
  emit('didCompleteNetworkResponse', [id, null]);
}

interface View {
  props: { text?: string } | null;
  children: View[];
}

/** Keeps the views that a phone would lay out and draw. */
function viewTree(onScreen: Phone['onScreen']) {
  let send: (target: object, event: string, payload: object) => void;
  const withProps = (view: View, props: object) => ({
    ...view,
    props: { ...view.props, ...props },
  });
  const withoutChildren = (view: View): View => ({ ...view, children: [] });
  return {
    registerEventHandler(handler: typeof send) {
      send = handler;
    },
    createNode(
      _tag: number,
      type: string,
      _root: number,
      props: View['props'],
      target: object,
    ): View {
      // This view shows what is in it once the phone has told it the edges of the screen.
      if (type === 'RNCSafeAreaProvider') {
        const insets = { top: 47, right: 0, bottom: 34, left: 0 };
        const payload = { insets, frame: { x: 0, y: 0, ...window } };
        setTimeout(() => send(target, 'topInsetsChange', payload));
      }
      return { props, children: [] };
    },
    cloneNodeWithNewProps: withProps,
    cloneNodeWithNewChildren: withoutChildren,
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) =>
      withoutChildren(withProps(view, props)),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_root: number, set: View[]) => onScreen(textsOf(set)),
  };
}

function textsOf(views: View[]): string[] {
  return views.flatMap(({ props, children }) => [props?.text ?? [], textsOf(children)].flat());
}
