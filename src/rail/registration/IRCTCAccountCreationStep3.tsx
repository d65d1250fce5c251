import { useEffect, useState } from 'react';
import { leaveFrom } from '../../common/navigation';
import { type JsonRecord, textOf } from '../../common/reading';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { ChipField } from '../../shell/kit/ChipField';
import { Dialog } from '../../shell/kit/Sheet';
import { gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { useCheckedForm } from '../kit/useCheckedForm';
import { useRailDialogs } from '../kit/useRailDialogs';
import { AddressBlock } from './AddressBlock';
import { type AddressPart, homeRules, officeRules } from './address';
import { CaptchaField } from './CaptchaField';
import { RegistrationDonePanel } from './RegistrationDonePanel';
import { RegistrationPage } from './RegistrationPage';
import { register, registrationOf, registrationRules } from './registration';
import { useAddress } from './useAddress';

const answers = [
  { code: 'Y', name: 'Yes' },
  { code: 'N', name: 'No' },
];

const captchaRules = [
  {
    field: 'typed' as const,
    accepts: /^[A-Z\d]{4}$/i,
    fault: 'Enter Captcha',
    note: 'Enter captcha',
  },
];

/** Where the new customer of the rail operator lives and works. Then he is registered. */
export function IRCTCAccountCreationStep3({
  navigation,
  route,
}: RailScreenProps<'IRCTCAccountCreationStep3'>) {
  const { regForm } = route.params;
  const dialogs = useRailDialogs();
  const home = useAddress(homeRules);
  const office = useAddress(officeRules);
  const captcha = useCheckedForm({ typed: '' }, captchaRules);
  const [copyAddressResToOff, setCopyAddress] = useState('Y');
  const hasOffice = copyAddressResToOff === 'N';
  const [picture, setPicture] = useState<JsonRecord>({});
  const [respMessage, setRespMessage] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    getCaptcha();
    gaTrackView('REGISTRATION_ADDRESS');
  }, []);

  /** The former picture stays when no other comes. */
  async function getCaptcha() {
    const reply = await RailApi.getCaptcha();
    if (reply?.catpcha) setPicture(reply);
  }

  function checkPassed(reached?: AddressPart) {
    home.checkAbove(reached);
    if (hasOffice) office.checkAbove();
  }

  async function submit() {
    // Registered already: the way on is opening.
    if (respMessage !== undefined) return undefined;
    const faults = [home.check(), hasOffice ? office.check() : undefined, captcha.check()];
    const fault = faults.find(Boolean);
    if (fault) return fault;
    const registration = registrationOf(
      regForm,
      home.values,
      hasOffice ? office.values : undefined,
      { ...picture, catpcha: captcha.values.typed },
    );
    setRespMessage(await dialogs.submit(() => register(registration), registrationRules));
  }

  /** The new login is the one with which the customer books. */
  function leave(key = '') {
    RailData.userDtl.irctcUserId = regForm.userName;
    leaveFrom(navigation, key);
  }

  const continueBooking = () => leave(RailData.PassengerDetailsMKey);
  const goToNewBooking = () => leave(RailData.IrctcMKey);

  return (
    <RegistrationPage step={2} onBack={navigation.goBack} button="Submit" onPress={submit}>
      <AddressBlock form={home} onReach={checkPassed} />
      <Card>
        <ChipField
          label="Copy of Residence to Office Address"
          options={answers}
          selected={copyAddressResToOff}
          onSelect={setCopyAddress}
        />
      </Card>
      {hasOffice && <AddressBlock isOffice form={office} onReach={checkPassed} />}
      <Card>
        <CaptchaField
          uri={textOf(picture.catpcha)}
          {...captcha.input('typed')}
          onFocus={() => checkPassed()}
          onRefresh={getCaptcha}
        />
      </Card>
      <Dialog
        title="Registration"
        visible={respMessage !== undefined}
        onClose={continueBooking}
        footer={
          <>
            <Button title="Continue Booking" onPress={continueBooking} />
            <Button look="primary" title="New Booking" onPress={goToNewBooking} />
          </>
        }
      >
        <RegistrationDonePanel respMessage={respMessage ?? ''} />
      </Dialog>
    </RegistrationPage>
  );
}
