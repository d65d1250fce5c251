import { expect, test } from 'vitest';
import { settingFaults } from './settings';

test.each([
  [{ url: 'https://bank', seconds: 60 }, []],
  [{ seconds: 60 }, ['url has no value']],
  [{ url: '', seconds: 60 }, ['url has no value']],
  [{ url: 60, seconds: '60' }, ['url must be a text', 'seconds must be a number']],
  [{ url: 'https://bank', seconds: 60, ulr: '' }, ['ulr is not a setting of this program']],
])('the settings %j have the faults %j', (values, faults) => {
  expect(settingFaults({ url: 'text', seconds: 'number' }, values)).toEqual(faults);
});
