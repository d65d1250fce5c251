import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { phoneAlert } from '../../common/phoneAlert';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { ChoiceField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { Tick } from '../../shell/kit/Tick';
import { settings } from '../../shell/settings';
import type { AccountEntry } from '../../shell/startRecord';
import { cleverTapTrackEvent, gaTrackEvent, gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { getBookingHistory } from '../core/pastBookings';
import type { ReplyRules } from '../core/replies';
import type { RailScreenProps } from '../core/routes';
import { type Debit, RailData } from '../core/session';
import { useRailDialogs } from '../kit/useRailDialogs';
import { AccountSelection } from './AccountSelection';
import { BookedTrain } from './BookedTrain';
import { DeadlineBanner } from './DeadlineBanner';
import { closeListed, debitOf, debitRules, debitState, makePayment, mayHavePaid } from './debits';
import { IrctcPasswordPopup } from './IrctcPasswordPopup';
import { accountLabel, allowedAccountsTypes, offeredTypes, paymentFault } from './payingAccounts';
import { WithoutTicket } from './WithoutTicket';

const passwordRules: ReplyRules<true> = {
  texts: { '204': 'Something went wrong while proceessing, please try again' },
  refusals: { 'WronguserLoginIdormobile.': 'Wrong userLoginId or mobile number' },
  read: data => (data ? true : undefined),
};

/** Pays the booking from one of the customer's accounts, once. */
export function ItenaryPayment({ navigation }: RailScreenProps<'ItenaryPayment'>) {
  const { accounts = [], avlFeeDayList, userDtl } = RailData;
  const dialogs = useRailDialogs();
  const [selectedAccType, setSelectedAccType] = useState<string | undefined>(
    offeredTypes(accounts)[0]?.type,
  );
  const [account, setAccount] = useState<AccountEntry>();
  const [openDialog, setOpenDialog] = useState<'account' | 'password'>();
  const closeDialog = () => setOpenDialog(undefined);
  const page = useRef<ScrollAreaHandle>(null);
  /** What may have been paid for this booking: it comes first on the page. */
  const [debit, setDebit] = useState<Debit>();
  const showDebit = useCallback(() => setDebit(debitOf(RailData.clientTransactionId)), []);

  // Who closes the operator's page comes back here. It may have made his ticket and never said so.
  useFocusEffect(
    useCallback(() => {
      showDebit();
      if (!debitState()) return;
      dialogs.whileLoading(getBookingHistory).then(reply => {
        if (!reply || !dialogs.isHere()) return;
        closeListed(reply);
        if (!debitState()) navigation.reset({ index: 0, routes: [{ name: 'Home' }] });
      });
    }, [dialogs, navigation, showDebit]),
  );
  useEffect(() => {
    if (debit) page.current?.scrollTo(0);
  }, [debit]);
  useEffect(() => gaTrackView('PAYMENT'), []);

  function onAccountTypeSelect(type: string) {
    if (type === selectedAccType) return;
    setSelectedAccType(type);
    setAccount(undefined);
  }

  function submit() {
    gaTrackEvent('PAYREVIEW_SUBMIT_BUTTON');
    cleverTapTrackEvent('Payment Option Submit');
    const type = allowedAccountsTypes.find(one => one.type === account?.accType);
    if (type) gaTrackEvent(type.event);

    if (debitState() === 'paid') return signIn();
    const fault = paymentFault(account, settings.railPaymentCode);
    if (fault) return dialogs.showError(fault);
    if (debitState() !== 'unknown') return setOpenDialog('password');
    phoneAlert('Your last payment', mayHavePaid, [
      { text: 'Cancel' },
      { text: 'Pay again', onPress: () => setOpenDialog('password') },
      { text: 'Sign in', onPress: signIn },
    ]);
  }

  async function pay() {
    closeDialog();
    // The dialog can still be pressed while it leaves.
    if (!account || debitState() === 'paid') return;
    const answer = await dialogs.submit(() => makePayment(account), debitRules);
    if (!answer) return showDebit();
    if (!answer.paid) {
      const reason = answer.message && `, reason is '${answer.message}'`;
      return dialogs.showError(`Your payment has been failed${reason}`);
    }
    gaTrackEvent('PASSWORD_POPUP_PROCEED_BUTTON');
    cleverTapTrackEvent('IRCTC Password Submit');
    signIn();
  }

  /** At the operator, where the paid booking becomes a ticket. */
  function signIn() {
    navigation.navigate('WaitPage', { transactionId: RailData.clientTransactionId ?? '' });
  }

  async function askMobileNumber(mobileNo: string) {
    closeDialog();
    const request = { userLoginId: userDtl.irctcUserId, mobileNo, otpType: 'M' };
    // His phone tells him, too: he needn't wait here while his time to pay runs out.
    const sent = await dialogs.ask(() => RailApi.forgotPassword(request), passwordRules);
    if (!sent) return;
    dialogs.showInfo(`Your new password sent to registered mobile no.: ${mobileNo}`, 'Success');
  }

  return (
    <Page
      ref={page}
      title="Payment"
      onBack={navigation.goBack}
      banner={<DeadlineBanner />}
      footer={<Button title="Submit" onPress={submit} />}
    >
      {debit && <WithoutTicket debit={debit} signIn={signIn} />}
      <BookedTrain />
      <Card>
        <View style={styles.total}>
          <Text style={text.heading}>Total Bill Amount</Text>
          <Text style={text.title}>₹ {avlFeeDayList?.totalAmount}</Text>
        </View>
      </Card>
      <Card title="Pay Using">
        <View style={styles.types}>
          {offeredTypes(accounts).map(({ type, label }) => (
            <View key={type} style={styles.type}>
              <Tick
                oneOf
                label={label}
                ticked={type === selectedAccType}
                onPress={() => onAccountTypeSelect(type)}
              />
            </View>
          ))}
        </View>
        <ChoiceField
          label="From which account do you want to pay ?"
          placeholder="--  Select Account  --"
          value={account && accountLabel(account)}
          onPress={() => setOpenDialog('account')}
        />
      </Card>
      <AccountSelection
        visible={openDialog === 'account'}
        accounts={accounts.filter(one => one.accType === selectedAccType)}
        onSelect={setAccount}
        onClose={closeDialog}
      />
      <IrctcPasswordPopup
        visible={openDialog === 'password'}
        goToIRCTCLogin={pay}
        askMobileNumber={askMobileNumber}
        onClose={closeDialog}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 12,
  },
  types: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  type: { width: '50%' },
});
