import { type ReactNode, useEffect, useRef } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from './theme';

/** How far the content moves up beyond the keyboard. */
export const offsets = { none: 0 };

export interface ScreenProps {
  preset?: 'fixed' | 'scroll';
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** Draws from the very top of the phone, under the status bar. */
  unsafe?: boolean;
  keyboardOffset?: keyof typeof offsets;
  statusBar?: StatusBarStyle;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** A scrolling screen moves here whenever this changes. */
  scrollTo?: number;
  children?: ReactNode;
}

export function Screen(props: ScreenProps) {
  if (props.preset === 'scroll') return <ScreenWithScrolling {...props} />;
  return (
    <Frame {...props}>
      <View style={[styles.inner, props.style]}>{props.children}</View>
    </Frame>
  );
}

export function ScreenWithScrolling(props: ScreenProps) {
  const { scrollTo, keyboardShouldPersistTaps = 'handled' } = props;
  const scroll = useRef<ScrollView>(null);

  useEffect(() => {
    if (scrollTo !== undefined) scroll.current?.scrollTo({ y: scrollTo, animated: true });
  }, [scrollTo]);

  return (
    <Frame {...props}>
      <ScrollView
        ref={scroll}
        style={styles.scroll}
        contentContainerStyle={[styles.content, props.style]}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        {props.children}
      </ScrollView>
    </Frame>
  );
}

/** What both kinds share: status bar, safe area, background and room for the keyboard. */
function Frame(props: ScreenProps) {
  const { keyboardOffset = 'none', statusBar = 'light-content', unsafe, backgroundColor } = props;
  const { top } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      style={[styles.frame, backgroundColor !== undefined && { backgroundColor }]}
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      keyboardVerticalOffset={offsets[keyboardOffset]}
    >
      <StatusBar barStyle={statusBar} />
      <View style={[styles.scroll, { paddingTop: unsafe ? 0 : top }]}>{props.children}</View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, height: '100%', backgroundColor: color.background },
  inner: {
    width: '100%',
    height: '100%',
    justifyContent: 'flex-start',
    alignItems: 'stretch',
  },
  scroll: { flex: 1 },
  content: { justifyContent: 'flex-start', alignItems: 'stretch' },
});
