import { useRef, useState } from 'react';
import { Alert, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { restartSessionExpiry } from '../core/keeper';
import { rentSession } from '../core/session';
import { rentColors } from '../core/theme';
import { ActionButton } from './ActionButton';
import { IconButton } from './IconButton';
import type { OtpProps } from './VerifyOtpModal';

const places = [0, 1, 2, 3, 4, 5];
const empty = places.map(() => '');

/** Asks for the one-time password on the newer screens, in six boxes. */
export function OtpEntryModal({ onOtpEntered, resendOtp, close }: OtpProps) {
  const [digits, setDigits] = useState(empty);
  const [current, setCurrent] = useState(0);
  const boxes = useRef<(TextInput | null)[]>([]);

  function enter(place: number, digit: string) {
    setDigits(all => all.map((old, index) => (index === place ? digit : old)));
    boxes.current[digit ? place + 1 : place - 1]?.focus();
  }

  function resend() {
    setDigits(empty);
    boxes.current[0]?.focus();
    resendOtp?.();
  }

  function submit() {
    restartSessionExpiry();
    if (digits.includes('')) Alert.alert('Invalid Input', 'Please fill in all the fields');
    else onOtpEntered(digits.join(''));
  }

  return (
    <View style={styles.content}>
      <IconButton icon="close" name="Close" style={styles.close} onPress={close} />
      <Text accessibilityRole="header" style={styles.title}>
        Verification
      </Text>
      <Text style={styles.text}>Please enter the OTP sent to the registered</Text>
      <Text style={styles.text}>{` mobile number${maskedNumber(rentSession.user.mobileNo)}`}</Text>
      <View style={styles.boxes}>
        {places.map(place => (
          <TextInput
            key={place}
            ref={box => {
              boxes.current[place] = box;
            }}
            accessibilityLabel={`Digit ${place + 1}`}
            style={[styles.box, place === current && styles.current]}
            value={digits[place]}
            autoFocus={place === 0}
            keyboardType="number-pad"
            maxLength={1}
            onFocus={() => setCurrent(place)}
            onChangeText={digit => enter(place, digit)}
          />
        ))}
      </View>
      <Pressable accessibilityRole="button" style={styles.resend} onPress={resend}>
        <Text style={styles.resendText}>Resend OTP</Text>
      </Pressable>
      <ActionButton chevron title="Submit OTP" style={styles.submit} onPress={submit} />
    </View>
  );
}

function maskedNumber(mobileNo = ''): string {
  if (!mobileNo) return '******';
  return ` ${mobileNo.slice(0, 2)}******${mobileNo.slice(8, 10)}`;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 24, paddingTop: 20, paddingBottom: 24 },
  close: { alignSelf: 'flex-end' },
  title: {
    marginBottom: 12,
    textAlign: 'center',
    fontSize: 20,
    fontWeight: '700',
    color: rentColors.action,
  },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: rentColors.ink },
  boxes: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 22 },
  box: {
    width: 46,
    height: 52,
    padding: 0,
    textAlign: 'center',
    fontSize: 22,
    fontWeight: '600',
    color: rentColors.action,
    borderWidth: 1,
    borderColor: rentColors.line,
    borderRadius: 10,
    backgroundColor: '#F7F9FB',
  },
  current: { borderWidth: 2, borderColor: rentColors.action, backgroundColor: '#fff' },
  resend: { alignSelf: 'flex-end', paddingVertical: 14 },
  resendText: { fontSize: 14, fontWeight: '700', fontStyle: 'italic', color: rentColors.action },
  submit: { marginTop: 8 },
});
