import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AppStyles } from '../../shell/appStyles';
import { rentColors } from '../core/theme';
import { useStatusBarHeight } from './headers';
import { IconButton } from './IconButton';

/** The frame of a screen: its content scrolls between the header and the buttons, above the keyboard. */
export function RentPage({
  header,
  footer,
  children,
}: {
  header: ReactNode;
  footer?: ReactNode;
  children: ReactNode;
}) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <View style={styles.page}>
      {header}
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <ScrollView
          style={styles.body}
          contentContainerStyle={[styles.content, !footer && { paddingBottom: 20 + bottom }]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
        {footer ? (
          <View style={[styles.footer, { paddingBottom: 14 + bottom }]}>{footer}</View>
        ) : null}
      </KeyboardAvoidingView>
    </View>
  );
}

/** The header of the classic screens, in the colour of the customer's segment. */
export function ClassicHeader({ title, onBackPress }: { title: string; onBackPress: () => void }) {
  const paddingTop = 10 + useStatusBarHeight();
  return (
    <View style={[AppStyles.fStyles.header, styles.classic, { paddingTop }]}>
      <IconButton icon="back" name="Back" color="#fff" style={styles.side} onPress={onBackPress} />
      <Text accessibilityRole="header" style={[AppStyles.styles.headerText, styles.title]}>
        {title}
      </Text>
      <View style={styles.side} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: rentColors.background },
  body: { flex: 1 },
  content: { padding: 20 },
  footer: {
    paddingTop: 14,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: rentColors.line,
    backgroundColor: '#fff',
  },
  classic: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 48 },
  title: { flex: 1 },
});
