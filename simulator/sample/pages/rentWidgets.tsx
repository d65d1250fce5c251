import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../src/common/Icon';
import { Overlay } from '../../../src/common/Overlay';
import type { DropdownItem } from '../../../src/rent/core/dropdownItem';
import { rentSession } from '../../../src/rent/core/session';
import { ActionButton } from '../../../src/rent/kit/ActionButton';
import { CibilShowCase } from '../../../src/rent/kit/CibilShowCase';
import { EnrollCard } from '../../../src/rent/kit/EnrollCard';
import {
  type FieldHandle,
  IfscTextInput,
  RevampAmountInput,
  RevampPinInput,
  RevampTextInput,
  RevampUpperTextInput,
  UpperTextInput,
  ValidationTextInput,
} from '../../../src/rent/kit/fields';
import { GradientButton } from '../../../src/rent/kit/GradientButton';
import { GradientHeader, RevampHeader } from '../../../src/rent/kit/headers';
import { OverlayModal } from '../../../src/rent/kit/OverlayModal';
import { ClassicOtpSheet, OtpSheet } from '../../../src/rent/kit/otpSheets';
import { PickerDropdown } from '../../../src/rent/kit/PickerDropdown';
import { ClassicHeader } from '../../../src/rent/kit/pages';
import { RentTabView } from '../../../src/rent/kit/RentTabView';
import { RevampDropdown } from '../../../src/rent/kit/RevampDropdown';
import { ToggleSwitchField } from '../../../src/rent/kit/ToggleSwitchField';
import { ThreeBounceSpinner } from '../../../src/shell/kit/ThreeBounceSpinner';

const landlords: DropdownItem[] = [
  { id: '1', name: 'ravi@okpay', label: 'Ravi Kumar' },
  { id: '2', name: 'ravi.k@upi', label: 'Ravi Kumar' },
  { id: '3', name: 'sana@qorvi', label: 'Sana Rao' },
  { id: '4', name: 'joy@upi', label: 'Joy Das' },
];
const accounts = [
  { id: 0, name: '50100012345678', label: '50100012345678', accType: 'SBA' },
  { id: 1, name: '50200087654321', label: '50200087654321', accType: 'CCA' },
];
const errorMsgs = ['It cannot be blank', 'It is too short', 'Letters only, please'] as const;
const name = {
  regexp: /^[A-Za-z ]{3,12}$/,
  isRequired: true,
  minLength: 3,
  maxLength: 12,
  errorMsgs,
};

rentSession.user.mobileNo = '9820012345';

