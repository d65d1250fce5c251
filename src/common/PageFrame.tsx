import type { ReactNode, Ref } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePageSides } from './pageSides';
import { ScrollArea, type ScrollAreaHandle } from './ScrollArea';
import { useKeyboardHeight } from './useKeyboardHeight';

export interface PageFrameProps {
  /** Lies under the status bar and leaves its height free. Without one the content begins below the bar. */
  header?: ReactNode;
  /** Stays above the content while that scrolls. */
  banner?: ReactNode;
  /** Stays at the foot, above the keyboard: the buttons. */
  footer?: ReactNode;
  /** For children that scroll by themselves, like a list or tabs. */
  ownScroll?: boolean;
  /** Draws the content from the very top of the phone, also without a header. */
  underStatusBar?: boolean;
  /** Ends at a tab bar, which keeps clear of the home indicator by itself. */
  aboveTabs?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  /** Scrolls the content, and shows what is wrong in it. */
  ref?: Ref<ScrollAreaHandle>;
  children?: ReactNode;
}

/** Less room than this for header, fields and footer together, and the footer scrolls with the fields. */
const roomForFooter = 420;

/**
 * The frame under every page: it keeps clear of notch, home indicator and keyboard. What a feature's pages
 * share beyond that, colours and header, belongs to the feature's own frame.
 */
export function PageFrame({
  header,
  banner,
  footer,
  ownScroll,
  ref,
  children,
  ...look
}: PageFrameProps) {
  const insets = useSafeAreaInsets();
  const sides = usePageSides();
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  // An open keyboard covers the home indicator.
  const bottom = keyboard > 0 || look.aboveTabs ? 0 : insets.bottom;
  const hasRoom = keyboard === 0 || height - keyboard >= roomForFooter;
  const isFootPinned = ownScroll || (footer && hasRoom);
  const top = header || look.underStatusBar ? 0 : insets.top;

  const foot = footer ? (
    <View style={[look.footerStyle, { paddingBottom: paddingOf(look.footerStyle) + bottom }]}>
      {footer}
    </View>
  ) : (
    <View style={{ height: bottom }} />
  );

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.page, sides, { paddingTop: top }, look.style]}
    >
      {header}
      {banner}
      {ownScroll ? (
        <View style={[styles.body, look.contentStyle]}>{children}</View>
      ) : (
        <ScrollArea ref={ref} style={styles.body}>
          <View style={look.contentStyle}>{children}</View>
          {!isFootPinned && foot}
        </ScrollArea>
      )}
      {isFootPinned && foot}
    </KeyboardAvoidingView>
  );
}

function paddingOf(style: StyleProp<ViewStyle>): number {
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten(style) ?? {};
  return Number(paddingBottom ?? paddingVertical ?? padding ?? 0);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1 },
});
