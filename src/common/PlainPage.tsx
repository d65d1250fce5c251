import { StyleSheet, Text, View } from 'react-native';

/** Stands where a screen is still to be built, and says which. */
export function PlainPage({ name }: { name: string }) {
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  name: { fontSize: 18, fontWeight: '600', color: '#292929' },
});
