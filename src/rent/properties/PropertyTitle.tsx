import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { IconButton } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';

/** The name of a property over its page, with the ways to change and to remove it. */
export function PropertyTitle({
  name,
  onEdit,
  onDelete,
}: {
  name: string;
  onEdit: () => void;
  onDelete: () => void;
}) {
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={[text.title, styles.name]}>
        {name}
      </Text>
      <IconButton icon="edit" name="Edit Property" onPress={onEdit} />
      <IconButton icon="delete" name="Delete Property" onPress={onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 4 },
  name: { flex: 1 },
});
