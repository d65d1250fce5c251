import { useEffect, useState } from 'react';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { DialogHost, useDialogs } from '../../shell/kit/dialogs';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { OptionList } from '../../shell/kit/OptionList';
import { Dialog, SheetBody } from '../../shell/kit/Sheet';
import { gaTrackView } from '../core/analytics';
import { RailData } from '../core/session';

interface IrctcPasswordPopupProps {
  visible: boolean;
  /** The customer knows the password: the money can be taken. */
  goToIRCTCLogin: () => void;
  askMobileNumber: (mobileNumber: string) => void;
  onClose: () => void;
}

const answers = [
  { code: 'yes', name: 'I Remember my IRCTC password' },
  { code: 'no', name: 'I do not Remember my IRCTC password' },
];

/** Without his password at the operator the customer would pay for a booking that he can't finish. */
export function IrctcPasswordPopup(props: IrctcPasswordPopupProps) {
  return (
    <Dialog ownBody title="IRCTC Password Details" visible={props.visible} onClose={props.onClose}>
      <DialogHost>
        <PasswordQuestion {...props} />
      </DialogHost>
    </Dialog>
  );
}

function PasswordQuestion({ goToIRCTCLogin, askMobileNumber }: IrctcPasswordPopupProps) {
  const dialogs = useDialogs();
  const [remembers, setRemembers] = useState(true);
  const [mNumber, setMNumber] = useState('');

  useEffect(() => gaTrackView('IRCTC_USERID_PASSWORD'), []);

  function onClickOfForgetPass() {
    if (!/^\d{10}$/.test(mNumber)) return dialogs.showError('Please enter valid mobile number.');
    askMobileNumber(mNumber);
  }

  return (
    <SheetBody
      footer={
        remembers ? (
          <Button title="Continue Booking" onPress={goToIRCTCLogin} />
        ) : (
          <Button title="Continue" onPress={onClickOfForgetPass} />
        )
      }
    >
      <Text style={text.body}>
        Enter IRCTC password for IRCTC User ID "
        <Text style={text.strong}>{RailData.userDtl.irctcUserId}</Text>" to Complete Booking
      </Text>
      <OptionList
        options={answers}
        selected={remembers ? 'yes' : 'no'}
        onSelect={answer => setRemembers(answer === 'yes')}
      />
      {!remembers && (
        <TextField
          label="Please enter IRCTC Registered Mobile Number"
          inputMode="tel"
          value={mNumber}
          onChangeText={setMNumber}
        />
      )}
    </SheetBody>
  );
}
