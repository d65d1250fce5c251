import type GetLocation from 'react-native-get-location';
import { townHall } from '../servers/maps/city';
import { start } from './start';

type Options = Parameters<typeof GetLocation.getCurrentPosition>[0];

/** The phone lies at the town hall, unless its customer refuses to tell or no satellite is heard. */
export default {
  async getCurrentPosition({ timeout = 60_000 }: Partial<Options> = {}) {
    const { position } = start.choice;
    if (position === 'refused')
      throw fault('UNAUTHORIZED', 'Location permission denied by the user');
    if (position === 'none') {
      await new Promise(resolve => setTimeout(resolve, timeout));
      throw fault('TIMEOUT', 'Location request timed out');
    }
    return { ...townHall, altitude: 420, accuracy: 18, speed: 0, time: Date.now() };
  },
  async openSettings() {},
};

function fault(code: string, message: string) {
  return Object.assign(new Error(message), { code });
}
