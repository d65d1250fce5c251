import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { PagesAround } from './TapShield';

/** A turned phone has its buttons or its notch at a side. The outermost page keeps those within it clear of them, too. */
export function usePageSides() {
  const insets = useContext(SafeAreaInsetsContext);
  const isOutermost = useContext(PagesAround).length === 0;
  // What waits beside the page, like a side menu, doesn't show there.
  return (
    isOutermost &&
    ({ marginLeft: insets?.left, marginRight: insets?.right, overflow: 'hidden' } as const)
  );
}

/** What is left between them of the window's width. */
export function usePageWidth(): number {
  const insets = useContext(SafeAreaInsetsContext);
  return useWindowDimensions().width - (insets?.left ?? 0) - (insets?.right ?? 0);
}
