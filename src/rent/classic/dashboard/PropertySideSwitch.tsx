import { StyleSheet, Text } from 'react-native';
import { colors } from '../../../shell/kit/look';
import { rentColors } from '../../core/theme';
import { useTagging } from '../../home/RoleHeader';
import { SideSwitch } from '../../kit/SideSwitch';

/** Names the side shown. Only who is both tenant and owner can change it. */
export function PropertySideSwitch({
  isTenant,
  onSelect,
}: {
  isTenant: boolean;
  onSelect: () => void;
}) {
  const [rented, owned] = ['Rented Properties', 'Owned Properties'];
  if (useTagging() !== 'LNT') {
    return (
      <Text accessibilityRole="header" style={styles.side}>
        {isTenant ? rented : owned}
      </Text>
    );
  }
  return <SideSwitch textOne={rented} textTwo={owned} isTenant={isTenant} onSelect={onSelect} />;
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
