import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Header, palette, Screen, spacing, Text, Wallpaper } from '../../kit';
import type { PlentoraScreenProps } from '../navigation/routes';
import { useStores } from '../stores/StoreContext';

export const DemoListScreen = observer(function DemoListScreen({
  navigation,
}: PlentoraScreenProps<'demoList'>) {
  const { characterStore } = useStores();

  useEffect(() => {
    characterStore.getCharacters();
  }, [characterStore]);

  return (
    <View style={styles.whole}>
      <Wallpaper />
      <Screen preset="fixed" backgroundColor="transparent">
        <Header headerTx="demoListScreen.title" leftIcon="back" onLeftPress={navigation.goBack} />
        <FlatList
          data={[...characterStore.characters]}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { image, name, status } }) => (
            <View style={styles.row}>
              <Image source={{ uri: image }} style={styles.picture} />
              <Text text={`${name} (${status})`} style={styles.name} />
            </View>
          )}
        />
      </Screen>
    </View>
  );
});

const styles = StyleSheet.create({
  whole: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4], padding: spacing[3] },
  picture: { width: 65, height: 65, borderRadius: 35 },
  name: { color: palette.white },
});
