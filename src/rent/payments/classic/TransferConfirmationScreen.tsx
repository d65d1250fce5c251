import { StyleSheet } from 'react-native';
import { Text } from '../../../common/Text';
import { text } from '../../../shell/kit/look';
import { rentEventNames, rentScreenNames } from '../../../shell/rentAnalytics';
import type { RentScreenProps } from '../../core/routes';
import { kalvoTransfer } from '../../core/transfers';
import { useChain } from '../../core/useChain';
import { FactsCard } from '../../kit/FactsCard';
import { GradientButton } from '../../kit/GradientButton';
import { ClassicOtpSheet } from '../../kit/otpSheets';
import { ClassicPage } from '../../kit/pages';
import { usePassword } from '../../kit/usePassword';
import { businessTransfer, passwordEvents, recorded } from '../accountTransfer';
import { classicEnds } from './classicEnds';

/** The last look at a transfer on the business host, which a password confirms. */
export function TransferConfirmationScreen({ route }: RentScreenProps<'PreConfirm'>) {
  const { fromAcc, payee, paymentMode, type, amount, remarks, date, time } = route.params;
  const { party, paymentId } = route.params;
  const fromAccNo = fromAcc.accNo;
  const chain = useChain();
  const password = usePassword(chain, { events: passwordEvents, Sheet: ClassicOtpSheet });

  function proceed() {
    const { PAYRENT_PAY_WITH_ACC_PAYMENT_SUCCESS } = rentEventNames;
    const ends = { ...classicEnds, recorded: PAYRENT_PAY_WITH_ACC_PAYMENT_SUCCESS };
    const transfer = {
      ...{ paymentId, amount, remarks, note: remarks, fromAccount: fromAccNo },
      payee: { accNum: payee.account, accName: payee.name, payeeListId: payee.payeeId },
    };
    chain.start(
      businessTransfer(
        { party, amount, paymentId },
        otp => kalvoTransfer(type, transfer, otp),
        // What the bank has moved counts, not what was typed.
        ({ refID = '', txnAmount }) =>
          recorded({ ...transfer, amount: txnAmount || amount }, refID, paymentMode, { ends }),
        password.ask,
      ),
    );
  }

  return (
    <ClassicPage
      title="Pre Confirmation"
      view={rentScreenNames.PAY_WITH_ACC_PRE_CONFIRMATION_PAGE}
      footer={<GradientButton title="PROCEED" onPress={proceed} />}
    >
      <Text style={[text.body, styles.line]}>
        {'You have chosen to make the following fund transfer.\nPlease confirm to proceed'}
      </Text>
      <FactsCard
        facts={[
          ['From', fromAccNo],
          ['Mode of Payment', `FT(Fund Transfer), ${paymentMode}`],
          ['To Account', payee.account],
          ['Amount', `INR ${amount}`],
          ['Transaction Date', date],
          ['Transaction Time', time],
          ['Remarks', remarks],
        ]}
      />
      {password.sheet}
    </ClassicPage>
  );
}

const styles = StyleSheet.create({ line: { textAlign: 'center' } });
