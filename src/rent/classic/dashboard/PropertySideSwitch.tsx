import { StyleSheet } from 'react-native';
import { Text } from '../../../common/Text';
import { colors } from '../../../shell/kit/look';
import { rentColors } from '../../core/theme';
import { RoleSwitch, useTagging } from '../../home/RoleHeader';

/** Names the side shown. Only who is both tenant and owner can change it. */
export function PropertySideSwitch({ isTenant }: { isTenant: boolean }) {
  if (useTagging() === 'LNT') return <RoleSwitch rented="Rented Properties" />;
  return (
    <Text accessibilityRole="header" style={styles.side}>
      {isTenant ? 'Rented Properties' : 'Owned Properties'}
    </Text>
  );
}

const styles = StyleSheet.create({
  side: {
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    overflow: 'hidden',
    borderRadius: 20,
    fontSize: 14,
    fontWeight: '700',
    color: colors.card,
    backgroundColor: rentColors.action,
  },
});
