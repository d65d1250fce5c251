import { type ReactNode, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FolioReply } from '../core/folios';
import { createOTP, otpRequest, verifyOTP } from '../core/services/otp';
import { Globals } from '../core/session';
import { settings } from '../core/settings';
import { useBank } from '../core/useBank';
import { AlertModal } from '../kit/AlertModal';
import { Box, Text } from '../kit/base';
import { LabelledTextInput } from '../kit/LabelledTextInput';
import { SheetHeader } from '../kit/SheetHeader';

interface TwoFactorModalProps {
  isModalVisible: boolean;
  onCloseModal: () => void;
  okLabel?: string;
  onOk: () => void;
  isOkDisabled?: boolean;
  isChecking?: boolean;
  /** There is nothing to agree to. */
  withoutCancel?: boolean;
  message: string;
  children: ReactNode;
}

/** The sheet of every step that confirms an order a second time. */
function TwoFactorModal(props: TwoFactorModalProps) {
  const { height } = useWindowDimensions();
  const title = '2-Factor Authentication';
  return (
    <AlertModal
      isModalVisible={props.isModalVisible}
      title={title}
      customHeader={<SheetHeader title={title} onPress={props.onCloseModal} />}
      position="bottom"
      maxHeight={height * 0.8}
      backButtonEnabled
      onCloseModal={props.onCloseModal}
      multipleBtns={!props.withoutCancel}
      onLeftBtnPress={props.onCloseModal}
      btnLabel={props.okLabel}
      onBtnPress={props.onOk}
      btnDisabled={props.isOkDisabled}
      btnLoading={props.isChecking}
    >
      <Text variant="cardHeaderLarge">{props.message}</Text>
      <Box borderBottomWidth={0.5} borderColor="border" marginVertical="sm" />
      {props.children}
    </AlertModal>
  );
}

const PASSWORD_LENGTH = 6;

/** Sends a one-time password when it opens, and is done when the customer has typed it. */
export function PasswordSheet({
  isVisible,
  isBuyType,
  isSellType,
  onVerified,
  onCancel,
}: {
  isVisible: boolean;
  isBuyType: boolean;
  /** Without purchases the password goes to the number that the folios have. */
  isSellType: boolean;
  onVerified: () => void;
  onCancel: () => void;
}) {
  const { ask, press, isBusy } = useBank();
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const isSaleOnly = isSellType && !isBuyType;
  const [mobile] = useState(isSaleOnly ? Globals.FolioMobileNo : Globals.MobileNumber);
  const [sent] = useState(() => otpRequest(mobile));
  /** The password may reach the customer though no answer came: it is checked all the same. */
  const [request, setRequest] = useState(sent);

  useEffect(() => {
    ask(createOTP(sent)).then(answer => {
      if (answer.ended === 'done') setRequest(answer.result);
      else setError(answer.text);
    });
  }, [ask, sent]);

  const submit = () =>
    press(async () => {
      // What is wrong once more is said once more.
      setError('');
      const answer = await ask(verifyOTP(request, password));
      if (answer.ended !== 'done') return setError(answer.text);
      onVerified();
    });

  return (
    <TwoFactorModal
      isModalVisible={isVisible}
      onCloseModal={onCancel}
      message={`Please input the OTP sent to your Mobile number- XXXXXX${mobile.slice(-4)} to complete the transaction.`}
      okLabel="Submit"
      onOk={submit}
      isOkDisabled={password.length !== PASSWORD_LENGTH}
      isChecking={isBusy && password.length === PASSWORD_LENGTH}
    >
      <LabelledTextInput
        aria-label="One-time password"
        placeholder="Enter 6 digit otp number"
        width={260}
        keyboardType="numeric"
        returnKeyType="done"
        value={password}
        onChangeText={setPassword}
        errorText={password.length > PASSWORD_LENGTH ? 'The OTP has 6 digits' : error}
      />
      {isSaleOnly && (
        <Box backgroundColor="grayBg" padding="s" marginTop="sm">
          <Text variant="cardHeader">{SALES_DISCLAIMER}</Text>
        </Box>
      )}
    </TwoFactorModal>
  );
}

const SALES_DISCLAIMER =
  'Disclaimer: With regards to the recent SEBI Circular on 2-Factor Authentication for all redemptions, switch outs, Systematic Transfer plan (STP) and Systematic withdrawal plan (SWP) requests an OTP will be sent on the mobile number registered in the folio.';

const folioMessages = {
  numbers:
    'Below are the mobile numbers updated in Bank records and in the folio. The OTP will be sent to the mobile number updated in the Folio. Do you wish to proceed?',
  invalid: `The mobile number updated in the folio is invalid, you can not proceed. You need to get the correct mobile number updated in the folio. Please contact your RM or visit nearest branch or contact our Customer Care on ${settings.customerCarePhone} for further information.`,
  mismatch:
    'There is a mobile number mis-match in the folios selected for the transaction, please remove the discrepant folio from the cart and then proceed. Please contact your RM to get the mobile number corrected with the Fund House',
};

const NO_NUMBER = 'mobile number is not updated in the folio.';

/** Shows the numbers that the folios have: to agree to them, or because none can get a password. */
export function FolioSheet({
  isVisible,
  about,
  reply,
  onOk,
  onCancel,
}: {
  isVisible: boolean;
  about: keyof typeof folioMessages;
  reply: FolioReply;
  onOk: () => void;
  onCancel: () => void;
}) {
  return (
    <TwoFactorModal
      isModalVisible={isVisible}
      onCloseModal={onCancel}
      message={folioMessages[about]}
      onOk={onOk}
      withoutCancel={about !== 'numbers'}
    >
      {about === 'numbers' ? <BothNumbers {...reply} /> : <FolioTable {...reply} />}
    </TwoFactorModal>
  );
}

const BothNumbers = ({ Data }: FolioReply) =>
  Data.map(({ FolioNumber, FolioMobileNo, DelvoraMobileNo }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a folio may come twice, and the list stays
    <Box key={`${FolioNumber} ${index}`} marginBottom="s">
      <Text variant="cardHeaderLarge">
        {`Mobile No as per Bank Records : ${hidden(DelvoraMobileNo)}`}
      </Text>
      <Text variant="cardHeaderLarge">
        {FolioMobileNo
          ? `Mobile No in Folio : ${hidden(FolioMobileNo)}`
          : `Mobile No in Folio: ${NO_NUMBER}`}
      </Text>
    </Box>
  ));

function FolioTable({ Data }: FolioReply) {
  const rows = Data.map(folio => [folio.FolioNumber, hidden(folio.FolioMobileNo) || NO_NUMBER]);
  return [['Folio No', 'Folio Mobile No.'], ...rows].map((cells, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a folio may come twice, and the list stays
    <Box key={`${cells[0]} ${index}`} flexDirection="row">
      {cells.map(cell => (
        <Box key={cell} flex={1} borderWidth={0.5} borderColor="border" padding="s">
          <Text variant={index === 0 ? 'text14Bold' : 'cardHeaderLarge'}>{cell}</Text>
        </Box>
      ))}
    </Box>
  ));
}

/** Only the last four digits are shown; nothing for no number. */
const hidden = (number: string) => (number ? `XXXXXX${number.slice(-4)}` : '');
