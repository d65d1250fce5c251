import { useState } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { Dialog } from '../../shell/kit/Sheet';
import { Tick } from '../../shell/kit/Tick';
import { rentEventNames } from '../../shell/rentAnalytics';
import { settings } from '../../shell/settings';
import { go, invalid } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { ownAccountOptions } from '../core/ownAccounts';
import { useChain } from '../core/useChain';
import { FormPage } from '../kit/FormPage';
import { RevampTextInput } from '../kit/fields';
import { RevampDropdown } from '../kit/RevampDropdown';
import { TermsTick } from '../kit/TermsTick';
import { usePassword } from '../kit/usePassword';

const aadhaarNumber = {
  label: 'Aadhaar Number',
  placeholder: '12 Digit Aadhar Number',
  regexp: /^\d{12}$/,
  isRequired: true,
  minLength: 11,
  maxLength: 12,
  keyBoardType: 'number-pad',
  errorMsgs: [
    'Aadhar number cannot be blank',
    'Please enter minimum 12 numbers',
    'Please enter valid Aadhar number',
  ],
} as const;

const passwordEvents = {
  sent: rentEventNames.SAVE_LANDLORD_OTP_GENERATION_SUCCESS,
  refused: rentEventNames.SAVE_LANDLORD_OTP_GENERATION_FAILURE,
};

/** Prepares the sign-up to the government's locker for documents, on whose site the customer goes on. */
export function DigitalLockerScreen() {
  const { open, back } = useRentNavigation();
  const chain = useChain();
  const password = usePassword(chain, { events: passwordEvents });
  const [accountNo, setAccountNo] = useState('');
  const [aadhaar, setAadhaar] = useState('');
  const [isShared, setShared] = useState(false);
  const [hasAccepted, setAccepted] = useState(false);
  const [isLeaving, setLeaving] = useState(false);
  useScreenView();
  useScreenBackKey(() => open('NewDashboard'));

  function fault() {
    if (!accountNo) return 'Please select account number';
    if (!aadhaarNumber.regexp.test(aadhaar)) return 'Please fill valid Aadhar number.';
    if (!isShared) {
      return 'Please accept to  share your Aadhaar Number with Ministry of Electronics & Information Technology';
    }
    return hasAccepted ? undefined : 'Please accept terms and conditions to proceed.';
  }

  function verify() {
    chain.start(invalid(fault()) ?? password.ask(() => go(() => setLeaving(true))));
  }

  const stay = () => setLeaving(false);
  return (
    <FormPage
      isTenant
      title="Locker"
      banner="locker"
      onBackPress={back}
      footer={<Button icon="chevronRight" title="Verify" onPress={verify} />}
    >
      <Card>
        <RevampDropdown
          label="Account Number"
          options={ownAccountOptions()}
          value={accountNo}
          config={{ placeholder: 'Please Select Account Number' }}
          onItemSelect={({ name }) => setAccountNo(name)}
        />
        <RevampTextInput config={aadhaarNumber} value={aadhaar} onChangeText={setAadhaar} />
        <Tick
          label="By clicking the proceed button, you agree to share your Aadhaar Number with Ministry of Electronics & Information Technology, Govt. of India for DigiLocker signing up."
          ticked={isShared}
          onPress={() => setShared(!isShared)}
        />
        <TermsTick hasAccepted={hasAccepted} onPress={() => setAccepted(!hasAccepted)} />
      </Card>
      {password.sheet}
      <Dialog
        title="Disclaimer"
        visible={isLeaving}
        onClose={stay}
        footer={<Button title="I Agree" onPress={stay} />}
      >
        {disclaimer.map(paragraph => (
          <Text key={paragraph} style={text.body}>
            {paragraph}
          </Text>
        ))}
      </Dialog>
    </FormPage>
  );
}

const disclaimer = [
  `By following this link you leave ${settings.bankSiteName} for a web site that is run by other parties.`,
  'Such links are given only for your convenience. The bank neither controls nor endorses those sites and is not responsible for their content.',
  'Their own terms of use and guidelines apply there, and prevail.',
  `Thank you for visiting ${settings.bankSiteName}.`,
];
