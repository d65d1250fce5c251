import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';
import { phoneAlert } from './phoneAlert';

test('a question waits only for a second tap', () => {
  vi.useFakeTimers();
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue();
  const next = () => phoneAlert('Second', '', [{ text: 'No' }, { text: 'Yes' }]);

  phoneAlert('First', '', [{ text: 'No' }, { text: 'Yes', onPress: next }]);
  expect(alert).toHaveBeenCalledTimes(1);
  alert.mock.lastCall?.[2]?.[1]?.onPress?.();
  vi.advanceTimersByTime(500);
  expect(alert).toHaveBeenCalledTimes(1);

  vi.advanceTimersByTime(100);
  expect(alert.mock.lastCall?.[0]).toBe('Second');
});
