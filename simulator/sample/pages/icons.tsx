/*
 * Draws each name in iconNames as a picture with its name beneath, in a scrolling grid, so an icon
 * added to that list shows up here.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon, iconNames } from '../../../src/common/Icon';

export default function IconsPage() {
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {iconNames.map(name => (
        <View key={name} style={styles.icon}>
          <Icon name={name} size={40} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A width of 25% puts four icons in a row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  icon: { width: '25%', height: 88, alignItems: 'center', justifyContent: 'center', gap: 6 },
  name: { fontSize: 11 },
});
