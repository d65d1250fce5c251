import type { ReactNode } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollArea } from '../../common/ScrollArea';
import { pageLook } from '../../shell/kit/look';

interface TabPageProps
  extends Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'keyboardDismissMode'> {
  /** Stays at the foot of the page: its buttons. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page below the header and the tabs of the rail home, down to the foot of the screen. */
export function TabPage({ footer, children, ...scroll }: TabPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[pageLook.page, styles.page]}>
      <ScrollArea
        style={styles.page}
        contentContainerStyle={[pageLook.content, !footer && { paddingBottom: 24 + bottom }]}
        {...scroll}
      >
        {children}
      </ScrollArea>
      {footer && <View style={[pageLook.footer, { paddingBottom: 12 + bottom }]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
