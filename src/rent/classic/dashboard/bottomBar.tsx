import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '../../../common/Icon';
import { Text } from '../../../common/Text';
import { colors } from '../../../shell/kit/look';
import { AboveTabsContext } from '../../kit/pages';

export interface BarItem {
  title: string;
  icon: IconName;
}

/** What the classic home has in its bar. */
export const barItems = {
  dashboard: { title: 'Dashboard', icon: 'tiles' },
  tenant: { title: 'Tenant', icon: 'user' },
  owner: { title: 'Owner', icon: 'home' },
  favourites: { title: 'Favourites', icon: 'star' },
  locker: { title: 'Locker', icon: 'lock' },
} satisfies Record<string, BarItem>;

/** A page over a bar that keeps clear of the home indicator. */
export function WithBottomBar({ bar, children }: { bar: ReactNode; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <AboveTabsContext value={true}>{children}</AboveTabsContext>
      </View>
      <View style={[styles.bar, { paddingBottom: bottom }]}>{bar}</View>
    </View>
  );
}

export function BarPicture({ title, icon }: BarItem) {
  return (
    <View style={styles.item}>
      <Icon name={icon} size={22} color={colors.ink} />
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.card,
  },
  item: { minHeight: 56, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 4 },
  title: { fontSize: 12, color: colors.ink },
});
