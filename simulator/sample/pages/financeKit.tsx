/*
 * Draws a gallery of the finance kit on one scrolling screen, with related widgets together in
 * titled cards and two accent buttons in the footer. Most of what it draws is fixed text without
 * handlers. The switches and checkboxes are the exception, since they share one piece of state and
 * so show that a press is reported and drawn again. The pictures come from the keys of the icon
 * table, so a new entry there appears here without a change to this page.
 */
import '../../host/fonts.css';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
} from '../../../src/finance/kit';
import { type IconName, icons } from '../../../src/finance/kit/icons';
import { FinanceCard, FinancePage } from '../financePage';

/** Every widget of the personal-finance program, and all its pictures. */
function Kit() {
  // One flag drives four controls: the first switch and checkbox show it, the second pair its
  // negation. With isOn true the opposite switch shows false; turning it on reports true,
  // turn(false) is called, and all four flip together.
  const [isOn, turn] = useState(true);
  // Both buttons get the same flex, so neither takes more room because its text is longer.
  const footer = (
    <>
      <Button preset="accent" text="Spend analysis" style={styles.half} />
      <Button preset="accent" text="Services" style={styles.half} />
    </>
  );
  // Object.keys returns plain strings, so the cast gives the picture names back the type that Icon
  // asks for. Names that start with 'tovrix' get an orange ground; for the others the condition
  // gives false, which React Native skips in a style array.
  return (
    <Screen
      preset="scroll"
      wallpaper="medium"
      backgroundColor={palette.offWhite}
      style={styles.page}
      footer={footer}
    >
      <Header headerText="Personal finance" rightIcon="faq" titleStyle={styles.light} />
      <BackNav url="Harlune" fromWhere="dashboard" style={styles.back} />
      <FinanceCard title="Texts of the kit">
        <Text text="An ordinary text, ₹ 12,34,567" />
        <Text preset="fieldLabel" text="A field label" />
        <Text preset="secondary" text="A secondary text" />
      </FinanceCard>
      <FinanceCard title="Buttons">
        <View style={styles.row}>
          <Button text="Primary" />
          <Button preset="secondary" text="Secondary" />
          <Button preset="accent" text="Accent">
            <Icon icon="rupee" style={styles.buttonIcon} />
          </Button>
          <Button preset="link" text="Link" />
        </View>
      </FinanceCard>
      <FinanceCard title="Choices and fields">
        <View style={styles.row}>
          <Switch accessibilityLabel="A switch" value={isOn} onToggle={turn} />
          <Switch accessibilityLabel="Its opposite" value={!isOn} onToggle={on => turn(!on)} />
          <Checkbox isChecked={isOn} />
          <Checkbox isChecked={!isOn} />
        </View>
        <TextField label="Monthly budget" placeholder="24,000" keyboardType="number-pad" />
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
      </FinanceCard>
      <FinanceCard title="Pictures">
        <View style={styles.row}>
          {(Object.keys(icons) as IconName[]).map(name => (
            <View key={name} style={[styles.icon, name.startsWith('tovrix') && styles.dark]}>
              <Icon icon={name} style={styles.picture} />
              <Text preset="secondary" text={name} numberOfLines={1} />
            </View>
          ))}
        </View>
      </FinanceCard>
      <FinanceCard title="Loader">
        <Loader />
      </FinanceCard>
    </Screen>
  );
}

/**
 * The component itself is handed over, not an element, so FinancePage does the rendering.
 */
export default function FinanceKitPage() {
  return <FinancePage Page={Kit} />;
}

/**
 * The absolute position of back takes the link out of the column, so it adds no row or gap between
 * the header and the first card.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  light: { color: palette.white },
  back: { position: 'absolute', top: 14, left: 0 },
  half: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  buttonIcon: { width: 16, height: 16, tintColor: palette.white },
  icon: { width: 56, alignItems: 'center', gap: 4 },
  dark: { backgroundColor: palette.orange },
  picture: { width: 34, height: 34 },
});
