import { type ReactNode, use } from 'react';
import { Platform, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Gradient } from '../../common/Gradient';
import type { IconName } from '../../common/Icon';
import { IconButton } from './IconButton';

interface HeaderProps {
  title: string;
  onBackPress?: () => void;
  infoPress?: () => void;
}

/** The header of the newer screens: back or home, the title, and help. */
export function RevampHeader({
  title,
  headerType,
  onBackPress,
  goHome,
  infoPress,
}: HeaderProps & { headerType?: 'withHome'; goHome?: () => void }) {
  return (
    <HeaderBar
      title={title}
      left={
        headerType === 'withHome' ? (
          <HeaderButton name="Home" icon="home" onPress={goHome} />
        ) : (
          <HeaderButton name="Back" icon="chevronLeft" onPress={onBackPress} />
        )
      }
      right={<HeaderButton name="Help" icon="help" onPress={infoPress} />}
    />
  );
}

/** The header of forms and results: either back or, with "right", help. */
export function GradientHeader({
  title,
  headerType,
  onBackPress,
  infoPress,
}: HeaderProps & { headerType?: 'right' }) {
  if (headerType === 'right') {
    const help = <HeaderButton name="Help" icon="help" onPress={infoPress} />;
    return <HeaderBar title={title} right={help} />;
  }
  const back = <HeaderButton name="Back" icon="chevronLeft" onPress={onBackPress} />;
  return <HeaderBar title={title} left={back} />;
}

function HeaderBar({ title, left, right }: { title: string; left?: ReactNode; right?: ReactNode }) {
  const statusBar = useStatusBarHeight();
  const height = statusBar + (Platform.OS === 'ios' && statusBar > 0 ? 41 : 56);
  return (
    <View style={[styles.bar, { height, paddingTop: statusBar }]}>
      <Gradient from="#EF8B24" to="#F06837" end={[0.75, 1]} />
      <View style={styles.side}>{left}</View>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.side}>{right}</View>
    </View>
  );
}

/** Headers lie under the status bar and leave this much of it free. */
export function useStatusBarHeight(): number {
  const inset = use(SafeAreaInsetsContext)?.top ?? 0;
  const { height } = useWindowDimensions();
  return Platform.OS === 'ios' && height >= 667 ? Math.max(inset, 35) : inset;
}

function HeaderButton({
  name,
  icon,
  onPress,
}: {
  name: string;
  icon: IconName;
  onPress?: () => void;
}) {
  return (
    <IconButton
      icon={icon}
      name={name}
      size={27}
      color="#fff"
      style={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  side: { width: 52 },
  title: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: '700', color: '#fff' },
  button: { width: 52, height: 41 },
});
