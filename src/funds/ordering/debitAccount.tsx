import { useState } from 'react';
import { triggerScreenGTMEvent } from '../core/analytics';
import type { SaveOrderItem } from '../core/orderLines';
import type { DebitAccount } from '../core/records';
import { fetchBankBalance } from '../core/services/clients';
import { store } from '../core/store/store';
import type { useBank } from '../core/useBank';
import { AlertModal } from '../kit/AlertModal';
import { BankAccountRadioList } from '../kit/BankAccountRadioList';
import type { useQuestions } from '../kit/useQuestions';
import { balanceFault } from './balance';

const NO_ACCOUNT =
  'Unable to fetch your Account number, kindly Login again after some time. We regret the inconvenience caused. Please contact your Relationship Manager or visit your nearest Qorvi Bank branch. (#037)';

type Dialogs = Pick<ReturnType<typeof useBank>, 'ask'> &
  Pick<ReturnType<typeof useQuestions>, 'put' | 'tell'>;

/**
 * The number of the account that pays for an order and covers what is taken from it today. Without one the customer has
 * been told why, or has given up.
 */
export async function chooseDebitAccount(
  lines: SaveOrderItem[],
  { ask, put, tell }: Dialogs,
): Promise<string | undefined> {
  const { bankAccounts } = store.getState().user;
  const [only, ...others] = bankAccounts;
  if (!only) return void (await tell(NO_ACCOUNT));
  const account = others.length
    ? await put<DebitAccount | undefined>((answer, isOpen) => (
        <AccountDialog isVisible={isOpen} accounts={bankAccounts} onAnswer={answer} />
      ))
    : await ask(withBalance(only));
  if (!account) return undefined;
  triggerScreenGTMEvent('MF_Select_Account_No', {
    eventAction: 'select_account_number',
    eventLabel: 'Proceed',
  });
  const fault = balanceFault(lines, account.balance);
  if (fault) return void (await tell(fault));
  return account.acctNo;
}

async function withBalance({ acctNo }: DebitAccount): Promise<DebitAccount> {
  const answer = await fetchBankBalance(acctNo);
  return { acctNo, balance: answer.ended === 'done' ? answer.result : undefined };
}

function AccountDialog({
  isVisible,
  accounts,
  onAnswer,
}: {
  isVisible: boolean;
  accounts: DebitAccount[];
  onAnswer: (account: DebitAccount | undefined) => void;
}) {
  const [picked, setPicked] = useState<DebitAccount>();
  const close = () => onAnswer(undefined);
  return (
    <AlertModal
      isModalVisible={isVisible}
      title="Select Account Number"
      showCvlKycCancelIcon
      onPressCancel={close}
      backButtonEnabled
      onCloseModal={close}
      btnLabel="Proceed"
      btnDisabled={!picked}
      onBtnPress={() => onAnswer(picked)}
    >
      <BankAccountRadioList
        data={accounts}
        selectedRadioObj={picked}
        onSelectRadio={(_, account) => setPicked(account)}
        separator
      />
    </AlertModal>
  );
}
