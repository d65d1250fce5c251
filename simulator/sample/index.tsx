import { type ComponentType, useState } from 'react';
import { AppRegistry, Pressable, ScrollView, StyleSheet, Text } from 'react-native';

const files = import.meta.glob<{ default: ComponentType }>('./pages/*.tsx', { eager: true });
const pages = Object.entries(files).map(([path, file]) => ({
  name: path.replace(/^.*\/|\.tsx$/g, ''),
  Page: file.default,
}));

/** Shows the phone itself and the widgets of the features, a page each, to look at and try. */
function Sample({ page }: { page: string }) {
  const [chosen, choose] = useState(page);
  const found = pages.find(({ name }) => name === chosen);
  if (found) return <found.Page />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {pages.map(({ name }) => (
        <Pressable key={name} accessibilityRole="button" onPress={() => choose(name)}>
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 24, gap: 20 },
  name: { fontSize: 17 },
});

AppRegistry.registerComponent('Sample', () => Sample);
