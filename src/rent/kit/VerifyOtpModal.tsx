import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { TypedInput } from '../../common/TypedInput';
import { IconButton } from '../../shell/kit/Button';
import { rentSession } from '../core/session';
import { rentColors } from '../core/theme';
import { GradientButton } from './GradientButton';
import { OtpSheetBody } from './OtpSheetBody';

export interface OtpProps {
  /** Gets the one-time password as it was typed; the screen judges it. */
  onOtpEntered: (otp: string) => void;
  resendOtp?: () => void;
  close: () => void;
}

const resendAfter = 30;

/** Asks for the one-time password on the classic screens. */
export function VerifyOtpModal({ onOtpEntered, resendOtp, close }: OtpProps) {
  const [otp, setOtp] = useState('');
  const { secondsLeft, restart } = useHold(resendAfter);
  const isHeld = secondsLeft > 0;

  function resend() {
    if (isHeld) return;
    restart();
    resendOtp?.();
  }

  return (
    <OtpSheetBody
      title={
        <View style={styles.titleBar}>
          <Text accessibilityRole="header" style={styles.title}>
            Verify OTP
          </Text>
          <IconButton icon="close" name="Close" color="#f87000" onPress={close} />
        </View>
      }
      button={
        <GradientButton title="SUBMIT" style={styles.submit} onPress={() => onOtpEntered(otp)} />
      }
    >
      <View style={styles.content}>
        <Text style={styles.text}>Please enter the OTP sent to the</Text>
        <Text style={styles.text}>registered mobile number</Text>
        <Text style={styles.number}>{`xxxxxx${rentSession.user.mobileNo?.slice(-4) ?? ''}`}</Text>
        <TypedInput
          accessibilityLabel="One-time password"
          style={styles.input}
          value={otp}
          secureTextEntry
          keyboardType="number-pad"
          onChangeText={setOtp}
        />
        <Text style={styles.small}>If you do not receive your OTP within 30 seconds</Text>
        <View style={styles.again}>
          {isHeld ? <Text style={styles.countdown}>{secondsLeft}</Text> : null}
          {resendOtp ? (
            <Pressable
              accessibilityRole="button"
              accessibilityState={{ disabled: isHeld }}
              style={styles.link}
              onPress={resend}
            >
              <Text style={styles.small}>
                {'Click on '}
                <Text style={isHeld ? styles.held : styles.resend}>{' Resend OTP'}</Text>
              </Text>
            </Pressable>
          ) : null}
        </View>
      </View>
    </OtpSheetBody>
  );
}

/** Counts down from when it is first drawn, and again from each restart. */
function useHold(seconds: number) {
  const [start, setStart] = useState(Date.now);
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  useEffect(() => {
    const timer = setInterval(() => {
      const left = Math.max(seconds - Math.floor((Date.now() - start) / 1000), 0);
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [start, seconds]);

  function restart() {
    setSecondsLeft(seconds);
    setStart(Date.now());
  }

  return { secondsLeft, restart };
}

const styles = StyleSheet.create({
  titleBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 4,
    paddingLeft: 16,
    paddingRight: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: rentColors.line,
  },
  title: { fontSize: 17, fontWeight: '700', color: '#f87000' },
  content: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 8 },
  text: { fontSize: 15, lineHeight: 21, color: rentColors.ink },
  number: { marginTop: 4, fontSize: 16, fontWeight: '600', letterSpacing: 1, color: '#1f262d' },
  input: {
    width: 200,
    height: 48,
    marginBottom: 8,
    textAlign: 'center',
    fontSize: 26,
    letterSpacing: 8,
    borderBottomWidth: 2,
    borderBottomColor: rentColors.brand,
  },
  submit: { marginHorizontal: 16, marginBottom: 16 },
  small: { fontSize: 12, color: rentColors.ink },
  // Side by side, so that both stay in sight above the keyboard of a small phone.
  again: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  countdown: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#5a6570',
    borderRadius: 4,
    fontSize: 15,
    fontVariant: ['tabular-nums'],
  },
  link: { justifyContent: 'center', minHeight: 44 },
  held: { color: '#A9A9A9' },
  resend: { fontSize: 15, fontWeight: '700', color: rentColors.brand },
});
