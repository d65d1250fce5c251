import { Platform, StyleSheet, View } from 'react-native';
import { openRoute, type PlentoraScreenProps } from '../core/navigation/routes';
import { BulletItem, Button, Header, Icon, palette, Screen, spacing, Text } from '../kit';

const tools = [
  'Typed stores that save themselves after every change, and screens that follow them.',
  'One stack of screens, with a table of their routes and parameters.',
  'Shake the phone to open the developer menu; in a simulator press Cmd+D or Ctrl+M.',
];

export function DemoScreen({ navigation }: PlentoraScreenProps<'demo'>) {
  const hint = Platform.OS === 'ios' ? 'ios' : 'android';
  return (
    <Screen preset="scroll" wallpaper="stretch" style={styles.content}>
      <Header
        headerTx="demoScreen.howTo"
        leftIcon="back"
        onLeftPress={navigation.goBack}
        titleStyle={styles.light}
      />
      <Text preset="header" tx="demoScreen.title" style={styles.light} />
      <Text tx="demoScreen.tagLine" style={styles.light} />
      <View style={styles.tools}>
        {tools.map(tool => (
          <BulletItem key={tool} text={tool} />
        ))}
      </View>
      <Button preset="secondary" tx="demoScreen.debugging" style={styles.button} />
      <Text preset="secondary" tx={`demoScreen.debuggingHint.${hint}`} style={styles.light} />
      <Button
        tx="demoScreen.demoList"
        style={styles.button}
        onPress={() => openRoute(navigation, 'demoList')}
      />
      <View style={styles.credit}>
        <Icon icon="qorvi" style={styles.logo} />
        <Text text="Made with ♥ by the Plentora team" style={styles.light} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing[4], paddingBottom: spacing[6] },
  light: { color: palette.white },
  tools: {
    marginTop: spacing[4],
    paddingHorizontal: spacing[4],
    borderRadius: 12,
    backgroundColor: '#241a33',
  },
  button: { marginTop: spacing[5], marginBottom: spacing[2] },
  credit: { flexDirection: 'row', alignItems: 'center', gap: spacing[2], marginTop: spacing[5] },
  logo: { width: 40, height: 40 },
});
