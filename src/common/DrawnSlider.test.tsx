import { renderToStaticMarkup } from 'react-dom/server';
import { Platform, type ViewProps } from 'react-native';
import { expect, test, vi } from 'vitest';
import { DrawnSlider } from './DrawnSlider';

const phone = vi.hoisted(() => ({ swipe: (_: string) => {} }));
vi.mock('@react-native-community/slider', () => ({ default: () => null }));
vi.mock('react-native', async load => ({
  ...(await load<typeof import('react-native')>()),
  View({ accessible, accessibilityRole, onAccessibilityAction, children }: ViewProps) {
    if (accessible && accessibilityRole === 'adjustable') {
      phone.swipe = actionName =>
        onAccessibilityAction?.({ nativeEvent: { actionName } } as Parameters<
          typeof onAccessibilityAction
        >[0]);
    }
    return children;
  },
}));

test('who has an iPhone read aloud moves a slider step by step, and not beyond its end', () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  const change = vi.fn();
  const range = { minimumValue: 1, maximumValue: 9, step: 2, value: 8, shown: 8 };
  renderToStaticMarkup(
    <DrawnSlider name="Years" valueText="8 years" onValueChange={change} {...range}>
      {null}
    </DrawnSlider>,
  );
  phone.swipe('decrement');
  phone.swipe('increment');
  expect(change.mock.calls).toEqual([[6], [9]]);
});
