import { useState } from 'react';
import { triggerScreenGTMEvent } from '../core/analytics';
import type { SaveOrderItem } from '../core/orderLines';
import type { DebitAccount } from '../core/records';
import { debitAccounts, fetchBankBalance } from '../core/services/clients';
import type { useBank } from '../core/useBank';
import { AlertModal } from '../kit/AlertModal';
import { BankAccountRadioList } from '../kit/BankAccountRadioList';
import type { useQuestions } from '../kit/useQuestions';
import { balanceFault } from './balance';

const NO_ACCOUNT =
  'Unable to fetch your Account number, kindly Login again after some time. We regret the inconvenience caused. Please contact your Relationship Manager or visit your nearest Qorvi Bank branch. (#037)';

type Dialogs = Pick<ReturnType<typeof useBank>, 'ask'> &
  Pick<ReturnType<typeof useQuestions>, 'put' | 'tell'>;

/** For screens that choose an account again and again: the number of the one that was chosen last. */
interface LastChoice {
  current: string | undefined;
}

/**
 * The number of the account that pays for an order and covers what is taken from it today. Without one the customer has
 * been told why, or has given up. `tooLittle` is what they read when the balance isn't enough.
 */
export async function chooseDebitAccount(
  lines: SaveOrderItem[],
  { ask, put, tell }: Dialogs,
  last: LastChoice = { current: undefined },
  tooLittle?: string,
): Promise<string | undefined> {
  const accounts = (await ask(debitAccounts.need())) ?? [];
  const [only, ...others] = accounts;
  if (!only) return void (await tell(NO_ACCOUNT));
  const chosen = others.length
    ? await put<string | undefined>((answer, isOpen) => (
        <AccountDialog
          isVisible={isOpen}
          accounts={accounts}
          chosenBefore={last.current}
          onAnswer={answer}
        />
      ))
    : only.acctNo;
  last.current = chosen;
  if (!chosen) return undefined;
  triggerScreenGTMEvent('MF_Select_Account_No', {
    eventAction: 'select_account_number',
    eventLabel: 'Proceed',
  });
  const balance = await ask(fetchBankBalance(chosen));
  const fault = balanceFault(
    lines,
    balance.ended === 'done' ? balance.result : undefined,
    tooLittle,
  );
  if (fault) return void (await tell(fault));
  return chosen;
}

function AccountDialog({
  isVisible,
  accounts,
  chosenBefore,
  onAnswer,
}: {
  isVisible: boolean;
  accounts: DebitAccount[];
  chosenBefore?: string;
  onAnswer: (acctNo: string | undefined) => void;
}) {
  const [picked, setPicked] = useState(accounts.find(({ acctNo }) => acctNo === chosenBefore));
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
      onBtnPress={() => onAnswer(picked?.acctNo)}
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
