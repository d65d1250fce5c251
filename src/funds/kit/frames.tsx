import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view';
import { Cover } from '../../common/Cover';
import { useScreenBackKey } from '../../common/navigation';
import { PageFrame, type PageFrameProps } from '../../common/PageFrame';
import { usePageWidth } from '../../common/pageSides';
import { Globals } from '../core/session';
import type { Busy } from '../core/useBank';
import { Box, Text, useMfTheme } from './base';
import { OverlayLoader } from './status';
import { palette } from './theme';

interface ScreenContainerProps
  extends Pick<
    PageFrameProps,
    'header' | 'banner' | 'footer' | 'ownScroll' | 'ref' | 'style' | 'children'
  > {
  innerBodystyle?: StyleProp<ViewStyle>;
  noPadding?: boolean;
  /**
   * Covers the page with a loader, and the tabs too. The customer can't leave before the outcome is there, unless a page of
   * the stack only reads: then he can go back.
   */
  isBusy?: boolean | Busy;
}

/**
 * The frame of every page: white, with its header, and its `Button` as `footer`. The content scrolls; lists and pages
 * that fill the room, like `EmptyState`, need `ownScroll`.
 */
export function ScreenContainer({
  style,
  innerBodystyle,
  noPadding,
  isBusy,
  ...frame
}: ScreenContainerProps) {
  const { colors, spacing } = useMfTheme();
  const isInTabs = use(BottomTabBarHeightContext) !== undefined;
  const isOnStack = use(NavigationContext)?.getState().type === 'stack';
  const mayLeave = isBusy === 'reading' && isOnStack;
  const [headerHeight, setHeaderHeight] = useState(0);
  return (
    <Box flex={1}>
      <PageFrame
        {...frame}
        header={
          frame.header && (
            <Box onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
              {frame.header}
            </Box>
          )
        }
        aboveTabs={isInTabs}
        style={[{ backgroundColor: colors.white }, style]}
        contentStyle={[!noPadding && { paddingHorizontal: spacing.s }, innerBodystyle]}
      />
      {/* Not before the header is measured: the loader would jump. */}
      {isBusy && (headerHeight > 0 || !frame.header) && (
        <PageLoader header={mayLeave ? headerHeight : 0} />
      )}
      {/* Keeps the tabs, too. It waits until a sheet has gone: by itself it would leave the page open to a press. */}
      {isBusy && !isOnStack && <Cover visible />}
    </Box>
  );
}

/** Leaves nothing of the page but the arrow of a header of this height, and then the back key too. */
function PageLoader({ header }: { header: number }) {
  return (
    <>
      <Box {...cover} top={header} bottom={0} left={0}>
        <OverlayLoader isLoading isGrayBG />
      </Box>
      {header > 0 ? <Box {...cover} top={0} left={besideArrow} height={header} /> : <BackKeyLock />}
    </>
  );
}

const cover = { position: 'absolute', right: 0, zIndex: 1 } as const;
const besideArrow = 50;

function BackKeyLock() {
  useScreenBackKey();
  return null;
}

/** The look of all tab views; it gets the tab view's own props. */
export function ThemedTabBar<Tab extends Route>(props: TabBarProps<Tab>) {
  return (
    <TabBar
      {...props}
      // Until it is measured; else the labels first lie on each other.
      layout={{ width: usePageWidth(), height: 0 }}
      style={tabBar}
      indicatorStyle={{ height: 2, backgroundColor: Globals.primaryColor }}
      options={Object.fromEntries(
        props.navigationState.routes.map(({ key }) => [key, { label: TabLabel }]),
      )}
    />
  );
}

const tabBar = {
  height: 50,
  paddingTop: 3,
  backgroundColor: palette.white,
  borderBottomWidth: 0.5,
  borderColor: palette.lightGray,
  shadowOpacity: 0,
  elevation: 0,
} as const;

const TabLabel = ({ route, focused }: { route: { title?: string }; focused: boolean }) => (
  <Text variant="switchBtn" color={focused ? 'primary' : 'text'}>
    {route.title}
  </Text>
);

/** A tag that hangs from the top edge of a card at its right end. */
export function FeaturedBadge({ label }: { label: string }) {
  return (
    <Box
      alignSelf="flex-end"
      backgroundColor="primary"
      paddingVertical="xs"
      paddingHorizontal="sm"
      borderBottomLeftRadius="s"
      borderBottomRightRadius="s"
      style={{ marginTop: -15.5 }}
    >
      <Text variant="xsBold" color="white">
        {label}
      </Text>
    </Box>
  );
}
