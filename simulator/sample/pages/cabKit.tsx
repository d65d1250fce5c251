import { StyleSheet, Text, View } from 'react-native';
import { CategoryPicture } from '../../../src/cab/kit/CategoryPicture';
import { text } from '../../../src/shell/kit/look';

const categories = ['mini', 'prime', 'suv', 'auto', 'bike'];

/** What the cab screens share. */
export default function CabKitPage() {
  return (
    <View style={styles.page}>
      {categories.map(category => (
        <View key={category} style={styles.row}>
          <CategoryPicture category={category} />
          <CategoryPicture selected category={category} />
          <Text style={text.body}>{category}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 24, paddingTop: 60, backgroundColor: '#fff' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
});
