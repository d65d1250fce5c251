import { Platform } from './platform';

/** What the phone tells about itself and the app on it. */
export default {
  getVersion: () => '11.2.0',
  getSystemName: () => (Platform.OS === 'ios' ? 'iOS' : 'Android'),
  getSystemVersion: () => (Platform.OS === 'ios' ? '18.2' : '15'),
  getDeviceName: async () => 'Simulated phone',
  getBrand: () => 'simulator',
};
