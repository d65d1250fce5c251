import { AccessibilityInfo as WebAccessibilityInfo, Linking as WebLinking } from 'react-native-web';
import { recordCall } from '../host/bridge';
import { start } from './start';

/** What this phone can open and allows. Tests change it before the program asks. */
export const device = {
  /** Beginnings of the addresses that some app on the phone opens. */
  openable: ['http:', 'https:', 'tel:', 'telprompt:', 'mailto:', 'sms:'],
  /** Permissions that the customer refuses. */
  refused: [] as string[],
  /** The link that started the program, when it was one. */
  launchLink: null as string | null,
};

export const Linking = Object.assign(Object.create(WebLinking), {
  canOpenURL: async (url: string) => device.openable.some(start => url.startsWith(start)),
  async openURL(url: string) {
    recordCall('Linking', 'openURL', url);
    if (!device.openable.some(start => url.startsWith(start))) {
      throw new Error(`No app on this phone opens ${url}`);
    }
  },
  async openSettings() {
    recordCall('Linking', 'openSettings');
  },
  getInitialURL: async () => device.launchLink,
  addEventListener: () => ({ remove() {} }),
}) as typeof WebLinking;

/** What the program has the screen reader say. */
export const AccessibilityInfo = Object.assign(Object.create(WebAccessibilityInfo), {
  announceForAccessibilityWithOptions(words: string) {
    recordCall('AccessibilityInfo', 'announce', words);
  },
}) as typeof WebAccessibilityInfo;

const permission = (name: string) => `android.permission.${name}`;
const names = [
  'ACCESS_FINE_LOCATION',
  'ACCESS_COARSE_LOCATION',
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'POST_NOTIFICATIONS',
  'CAMERA',
  'READ_CONTACTS',
  'CALL_PHONE',
  'SEND_SMS',
];

const asked = new Set<string>();

/** What the customer refuses of his position. */
const places: Record<string, string[]> = {
  refused: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION'],
  rough: ['ACCESS_FINE_LOCATION'],
};

function answer(name: string) {
  asked.add(name);
  const refused = [...device.refused, ...(places[start.choice.position] ?? []).map(permission)];
  return refused.includes(name) ? 'denied' : 'granted';
}

/** What the program hasn't asked for, it may not do. */
export const isAllowed = (name: string) => asked.has(name) && answer(name) === 'granted';

export const PermissionsAndroid = {
  PERMISSIONS: Object.fromEntries(names.map(name => [name, permission(name)])),
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  check: async (name: string) => isAllowed(name),
  async request(name: string) {
    recordCall('PermissionsAndroid', 'request', name);
    return answer(name);
  },
  async requestMultiple(all: string[]) {
    recordCall('PermissionsAndroid', 'requestMultiple', all);
    return Object.fromEntries(all.map(name => [name, answer(name)]));
  },
};
