import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagesAround } from './TapShield';

/** A turned phone has its buttons or its notch at a side. The outermost page keeps those within it clear of them, too. */
export function usePageSides() {
  const { left, right } = useSafeAreaInsets();
  const isOutermost = useContext(PagesAround).length === 0;
  // What waits beside the page, like a side menu, doesn't show there.
  return isOutermost && ({ marginLeft: left, marginRight: right, overflow: 'hidden' } as const);
}

/** What is left between them of the window's width. */
export function usePageWidth(): number {
  const { left, right } = useSafeAreaInsets();
  return useWindowDimensions().width - left - right;
}
