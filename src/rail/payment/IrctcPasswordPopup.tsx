import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { Button } from '../../shell/kit/Button';
import { DialogHost, useDialogs } from '../../shell/kit/dialogs';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { SheetHeader } from '../../shell/kit/SheetHeader';
import { Tick } from '../../shell/kit/Tick';
import { gaTrackView } from '../core/analytics';
import { RailData } from '../core/session';

interface IrctcPasswordPopupProps {
  visible: boolean;
  /** The customer knows the password: the money can be taken. */
  goToIRCTCLogin: () => void;
  askMobileNumber: (mobileNumber: string) => void;
  onClose: () => void;
}

/** Without his password at the operator the customer would pay for a booking that he can't finish. */
export function IrctcPasswordPopup(props: IrctcPasswordPopupProps) {
  const title = 'IRCTC Password Details';
  return (
    <Overlay
      name={title}
      visible={props.visible}
      onBackPress={props.onClose}
      header={<SheetHeader title={title} onClose={props.onClose} />}
    >
      <DialogHost>
        <PasswordQuestion {...props} />
      </DialogHost>
    </Overlay>
  );
}

function PasswordQuestion({ goToIRCTCLogin, askMobileNumber }: IrctcPasswordPopupProps) {
  const dialogs = useDialogs();
  const [remembers, setRemembers] = useState(true);
  const [mNumber, setMNumber] = useState('');

  useEffect(() => gaTrackView('IRCTC_USERID_PASSWORD'), []);

  function onClickOfForgetPass() {
    if (mNumber.length < 10) return dialogs.showError('Please enter valid mobile number.');
    askMobileNumber(mNumber);
  }

  return (
    <View style={styles.question}>
      <Text style={text.body}>
        Enter IRCTC password for IRCTC User ID "
        <Text style={text.strong}>{RailData.userDtl.irctcUserId}</Text>" to Complete Booking
      </Text>
      <Tick
        oneOf
        label="I Remember my IRCTC password"
        ticked={remembers}
        onPress={() => setRemembers(true)}
      />
      <Tick
        oneOf
        label="I do not Remember my IRCTC password"
        ticked={!remembers}
        onPress={() => setRemembers(false)}
      />
      {remembers ? (
        <Button title="Continue Booking" onPress={goToIRCTCLogin} />
      ) : (
        <>
          <TextField
            label="Please enter IRCTC Registered Mobile Number"
            inputMode="numeric"
            maxLength={10}
            value={mNumber}
            onChangeText={setMNumber}
          />
          <Button title="Continue" onPress={onClickOfForgetPass} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: 14, padding: 20 } });
