import '../../host/fonts.css';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { startSession } from '../../../src/finance/core/session';
import { createEnvironment } from '../../../src/finance/core/stores/environment';
import { RootStoreModel } from '../../../src/finance/core/stores/RootStore';
import { RootStoreProvider } from '../../../src/finance/core/stores/StoreContext';
import {
  BackNav,
  Button,
  Checkbox,
  FormRow,
  Header,
  Icon,
  Loader,
  palette,
  Screen,
  Switch,
  Text,
  TextField,
  Wallpaper,
} from '../../../src/finance/kit';
import { type IconName, icons } from '../../../src/finance/kit/icons';

/** Every widget of the personal-finance program, and all its pictures. */
function Kit() {
  const [isOn, turn] = useState(true);
  return (
    <Screen preset="scroll" style={styles.page}>
      <Wallpaper preset="small" />
      <Header headerText="Personal finance" leftIcon="back" rightIcon="close" />
      <BackNav url="Harlune" fromWhere="dashboard" style={styles.back} />
      <Text preset="header" text="a header of the kit" />
      <Text text="An ordinary text, ₹ 12,34,567" />
      <Text preset="fieldLabel" text="A field label" />
      <Text preset="secondary" text="A secondary text" />
      <View style={styles.row}>
        <Button text="Primary" />
        <Button preset="secondary" text="Secondary" />
        <Button preset="accent" text="Accent" />
        <Button preset="link" text="Link" />
      </View>
      <View style={styles.row}>
        <Switch accessibilityLabel="A switch" value={isOn} onToggle={turn} />
        <Checkbox isChecked={isOn} />
        <Checkbox isChecked={!isOn} />
      </View>
      <View>
        <FormRow preset="top">
          <Text text="Top row" />
        </FormRow>
        <FormRow preset="middle">
          <Text text="Middle row" />
        </FormRow>
        <FormRow preset="bottom">
          <Text text="Bottom row" />
        </FormRow>
      </View>
      <TextField label="Monthly budget" placeholder="24,000" />
      <View style={styles.row}>
        {(Object.keys(icons) as IconName[]).map(name => (
          <View key={name} style={[styles.icon, name.startsWith('tovrix') && styles.dark]}>
            <Icon icon={name} style={styles.picture} />
            <Text preset="secondary" text={name} numberOfLines={1} />
          </View>
        ))}
      </View>
      <Loader />
    </Screen>
  );
}

const Stack = createStackNavigator();
const store = RootStoreModel.create({}, createEnvironment(startSession({})));

export default function FinanceKitPage() {
  return (
    <RootStoreProvider value={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="kit" component={Kit} />
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: -16 },
  page: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  icon: { width: 64, alignItems: 'center', gap: 4 },
  dark: { backgroundColor: palette.orange },
  picture: { width: 34, height: 34 },
});
