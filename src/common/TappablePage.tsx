import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageSides } from './pageSides';
import { PagesAround, useTapShield } from './TapShield';

/** The `screenLayout` of a navigator: a page takes taps only while it is in front. */
export const pageLayout = ({ children }: { children: ReactNode }) => (
  <TappablePage>{children}</TappablePage>
);

export function TappablePage({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  const around = useContext(PagesAround);
  const [own] = useState({ windows: 0 });
  const pages = useMemo(() => [own, ...around], [own, around]);
  const sides = usePageSides();
  useTapShield(isInFront);
  // The touches of a window pass the page that opened it.
  const isBehind = () => !isInFront && own.windows === 0;
  return (
    <PagesAround value={pages}>
      <View style={[styles.whole, sides]} onStartShouldSetResponderCapture={isBehind}>
        {children}
        {!isInFront && <View collapsable={false} style={styles.all} />}
      </View>
    </PagesAround>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Without `collapsable={false}` a phone draws no view for what is empty and has no colour.
  all: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
