import { renderToStaticMarkup } from 'react-dom/server';
import { Platform, type TextInputProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { TypedInput } from './TypedInput';

const phone = vi.hoisted(() => ({ type: (_: string) => {} }));
vi.mock('react-native', async load => ({
  ...(await load<typeof import('react-native')>()),
  TextInput({ onChangeText }: TextInputProps) {
    phone.type = text => onChangeText?.(text);
    return null;
  },
}));

test('a half unit that is typed while the program is busy stays one', () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  const change = vi.fn();
  renderToStaticMarkup(<TypedInput keyboardType="numeric" value="" onChangeText={change} />);
  // Nothing is drawn between them.
  for (const text of ['5', '5,', '5,5']) phone.type(text);
  expect(change).toHaveBeenLastCalledWith('5.5');
});
