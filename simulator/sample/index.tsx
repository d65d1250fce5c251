import { type ComponentType, useEffect, useState } from 'react';
import { AppRegistry, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const files = import.meta.glob<{ default: ComponentType }>('./pages/*.tsx');
const nameOf = (path: string) => path.replace(/^.*\/|\.tsx$/g, '');

/** Shows the phone itself and the widgets of the features, a page each, to look at and try. */
function Sample({ page }: { page: string }) {
  const [chosen, choose] = useState(page);
  const [Page, setPage] = useState<ComponentType>();

  useEffect(() => {
    const path = Object.keys(files).find(one => nameOf(one) === chosen);
    if (path) files[path]?.().then(file => setPage(() => file.default));
  }, [chosen]);

  if (Page) {
    return (
      <SafeAreaProvider>
        <Page />
      </SafeAreaProvider>
    );
  }
  if (chosen) return null;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(files).map(path => (
        <Pressable key={path} accessibilityRole="button" onPress={() => choose(nameOf(path))}>
          <Text style={styles.name}>{nameOf(path)}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 24, paddingTop: 60, gap: 20 },
  name: { fontSize: 17 },
});

AppRegistry.registerComponent('Sample', () => Sample);
