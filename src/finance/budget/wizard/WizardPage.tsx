import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  BackPill,
  Button,
  palette,
  Screen,
  type ScrollGoal,
  sheetLook,
  Text,
  typography,
} from '../../kit';
import type { ButtonProps } from '../../kit/Button';

interface WizardPageProps {
  title?: string;
  texts: (string | undefined)[];
  /** Which of the three steps to a budget it is. */
  step?: 1 | 2 | 3;
  onBack?: () => void;
  scrollTo?: ScrollGoal;
  /** The buttons, which stay at the foot. */
  footer: ReactNode;
  children: ReactNode;
}

/** A page on the way to a monthly budget. */
export function WizardPage(props: WizardPageProps) {
  const { title, texts, step, onBack, scrollTo, footer, children } = props;
  const { height } = useWindowDimensions();
  return (
    <Screen
      preset="scroll"
      wallpaper="budget"
      backgroundColor={palette.offWhite}
      {...{ scrollTo, footer }}
    >
      <View style={styles.top}>
        {onBack ? <BackPill onPress={onBack} /> : <View />}
        {step && <Progress step={step} />}
      </View>
      <View style={styles.heading}>
        <Text accessibilityRole="header" text={title} style={styles.title} />
        {texts.map(text => text && <Text key={text} text={text} style={styles.text} />)}
      </View>
      {/* Also with nothing on it, it hides the end of the picture. */}
      <View style={[styles.sheet, { minHeight: height * 0.4 }]}>{children}</View>
    </Screen>
  );
}

interface WizardButtonProps extends ButtonProps {
  /** There is nothing to go on with yet: always so while the button is disabled. */
  isFaint?: boolean;
}

/** Leads on from the foot of a step. */
export function WizardButton({ isFaint, ...button }: WizardButtonProps) {
  return (
    <Button
      preset="accent"
      {...button}
      style={[styles.button, (isFaint || button.disabled) && styles.faint]}
      textStyle={styles.buttonText}
    />
  );
}

function Progress({ step }: { step: number }) {
  return (
    <View style={styles.progress}>
      <Text text={`Step ${step}/3`} style={styles.step} />
      <View style={styles.bars}>
        {[1, 2, 3].map(one => (
          <View key={one} style={[styles.bar, one > step && styles.ahead]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: 4,
    paddingRight: 20,
  },
  progress: { alignItems: 'flex-end', gap: 5 },
  step: {
    fontFamily: typography.MulishBold,
    fontSize: 13,
    lineHeight: 17,
    color: palette.white,
  },
  bars: { flexDirection: 'row', gap: 4 },
  bar: { width: 22, height: 4, borderRadius: 2, backgroundColor: palette.white },
  ahead: { opacity: 0.35 },
  heading: { gap: 4, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 },
  title: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 22,
    lineHeight: 29,
    color: palette.white,
  },
  text: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 14,
    lineHeight: 20,
    color: palette.white,
  },
  sheet: { ...sheetLook, gap: 16 },
  button: { flexGrow: 1, flexShrink: 1 },
  buttonText: { fontSize: 13 },
  faint: { opacity: 0.5 },
});
