import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { discLook, palette, RemotePicture, Text, typography } from '../kit';

interface MoveTargetProps {
  name: string;
  iconUrl?: string | null;
  /** Stands in for a missing picture, else an empty frame does. */
  sign?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** One of the categories to which transactions can go. */
export function MoveTarget({ name, iconUrl, sign, disabled, onPress }: MoveTargetProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      style={[styles.row, disabled && styles.faint]}
      onPress={onPress}
    >
      <View style={styles.disc}>
        {sign && !iconUrl ? (
          <Text aria-hidden text={sign} style={styles.sign} />
        ) : (
          <RemotePicture url={iconUrl ?? undefined} style={styles.picture} />
        )}
      </View>
      <Text numberOfLines={2} text={name} style={styles.name} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  faint: { opacity: 0.5 },
  disc: { ...discLook(32), backgroundColor: palette.bgOrange },
  picture: { width: 18, height: 18, tintColor: palette.deepOrange },
  sign: { fontFamily: typography.MulishExtraBold, fontSize: 12, color: palette.darkRed },
  name: { flex: 1, fontFamily: typography.MulishSemiBold, fontSize: 14, lineHeight: 19 },
});
