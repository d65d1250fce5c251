import type { ReactNode } from 'react';
import { Platform, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '../../common/Gradient';
import { Text } from '../../common/Text';
import { IconButton } from '../../shell/kit/Button';
import { openHelp } from '../core/navigation';
import { rentColors } from '../core/theme';

const look = { color: rentColors.onBrand, size: 27 };

interface HeaderProps {
  title: string;
  onBackPress?: () => void;
  /** Left out, it opens the help. */
  infoPress?: () => void;
}

/** The header of the newer screens: back or home, the title, and help. */
export function RevampHeader({
  title,
  headerType,
  onBackPress,
  goHome,
  infoPress = openHelp,
}: HeaderProps & { headerType?: 'withHome'; goHome?: () => void }) {
  return (
    <HeaderBar
      title={title}
      left={
        headerType === 'withHome' ? (
          <IconButton name="Home" icon="home" {...look} onPress={goHome} />
        ) : (
          <IconButton name="Back" icon="chevronLeft" {...look} onPress={onBackPress} />
        )
      }
      right={<IconButton name="Help" icon="help" {...look} onPress={infoPress} />}
    />
  );
}

/** The header of forms and results: either back or, with "right", help. */
export function GradientHeader({
  title,
  headerType,
  onBackPress,
  infoPress = openHelp,
}: HeaderProps & { headerType?: 'right' }) {
  if (headerType === 'right') {
    const help = <IconButton name="Help" icon="help" {...look} onPress={infoPress} />;
    return <HeaderBar title={title} right={help} />;
  }
  const back = <IconButton name="Back" icon="chevronLeft" {...look} onPress={onBackPress} />;
  return <HeaderBar title={title} left={back} />;
}

function HeaderBar({ title, left, right }: { title: string; left?: ReactNode; right?: ReactNode }) {
  const statusBar = useStatusBarHeight();
  const minHeight = statusBar + (Platform.OS === 'ios' && statusBar > 0 ? 44 : 56);
  return (
    <View style={[styles.bar, { minHeight, paddingTop: statusBar }]}>
      <StatusBar barStyle="dark-content" />
      <Gradient from="#EF8B24" to="#F06837" end={[0.75, 1]} />
      <View style={styles.side}>{left}</View>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <View style={styles.side}>{right}</View>
    </View>
  );
}

/** Headers lie under the status bar and leave this much of it free. */
export function useStatusBarHeight(): number {
  const inset = useSafeAreaInsets().top;
  const { height } = useWindowDimensions();
  return Platform.OS === 'ios' && height >= 667 ? Math.max(inset, 32) : inset;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  side: { width: 52, alignItems: 'center' },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: '700',
    color: rentColors.onBrand,
  },
});
