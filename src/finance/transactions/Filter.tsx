import { StyleSheet, View } from 'react-native';
import { palette, RemotePicture, Text, typography } from '../kit';

interface FilterProps {
  text: string;
  count: number;
  /** The address of its picture, or "all"; without one its first letters show. */
  icon: string;
  isActive: boolean;
  /** Of the chip while it is active. */
  bgColor: string;
}

/** The chip of a category. */
export function Filter({ text, count, icon, isActive, bgColor }: FilterProps) {
  const isAll = icon === 'all';
  return (
    <View
      style={[
        styles.chip,
        isActive && { backgroundColor: bgColor },
        isActive && !isAll && styles.plain,
      ]}
    >
      {isAll && <View style={[styles.ring, isActive && styles.activeRing]} />}
      {!isAll && icon !== '' && (
        <RemotePicture url={icon} style={[styles.picture, !isActive && styles.orangePicture]} />
      )}
      {icon === '' && (
        <Text
          aria-hidden
          text={text.slice(0, 2)}
          style={[styles.initials, isActive && styles.active]}
        />
      )}
      <Text
        text={count > 0 ? `${text} (${count})` : text}
        style={[styles.label, isActive && styles.active]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.white,
  },
  plain: { borderColor: 'transparent' },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    borderColor: palette.graph.income,
  },
  activeRing: { borderColor: palette.white },
  picture: { width: 22, height: 22 },
  orangePicture: { tintColor: '#ff880e' },
  initials: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 12,
    textTransform: 'uppercase',
    color: palette.darkRed,
  },
  label: {
    fontFamily: typography.MulishBold,
    fontSize: 11,
    letterSpacing: 0.4,
    textTransform: 'uppercase',
    color: palette.darkRed,
  },
  active: { color: palette.white },
});
