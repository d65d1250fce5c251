import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './Button';
import { colors, segmentColors } from './look';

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
  children: ReactNode;
}

/** The frame of every rail screen, in the colours of the customer's segment. */
export function Page({ title, onBack, action, banner, footer, ownScroll, children }: PageProps) {
  const insets = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <StatusBar barStyle="light-content" />
      <View
        style={[
          styles.header,
          { backgroundColor: segmentColors().primary, paddingTop: insets.top + 8 },
        ]}
      >
        <IconButton icon="back" name="Back" color="#fff" onPress={onBack} />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {action ?? <View style={styles.gap} />}
      </View>
      {banner}
      {ownScroll ? (
        <View style={styles.body}>{children}</View>
      ) : (
        <ScrollView
          style={styles.body}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      )}
      {footer && (
        <View style={[styles.footer, { paddingBottom: insets.bottom + 12 }]}>{footer}</View>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.shade },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingBottom: 8 },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '700', color: '#fff' },
  gap: { width: 44 },
  body: { flex: 1 },
  content: { padding: 12, gap: 12, paddingBottom: 24 },
  footer: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: colors.card,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});
