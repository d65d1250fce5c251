import { useRef } from 'react';
import { useScreenBackKey } from '../../common/navigation';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { go, invalid, later } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { onlyAccountNo, ownAccountOptions } from '../core/ownAccounts';
import { recording } from '../core/paid';
import { newPayment, rentRemarks } from '../core/payment';
import { rentSession } from '../core/session';
import { useChain } from '../core/useChain';
import { FormPage } from '../kit/FormPage';
import { RevampAmountInput, RevampTextInput } from '../kit/fields';
import { useFields } from '../kit/fields/useFields';
import { amountField } from '../kit/paymentFields';
import { RevampDropdown } from '../kit/RevampDropdown';
import { BankChoice, banks, PayeeFields } from '../properties/PayeeFields';
import { type NewAccount, noAccount } from '../properties/partyRules';
import {
  accountRemarksField,
  type QuickAccountForm,
  quickAccountFault,
  quickTransferOf,
} from './quickAccount';

const bankEvents = {
  OWN: rentEventNames.PAY_WITH_LANDLORD_DETAILS_QORVI_BANK,
  OTHERS: rentEventNames.PAY_WITH_LANDLORD_DETAILS_OTHER_BANK,
};

/** Rent without a property, from a business account to one that the customer types in. */
export function QuickAccountScreen() {
  const { form, setForm, edit, field } = useFields(
    { amount: amountField, remarks: accountRemarksField },
    (): QuickAccountForm => ({
      fromAccNo: onlyAccountNo(),
      account: noAccount,
      amount: '',
      remarks: rentRemarks(),
    }),
  );
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open, back } = useRentNavigation();
  useScreenView(rentScreenNames.PAY_WITH_LANDLORD_DETAILS);
  useScreenBackKey(() => open('WelcomeScreen'));

  const editAccount = (account: NewAccount) => setForm(entered => ({ ...entered, account }));

  function chooseBank(accBank: NewAccount['accBank']) {
    gaRentTrackEvent(bankEvents[accBank]);
    const { ifscCode } = accBank === 'OWN' ? noAccount : form.account;
    editAccount({ ...form.account, accBank, ifscCode });
  }

  function pay() {
    const transfer = quickTransferOf(form);
    const { bankType, ...facts } = transfer;
    const payment = newPayment({ ...facts, payerName: rentSession.user.fullName ?? '' });
    const failure = (text: string) => go(() => open('Error', { text }));
    chain.start(
      recording(payment, [transfer.toAccNo], {
        check: () => invalid(quickAccountFault(form), page),
        recorded: paymentId =>
          go(() => open('PayWithCollectPreConfirm', { ftDataObj: { ...transfer, paymentId } })),
        refused: () => failure('Pay with account failed.'),
        unanswered: () => failure(later),
      }),
    );
  }

  const isElsewhere = form.account.accBank === 'OTHERS';
  return (
    <FormPage
      ref={page}
      isTenant
      title="Pay with Landlord Details"
      onBackPress={back}
      footer={<Button icon="chevronRight" title="Pay Rent" onPress={pay} />}
    >
      <Card title="Payee Type">
        <BankChoice names={banks} chosen={form.account.accBank} onPress={chooseBank} />
        {isElsewhere && (
          <Text style={text.muted}>
            Note: Transaction will be processed via IMPS mode and charges will apply
          </Text>
        )}
      </Card>
      <Card>
        <RevampDropdown
          label="From Account Number"
          options={ownAccountOptions()}
          value={form.fromAccNo}
          config={{ placeholder: 'Please Select Account Number' }}
          onItemSelect={({ name }) => edit('fromAccNo')(name)}
        />
      </Card>
      <Card>
        <PayeeFields account={form.account} onChange={editAccount} chain={chain} screen="AddAcc" />
      </Card>
      <Card>
        <RevampAmountInput {...field('amount')} />
        <RevampTextInput {...field('remarks')} />
      </Card>
    </FormPage>
  );
}
