import type { ReactNode, Ref } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { IconButton } from './Button';
import { colors, useKitColors } from './look';

interface PageProps {
  title: string;
  onBack: () => void;
  /** What stands at the right of the title. */
  action?: ReactNode;
  /** Stays under the title while the page scrolls. */
  banner?: ReactNode;
  /** Stays at the foot of the page: its buttons. */
  footer?: ReactNode;
  /** For children that scroll by themselves, like a list or tabs. */
  ownScroll?: boolean;
  /** Shows what is wrong in the page. */
  ref?: Ref<ScrollAreaHandle>;
  children: ReactNode;
}

/** The frame of a screen: a header with the way back, the content, the buttons at the foot. */
export function Page({ title, onBack, action, children, ...frame }: PageProps) {
  return (
    <PageFrame
      {...frame}
      style={styles.page}
      contentStyle={!frame.ownScroll && styles.content}
      footerStyle={styles.footer}
      header={<Header title={title} onBack={onBack} action={action} />}
    >
      {children}
    </PageFrame>
  );
}

function Header({ title, onBack, action }: Pick<PageProps, 'title' | 'onBack' | 'action'>) {
  const paddingTop = useSafeAreaInsets().top + 8;
  const { primary } = useKitColors();
  return (
    <View style={[styles.header, { backgroundColor: primary, paddingTop }]}>
      <StatusBar barStyle="light-content" />
      <IconButton icon="back" name="Back" color="#fff" onPress={onBack} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {action ?? <View style={styles.gap} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.shade },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingBottom: 8 },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '700', color: '#fff' },
  gap: { width: 44 },
  content: { padding: 12, gap: 12, paddingBottom: 24 },
  footer: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.card,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});
