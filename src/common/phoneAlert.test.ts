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
  vi.advanceTimersByTime(600);
});

test('the second tap on an alert answers no question below it', () => {
  vi.useFakeTimers();
  const alert = vi.spyOn(Alert, 'alert').mockReturnValue();
  const pay = vi.fn();
  const press = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.();
  phoneAlert('Again?', '', [{ text: 'No' }, { text: 'Yes', onPress: pay }]);
  const [, , question] = alert.mock.lastCall ?? [];
  phoneAlert('News', '');
  press(0);
  question?.[1]?.onPress?.();
  expect(pay).not.toHaveBeenCalled();

  vi.advanceTimersByTime(600);
  expect(alert.mock.lastCall?.[0]).toBe('Again?');
  press(1);
  expect(pay).toHaveBeenCalledOnce();
});
