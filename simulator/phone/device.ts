import { AccessibilityInfo as WebAccessibilityInfo, Linking as WebLinking } from 'react-native-web';
import { recordCall } from '../host/bridge';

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

const answer = (name: string) => (device.refused.includes(name) ? 'denied' : 'granted');

export const PermissionsAndroid = {
  PERMISSIONS: Object.fromEntries(names.map(name => [name, permission(name)])),
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  check: async (name: string) => answer(name) === 'granted',
  async request(name: string) {
    recordCall('PermissionsAndroid', 'request', name);
    return answer(name);
  },
  requestMultiple: async (all: string[]) =>
    Object.fromEntries(all.map(name => [name, answer(name)])),
};
