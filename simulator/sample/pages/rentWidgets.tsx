import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../../src/common/Icon';
import { Overlay } from '../../../src/common/Overlay';
import type { ScrollAreaHandle } from '../../../src/common/ScrollArea';
import type { DropdownItem } from '../../../src/rent/core/dropdownItem';
import { readProperty } from '../../../src/rent/core/property';
import { rentSession } from '../../../src/rent/core/session';
import { rentKitColors } from '../../../src/rent/core/theme';
import { AddFieldsDialog } from '../../../src/rent/kit/AddFieldsDialog';
import { BannerCarousel } from '../../../src/rent/kit/BannerCarousel';
import { CibilShowCase } from '../../../src/rent/kit/CibilShowCase';
import { DateMonthPickerTwoFld } from '../../../src/rent/kit/DateField';
import { labelAmong } from '../../../src/rent/kit/dropdownRules';
import { EnrollCard } from '../../../src/rent/kit/EnrollCard';
import {
  AdditionalChargesInput,
  IfscTextInput,
  type InputConfig,
  PinCodeInput,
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
import { ClassicHeader, RentPage } from '../../../src/rent/kit/pages';
import { RentedPropertyCard } from '../../../src/rent/kit/RentedPropertyCard';
import { RentTabView } from '../../../src/rent/kit/RentTabView';
import { RevampDropdown } from '../../../src/rent/kit/RevampDropdown';
import { SideSwitch } from '../../../src/rent/kit/SideSwitch';
import { ToggleSwitchField } from '../../../src/rent/kit/ToggleSwitchField';
import { Button } from '../../../src/shell/kit/Button';
import { Card } from '../../../src/shell/kit/Card';
import { Fact } from '../../../src/shell/kit/Fact';
import { TextField } from '../../../src/shell/kit/Field';
import { KitColorsContext, text } from '../../../src/shell/kit/look';
import { Sheet } from '../../../src/shell/kit/Sheet';
import { ThreeBounceSpinner } from '../../../src/shell/kit/ThreeBounceSpinner';
import { Tick } from '../../../src/shell/kit/Tick';

const styles = StyleSheet.create({
  banner: { padding: 48, textAlign: 'center', backgroundColor: '#F2C94C' },
  tabs: { height: 140 },
  scene: { padding: 20, textAlign: 'center' },
});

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

const flat = readProperty({
  name: 'Lakeview 4B',
  dueDt: '2027-02-05',
  rentAmount: 28500,
  propertyCharge: [{ amount: 1500.5 }],
});
const banners = ['Pay by UPI', 'Pay by account'].map((name, id) => ({
  id,
  name,
  picture: <Text style={styles.banner}>{name}</Text>,
}));

rentSession.user.mobileNo = '9820012345';

/** Every widget that the rent screens share, beside what they draw from the shared kit. */
export default function RentWidgets() {
  return (
    <KitColorsContext value={rentKitColors}>
      <Widgets />
    </KitColorsContext>
  );
}

function Widgets() {
  const [open, setOpen] = useState<
    'otp' | 'classicOtp' | 'charge' | 'success' | 'question' | 'score'
  >();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [isOn, setOn] = useState(true);
  const [said, say] = useState('nothing yet');
  const page = useRef<ScrollAreaHandle>(null);
  const close = () => setOpen(undefined);
  const tell = (word: string) => () => say(word);
  const [texts, setTexts] = useState<Record<string, string>>({ Amount: '28500', Parking: '500' });
  /** Keeps what a field or picker shows, as a form does. */
  const keep = (name: string, text: string) => setTexts(kept => ({ ...kept, [name]: text }));
  const field = (config: InputConfig & { label: string }) => ({
    config,
    value: texts[config.label],
    onChangeText: (text: string) => keep(config.label, text),
  });

  return (
    <RentPage
      ref={page}
      header={<RevampHeader title="Pay Rent" onBackPress={tell('back')} infoPress={tell('help')} />}
      footer={
        <>
          <Button look="plain" title="Clear" onPress={tell('clear')} />
          <Button
            icon="chevronRight"
            title="Pay Rent"
            onPress={() => page.current?.showFirstFault()}
          />
        </>
      }
    >
      <EnrollCard
        header="COLLECT RENT"
        title="Cards"
        subHeading="and net banking"
        imageUrl={<Icon name="wallet" size={28} color="#20446C" />}
      />
      <Text role="status" style={text.muted}>{`Said: ${said}`}</Text>

      <BannerCarousel images={banners} nextPress={id => say(`banner ${id}`)} />
      <SideSwitch
        textOne="Rented Properties"
        textTwo="Owned Properties"
        isTenant={isOn}
        onSelect={() => setOn(!isOn)}
      />
      <RentedPropertyCard
        property={flat}
        isPaid={isOn}
        action={isOn ? 'Set Reminder' : 'Pay Now'}
        onCardClicked={tell('property')}
        onButtonPressed={tell('next step')}
      />

      <Card title="Newer fields">
        <RevampTextInput
          config={{ ...name, label: 'Landlord Name', placeholder: 'Enter name' }}
          value={texts.name}
          onChangeText={text => {
            keep('name', text);
            say(text);
          }}
        />
        <RevampUpperTextInput
          {...field({
            ...name,
            label: 'PAN Number',
            placeholder: 'Enter PAN',
            isAlertEnabled: false,
          })}
        />
        <IfscTextInput
          {...field({
            label: 'IFSC Code',
            placeholder: 'Enter IFSC Code',
            regexp: /^[A-Z]{4}0[A-Z0-9]{6}$/,
            maxLength: 11,
          })}
          onEnteringIFSC={code => say(`IFSC ${code}`)}
        />
        <RevampPinInput
          {...field({
            label: 'PIN Code',
            placeholder: 'Enter PIN',
            regexp: /^\d{6}$/,
            maxLength: 6,
            errorMsgs,
            keyBoardType: 'number-pad',
          })}
          onEnteringPin={code => say(`PIN ${code}`)}
        />
        <RevampAmountInput
          {...field({
            label: 'Amount',
            regexp: /^[1-9]\d*$/,
            maxLength: 10,
            errorMsg: 'Not an amount',
          })}
        />
        <RevampTextInput config={{ ...name, label: 'City', disabled: true }} value="Pune" />
      </Card>

      <Card title="Pickers">
        <RevampDropdown
          options={landlords}
          value={texts.landlord}
          config={{ placeholder: 'Please Select Your Landlord' }}
          onItemSelect={item => {
            keep('landlord', labelAmong(item, landlords));
            say(`landlord ${item.id}`);
          }}
        />
        <RevampDropdown
          options={accounts}
          value={texts.account}
          config={{
            placeholder: 'Please Select Account Number',
            screen: 'RentCollect',
          }}
          onItemSelect={item => keep('account', item.name)}
        />
        <PickerDropdown
          items={landlords}
          value={texts.payTo}
          config={{ label: 'Pay To', placeholder: 'Please select pay to' }}
          onItemSelect={item => {
            keep('payTo', String(item.id));
            say(`landlord ${item.id}`);
          }}
        />
        <PickerDropdown
          items={landlords.slice(0, 1)}
          value={undefined}
          config={{ label: 'Property' }}
        />
        <ToggleSwitchField isOnToggleSwitch={isOn} onToggle={setOn} label="Maintenance" />
      </Card>

      <Card title="From the shared kit">
        <Fact name="Rent" value="₹28,500" />
        <Fact name="Maintenance" value="₹1,500.50" />
        <TextField label="Remarks" placeholder="For your statement" />
        <Tick ticked={isOn} label="I accept the terms" onPress={() => setOn(!isOn)} />
        <Button look="plain" title="Open a sheet" onPress={() => setSheetOpen(true)} />
      </Card>

      <Card title="Classic widgets">
        <ValidationTextInput
          {...field({ ...name, label: 'Account Name', placeholder: 'Please enter account name' })}
        />
        <ValidationTextInput
          {...field({ ...name, label: 'Account Number', regexp: /^\d+$/, isMasked: true })}
        />
        <DateMonthPickerTwoFld
          config={{ label: 'Agreement Start Date' }}
          value={texts.start}
          minDate="2027-01-13"
          onDateChange={day => keep('start', day)}
        />
        <UpperTextInput {...field({ ...name, label: 'Remarks', errorMsgs: undefined })} />
        <PinCodeInput
          {...field({
            label: 'Pincode',
            regexp: /^\d{6}$/,
            minLength: 6,
            maxLength: 6,
            errorMsgs,
          })}
          onEnteringPin={code => say(`Pincode ${code}`)}
        />
        <AdditionalChargesInput
          name="Parking"
          value={texts.Parking}
          onChangeText={text => keep('Parking', text)}
        />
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
      </Card>

      <Card title="Dialogs">
        <Button title="One-time password" onPress={() => setOpen('otp')} />
        <Button title="Classic one-time password" onPress={() => setOpen('classicOtp')} />
        <Button title="New charge" onPress={() => setOpen('charge')} />
        <Button title="Success" onPress={() => setOpen('success')} />
        <Button title="Question" onPress={() => setOpen('question')} />
        <Button title="Credit score" onPress={() => setOpen('score')} />
      </Card>

      <View>
        <RevampHeader title="Confirmation" headerType="withHome" goHome={tell('home')} />
        <GradientHeader title="Collect Rent" onBackPress={tell('back')} />
        <GradientHeader title="Result" headerType="right" infoPress={tell('help')} />
        <ClassicHeader title="Pay rent" onBackPress={tell('back')} />
      </View>

      <Sheet
        title="Rent details"
        visible={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        footer={<Button title="Done" onPress={() => setSheetOpen(false)} />}
      >
        <Fact name="Due" value="5 Feb 2027" />
      </Sheet>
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
      <AddFieldsDialog
        visible={open === 'charge'}
        fldName="Maintenance"
        onOKPress={charge => {
          say(`${charge.value} ${charge.isReqDueDate} ${charge.isReqFrq}`);
          close();
        }}
        closeModal={close}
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
      <Overlay visible={open === 'score'} name="Cibil Score" place="bottom" onBackPress={close}>
        <CibilShowCase cibilScore={812} tenantName="Neha Joshi" close={close} />
      </Overlay>
    </RentPage>
  );
}