/** Every widget that the rent screens share. */
export default function RentWidgets() {
  const [open, setOpen] = useState<'otp' | 'classicOtp' | 'success' | 'question' | 'score'>();
  const [isOn, setOn] = useState(true);
  const [said, say] = useState('nothing yet');
  const field = useRef<FieldHandle>(null);
  const close = () => setOpen(undefined);
  const tell = (word: string) => () => say(word);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <RevampHeader title="Pay Rent" onBackPress={tell('back')} infoPress={tell('help')} />
      <RevampHeader title="Confirmation" headerType="withHome" goHome={tell('home')} />
      <GradientHeader title="Collect Rent" onBackPress={tell('back')} />
      <GradientHeader title="Result" headerType="right" infoPress={tell('help')} />
      <ClassicHeader title="Pay rent" onBackPress={tell('back')} />
      <EnrollCard
        header="COLLECT RENT"
        title="Cards"
        subHeading="and net banking"
        imageUrl={<Icon name="wallet" size={28} color="#20446C" />}
      />
      <Text role="status" style={styles.said}>{`Said: ${said}`}</Text>

      <Section title="Newer fields">
        <RevampTextInput
          ref={field}
          config={{ ...name, label: 'Landlord Name', placeholder: 'Enter name' }}
          onChangeText={say}
        />
        <RevampUpperTextInput
          config={{ ...name, label: 'PAN Number', placeholder: 'Enter PAN', isAlertEnabled: false }}
        />
        <IfscTextInput
          config={{
            label: 'IFSC Code',
            placeholder: 'Enter IFSC Code',
            regexp: /^[A-Z]{4}0[A-Z0-9]{6}$/,
            maxLength: 11,
          }}
          onEnteringIFSC={code => say(`IFSC ${code}`)}
        />
        <RevampPinInput
          config={{
            label: 'PIN Code',
            placeholder: 'Enter PIN',
            regexp: /^\d{6}$/,
            maxLength: 6,
            errorMsgs,
            keyBoardType: 'number-pad',
          }}
          onEnteringPin={code => say(`PIN ${code}`)}
        />
        <RevampAmountInput
          config={{
            label: 'Amount',
            regexp: /^[1-9]\d*$/,
            maxLength: 10,
            errorMsg: 'Not an amount',
          }}
          value="28500"
        />
        <RevampTextInput
          config={{ ...name, label: 'City', placeholder: 'From the PIN code' }}
          value="Pune"
        />
      </Section>

      <Section title="Classic fields">
        <ValidationTextInput
          config={{ ...name, label: 'Account Name', placeholder: 'Please enter account name' }}
        />
        <ValidationTextInput
          config={{ ...name, label: 'Account Number', regexp: /^\d+$/ }}
          value="309811227744"
        />
        <UpperTextInput config={{ ...name, label: 'Remarks', errorMsgs: undefined }} />
      </Section>

      <Section title="Pickers">
        <RevampDropdown
          options={landlords}
          config={{ placeholder: 'Please Select Your Landlord', isfullwidthAvailable: true }}
          onItemSelect={item => say(`landlord ${item.id}`)}
        />
        <RevampDropdown
          options={accounts}
          config={{
            placeholder: 'Please Select Account Number',
            screen: 'RentCollect',
            isfullwidthAvailable: true,
          }}
          onItemSelect={item => say(`account ${item.name}`)}
        />
        <PickerDropdown
          items={landlords}
          config={{ label: 'Pay To', placeholder: 'Please select pay to' }}
          onItemSelect={item => say(`landlord ${item.id}`)}
        />
        <PickerDropdown items={landlords.slice(0, 1)} config={{ label: 'Property' }} />
        <ToggleSwitchField isOnToggleSwitch={isOn} onToggle={setOn} label="Maintenance" />
      </Section>

      <Section title="Tabs, buttons, spinner">
        <View style={styles.tabs}>
          <RentTabView
            routes={[
              { key: 'last', title: 'Last 10' },
              { key: 'detailed', title: 'Detailed' },
              { key: 'scheduled', title: 'Scheduled', title1: 'Payments' },
            ]}
            scenes={{
              last: <Text style={styles.scene}>The last ten</Text>,
              detailed: <Text style={styles.scene}>By period</Text>,
              scheduled: <Text style={styles.scene}>Still to come</Text>,
            }}
          />
        </View>
        <ThreeBounceSpinner />
        <GradientButton title="PROCEED" onPress={tell('proceed')} />
        <ActionButton chevron title="Pay Rent" onPress={tell('pay')} />
      </Section>

      <Section title="Dialogs">
        <ActionButton title="One-time password" onPress={() => setOpen('otp')} />
        <ActionButton title="Classic one-time password" onPress={() => setOpen('classicOtp')} />
        <ActionButton title="Success" onPress={() => setOpen('success')} />
        <ActionButton title="Question" onPress={() => setOpen('question')} />
        <ActionButton title="Credit score" onPress={() => setOpen('score')} />
      </Section>

      <OtpSheet
        visible={open === 'otp'}
        onOtpEntered={otp => say(`OTP ${otp}`)}
        resendOtp={tell('resent')}
        close={close}
      />
      <ClassicOtpSheet
        visible={open === 'classicOtp'}
        onOtpEntered={otp => say(`OTP ${otp}`)}
        resendOtp={tell('resent')}
        close={close}
      />
      <OverlayModal
        showOverlay={open === 'success'}
        overlayConfig={{
          showImage: true,
          overlayHeader: 'Success!',
          overlayInfo: 'Your landlord changes have ',
          overlayInfoOne: 'been successfully saved.',
          overlayBtn: 'Okay',
        }}
        btnAction={close}
      />
      <OverlayModal
        showOverlay={open === 'question'}
        overlayConfig={{
          overlayHeader: 'Confirmation',
          overlayInfo: 'Are you sure want to remove this property ?',
          overlayBtn: 'Yes',
          overlayBtn1: 'No',
          iscloseAvailable: true,
        }}
        btnAction={say}
        close={close}
      />
      <Overlay
        visible={open === 'score'}
        name="Cibil Score"
        place="bottom"
        style={styles.clear}
        onBackPress={close}
      >
        <CibilShowCase cibilScore={812} tenantName="Neha Joshi" close={close} />
      </Overlay>
    </ScrollView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 40, backgroundColor: '#f6f6f6' },
  said: { paddingHorizontal: 20, color: '#6b6b6b' },
  section: { gap: 10, padding: 20, backgroundColor: '#fff' },
  heading: { fontSize: 17, fontWeight: '700', color: '#20446C' },
  tabs: { height: 140 },
  scene: { padding: 20, textAlign: 'center' },
  clear: { backgroundColor: 'transparent' },
});
