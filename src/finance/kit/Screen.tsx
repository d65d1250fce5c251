import { type ReactNode, type Ref, type RefObject, useEffect, useRef } from 'react';
import {
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PageFrame } from '../../common/PageFrame';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { color, palette, spacing } from './theme';
import { Wallpaper, type WallpaperPreset } from './Wallpaper';

/** A view of the page; none is its top. */
export interface ScrollGoal {
  view?: RefObject<View | null>;
}

export interface ScreenProps {
  preset?: 'fixed' | 'scroll';
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** The picture behind the page, and how far it reaches. */
  wallpaper?: WallpaperPreset;
  /** Draws from the very top of the phone, under the status bar. */
  unsafe?: boolean;
  statusBar?: StatusBarStyle;
  /** A scrolling screen moves here whenever it is given a new goal, also one of the same place. */
  scrollTo?: ScrollGoal;
  /** Stays above the content while that scrolls. */
  banner?: ReactNode;
  /** Stays at the foot, above the keyboard: the buttons. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** The frame of every page. */
export function Screen({ preset, ...props }: ScreenProps) {
  return preset === 'scroll' ? <ScreenWithScrolling {...props} /> : <Frame ownScroll {...props} />;
}

export function ScreenWithScrolling({ scrollTo, ...props }: Omit<ScreenProps, 'preset'>) {
  const scroll = useRef<ScrollAreaHandle>(null);

  useEffect(() => {
    if (scrollTo?.view) scroll.current?.showView(scrollTo.view);
    else if (scrollTo) scroll.current?.scrollTo(0);
  }, [scrollTo]);

  return <Frame {...props} ref={scroll} />;
}

function Frame({
  backgroundColor = color.background,
  wallpaper,
  statusBar = 'light-content',
  style,
  unsafe,
  ...frame
}: ScreenProps & { ownScroll?: boolean; ref?: Ref<ScrollAreaHandle> }) {
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <StatusBar
        barStyle={statusBar}
        backgroundColor={wallpaper ? palette.orange : backgroundColor}
      />
      {wallpaper && <Wallpaper preset={wallpaper} />}
      <PageFrame
        {...frame}
        underStatusBar={unsafe}
        contentStyle={style}
        footerStyle={styles.footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  footer: {
    flexDirection: 'row',
    gap: spacing[3],
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[3],
    backgroundColor: color.background,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
});
