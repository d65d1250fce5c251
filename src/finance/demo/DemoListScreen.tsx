import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { PlentoraScreenProps } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { Header, palette, RemotePicture, Screen, spacing, Text } from '../kit';

export const DemoListScreen = observer(function DemoListScreen({
  navigation,
}: PlentoraScreenProps<'demoList'>) {
  const { characterStore } = useStores();

  useEffect(() => {
    characterStore.getCharacters();
  }, [characterStore]);

  return (
    <Screen preset="fixed" wallpaper="stretch">
      <Header
        headerTx="demoListScreen.title"
        leftIcon="back"
        onLeftPress={navigation.goBack}
        titleStyle={styles.light}
      />
      <FlatList
        data={[...characterStore.characters]}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { image, name, status } }) => (
          <View style={styles.row}>
            <View style={styles.frame}>
              <RemotePicture url={image} style={styles.picture} />
            </View>
            <Text text={`${name} (${status})`} style={styles.light} />
          </View>
        )}
      />
    </Screen>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4], padding: spacing[3] },
  frame: { borderRadius: 35, overflow: 'hidden' },
  picture: { width: 65, height: 65 },
  light: { color: palette.white },
});
