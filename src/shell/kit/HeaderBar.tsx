import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { IconButton } from './Button';
import { colors, KitColorsContext, useKitColors } from './look';

interface HeaderBarProps {
  /** Empty where the name of the page stands below the bar. */
  title: string;
  /** The way out, at the left. */
  way: 'back' | 'close';
  onLeave: () => void;
  /** At the right: one button, or a link. */
  action?: ReactNode;
  /** At the top of the screen: the height of the phone's clock, which lies over the bar. */
  above?: number;
}

/** The bar over every page, sheet and dialog. What stands in it is drawn in the colour of its title. */
export function HeaderBar({ title, way, onLeave, action, above }: HeaderBarProps) {
  const { primary, onPrimary } = useKitColors();
  return (
    <KitColorsContext value={{ primary, secondary: onPrimary }}>
      <View style={[styles.bar, { backgroundColor: primary, paddingTop: (above ?? 0) + 4 }]}>
        {above !== undefined && (
          <StatusBar
            barStyle={onPrimary === colors.ink ? 'dark-content' : 'light-content'}
            backgroundColor={primary}
          />
        )}
        <View style={styles.side}>
          <IconButton icon={way} name={way === 'back' ? 'Back' : 'Close'} onPress={onLeave} />
        </View>
        {title !== '' && (
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[styles.title, { color: onPrimary }]}
          >
            {title}
          </Text>
        )}
        <View style={[styles.side, styles.right, way === 'close' && styles.word]}>{action}</View>
      </View>
    </KitColorsContext>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingBottom: 4 },
  title: { flex: 1, paddingVertical: 6, textAlign: 'center', fontSize: 17, fontWeight: '700' },
  side: { minWidth: 44 },
  right: { alignItems: 'flex-end', paddingRight: 4 },
  // Sheets have a word there, which ends where their content does; pages have an icon.
  word: { paddingRight: 12 },
});
