import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type Route, TabBar, type TabBarProps } from 'react-native-tab-view';
import { Globals } from '../core/session';
import { Box, Text } from './base';
import { palette } from './theme';

/** A white page with its header. */
export function ScreenContainer({
  header,
  children,
  style,
  innerBodystyle,
  noPadding,
}: {
  header?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  innerBodystyle?: StyleProp<ViewStyle>;
  noPadding?: boolean;
}) {
  return (
    <Box flex={1} backgroundColor="white" style={style}>
      {header}
      <Box flex={1} paddingHorizontal={noPadding ? 'null' : 's'} style={innerBodystyle}>
        {children}
      </Box>
    </Box>
  );
}

/** The look of all tab views; it gets the tab view's own props. */
export function ThemedTabBar<Tab extends Route>(props: TabBarProps<Tab>) {
  return (
    <TabBar
      {...props}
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
