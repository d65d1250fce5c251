import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../../common/Text';
import { useKeyboardHeight } from '../../common/useKeyboardHeight';
import { IconButton } from './Button';
import { colors, text } from './look';

/**
 * Around a server's page that fills the screen: all that the program adds is the way out. Its foot, where such pages have
 * their buttons, stays clear of the phone's bar and of the keyboard; an iPhone's web view makes room for that by itself.
 */
export function WebPageFrame({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android'}
      style={[styles.page, { paddingTop: insets.top }]}
    >
      <StatusBar barStyle="dark-content" backgroundColor={colors.card} />
      <IconButton icon="close" name="Close" onPress={onClose} />
      {children}
      <View style={{ height: keyboard > 0 ? 0 : insets.bottom }} />
    </KeyboardAvoidingView>
  );
}

/** Stands above the page while it loads. */
export function LoadingNote() {
  return (
    <Text style={[text.muted, styles.note]}>
      Please dont press back button or refresh while loading...
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  note: { padding: 16, textAlign: 'center' },
});
