import { StyleSheet } from 'react-native';
import { openRoute } from '../core/navigation/routes';
import { Button, Header, Icon, palette, Screen, spacing, Text } from '../kit';

/** The first page of a program that has none of its own yet; no route leads here. */
export function WelcomeScreen({ navigation }: { navigation: Parameters<typeof openRoute>[0] }) {
  return (
    <Screen preset="scroll" wallpaper="stretch" style={styles.content}>
      <Header headerTx="welcomeScreen.poweredBy" titleStyle={styles.text} />
      <Text style={styles.title}>
        <Text text="Your new app, " style={styles.title} />
        <Text text="almost" style={[styles.title, styles.almost]} />
        <Text text="!" style={styles.title} />
      </Text>
      <Text preset="header" tx="welcomeScreen.readyForLaunch" style={styles.text} />
      <Icon icon="celebration" style={styles.picture} />
      <Text style={styles.text}>This is where your first screen will stand.</Text>
      <Text style={styles.text}>Until then, see what the program already brings along.</Text>
      <Button tx="welcomeScreen.continue" onPress={() => openRoute(navigation, 'demo')} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing[4], gap: spacing[4] },
  text: { color: palette.white, textAlign: 'center' },
  title: { color: palette.white, textAlign: 'center', fontSize: 28, lineHeight: 38 },
  almost: { fontStyle: 'italic' },
  picture: { width: 120, height: 120, alignSelf: 'center', tintColor: palette.white },
});
