import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { phoneAlert } from '../../common/phoneAlert';
import { Text } from '../../common/Text';
import { TypedInput } from '../../common/TypedInput';
import { Button, IconButton } from '../../shell/kit/Button';
import { restartSessionExpiry } from '../core/keeper';
import { rentSession } from '../core/session';
import { rentColors } from '../core/theme';
import { OtpSheetBody } from './OtpSheetBody';
import { edited, emptyBoxes, type OtpBoxes } from './otpBoxes';
import type { OtpProps } from './VerifyOtpModal';

/** Asks for the one-time password on the newer screens, in six boxes. */
export function OtpEntryModal({ onOtpEntered, resendOtp, close }: OtpProps) {
  const [boxes, setBoxes] = useState(emptyBoxes);
  const [current, setCurrent] = useState(0);
  const inputs = useRef<(TextInput | null)[]>([]);
  const { digits } = boxes;
  const latest = useRef({ boxes, shownAt: 0 });

  function show(next: OtpBoxes) {
    latest.current = { boxes: next, shownAt: Date.now() };
    setBoxes(next);
    inputs.current[next.focus]?.focus();
  }

  /** A slow phone moves the focus later than a fast typist's next key comes, which belongs where the focus goes. */
  function type(box: number, text: string) {
    const { boxes: known, shownAt } = latest.current;
    const isAhead = text && box !== known.focus && Date.now() - shownAt < 500;
    show(isAhead ? edited(known, known.focus, text.slice(-1)) : edited(known, box, text));
  }

  /** In an empty box the key means the digit before it; of several in a row, the one where the focus goes. */
  function pressKey(box: number, key: string) {
    const { boxes: known, shownAt } = latest.current;
    const age = Date.now() - shownAt;
    // A phone may tell one press twice.
    if (key !== 'Backspace' || known.digits[box] || age < 30) return;
    const isAhead = box !== known.focus && age < 500;
    const place = isAhead ? known.focus : box - 1;
    if (place >= 0) show(edited(known, place, ''));
  }

  function resend() {
    show(emptyBoxes);
    resendOtp?.();
  }

  function submit() {
    restartSessionExpiry();
    if (digits.includes('')) phoneAlert('Invalid Input', 'Please fill in all the fields');
    else onOtpEntered(digits.join(''));
  }

  return (
    <OtpSheetBody
      title={
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            Verification
          </Text>
          <View style={styles.close}>
            <IconButton icon="close" name="Close" onPress={close} />
          </View>
        </View>
      }
      button={
        <View style={styles.button}>
          <Button icon="chevronRight" title="Submit OTP" onPress={submit} />
        </View>
      }
    >
      <View style={styles.content}>
        <Text style={styles.text}>Please enter the OTP sent to the registered</Text>
        <Text
          style={styles.text}
        >{` mobile number${maskedNumber(rentSession.user.mobileNo)}`}</Text>
        <View style={styles.boxes}>
          {digits.map((digit, box) => (
            <TypedInput
              // biome-ignore lint/suspicious/noArrayIndexKey: the boxes stay where they are
              key={box}
              ref={input => {
                inputs.current[box] = input;
              }}
              accessibilityLabel={`Digit ${box + 1}`}
              style={[styles.box, box === current && styles.current]}
              value={digit}
              autoFocus={box === 0}
              keyboardType="number-pad"
              onFocus={() => setCurrent(box)}
              onKeyPress={({ nativeEvent }) => pressKey(box, nativeEvent.key)}
              onChangeText={text => type(box, text)}
            />
          ))}
        </View>
        <Pressable accessibilityRole="button" style={styles.resend} onPress={resend}>
          <Text style={styles.resendText}>Resend OTP</Text>
        </Pressable>
      </View>
    </OtpSheetBody>
  );
}

function maskedNumber(mobileNo = ''): string {
  if (!mobileNo) return '******';
  return ` ${mobileNo.slice(0, 2)}******${mobileNo.slice(8, 10)}`;
}

const styles = StyleSheet.create({
  titleRow: { justifyContent: 'center', minHeight: 56 },
  close: { position: 'absolute', right: 8 },
  content: { paddingHorizontal: 16 },
  button: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  title: {
    textAlign: 'center',
    fontSize: 20,
    fontWeight: '700',
    color: rentColors.action,
  },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: rentColors.ink },
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 16 },
  box: {
    flex: 1,
    minWidth: 0,
    maxWidth: 50,
    height: 52,
    padding: 0,
    textAlign: 'center',
    fontSize: 22,
    fontWeight: '600',
    color: rentColors.action,
    borderWidth: 1,
    borderColor: rentColors.edge,
    borderRadius: 10,
    backgroundColor: '#F7F9FB',
  },
  current: { borderWidth: 2, borderColor: rentColors.action, backgroundColor: '#fff' },
  resend: { alignSelf: 'flex-end', paddingVertical: 14 },
  resendText: { fontSize: 14, fontWeight: '700', fontStyle: 'italic', color: rentColors.action },
});
