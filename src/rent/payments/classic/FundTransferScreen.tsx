import { useRef, useState } from 'react';
import { clockTime, dayOf, formatDay, timeOf } from '../../../common/kolkata';
import type { ScrollAreaHandle } from '../../../common/ScrollArea';
import { Card } from '../../../shell/kit/Card';
import { ChipField } from '../../../shell/kit/ChipField';
import { rentEventNames as events, rentScreenNames } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import type { AnyRequest } from '../../core/chain';
import { type Ending, go, later, tell } from '../../core/endings';
import { goHome, useRentNavigation } from '../../core/navigation';
import { ownAccountOptions } from '../../core/ownAccounts';
import { isOwnBank, namesOf } from '../../core/party';
import type { HarlunePayee, KalvoPayee } from '../../core/payee';
import type { RentScreenProps } from '../../core/routes';
import { rentSession } from '../../core/session';
import { businessKinds, transferKind } from '../../core/transfers';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { type InputConfig, ValidationTextInput } from '../../kit/fields';
import { firstFault, isValidText } from '../../kit/fields/inputConfig';
import { useFields } from '../../kit/fields/useFields';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { retailPayment } from '../accountTransfer';
import { classicEnds } from './classicEnds';
import { classicAmountField, classicRemarksField } from './rentEntry';

/** Here a hyphen is allowed too. */
const transferRemarks = {
  ...classicRemarksField,
  regexp: /^[a-zA-Z0-9-\s]{1,20}$/,
} satisfies InputConfig;

const modes = ['IMPS', 'NEFT', 'RTGS'].map(mode => ({ code: mode, name: mode }));

const checks = [
  ['from', 'Please select From Account.'],
  ['payee', 'Please selct payee.'],
  ['amount', 'Please Enter valid rent amount.'],
  ['remarks', 'Please Enter valid remark.'],
] as const;

/**
 * From which account a recorded payment goes to a landlord, and how. The retail host makes it here; on the
 * business host the next page asks for a password.
 */
export function FundTransferScreen({ route }: RentScreenProps<'FundTransferPage'>) {
  const { landLord: landlord, paymentId, payees, ...typed } = route.params.ftDataObj;
  const [payee] = payees;
  const accounts = ownAccountOptions();
  const { form, edit, field } = useFields(
    { amount: classicAmountField, remarks: transferRemarks },
    () => ({
      from: firstChoice(accounts)?.name ?? '',
      amount: typed.amount,
      remarks: typed.remarks,
    }),
  );
  const [mode, setMode] = useState('IMPS');
  const page = useRef<ScrollAreaHandle>(null);
  const chain = useChain();
  const { open } = useRentNavigation();
  const { from, amount, remarks } = form;

  function proceed() {
    const fault = firstFault(checks, {
      from: !from,
      payee: !payee,
      amount: !isValidText(amount, classicAmountField),
      remarks: !isValidText(remarks, transferRemarks),
    });
    const counts = chain.start(
      !fault && payee
        ? roadTo(payee)
        : tell('Invalid Input', fault ?? '', () => page.current?.showFirstFault()),
    );
    if (counts) gaRentTrackEvent(events.PAYRENT_PAY_WITH_ACC_PROCEED);
  }

  function roadTo(chosen: HarlunePayee | KalvoPayee): AnyRequest | Ending {
    if ('accNum' in chosen) return go(() => confirm(chosen));
    return retailPayment(
      {
        ...{ paymentId, landlord, amount, remarks },
        payee: chosen,
        paymentMode: mode,
        fromAccount: from,
        scheduleDate: formatDay(dayOf(), 'YYYYMMDD'),
      },
      {
        failure: () => tell('Failure', later, goHome),
        ends: classicEnds,
      },
    );
  }

  function confirm({ accNum, accName, payeeListId }: KalvoPayee) {
    const fromAcc = rentSession.userIntentData.accounts.find(({ accNo }) => accNo === from);
    if (!fromAcc) return;
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_ACC_PROCEED_PRECONFIRMATION);
    const now = timeOf();
    open('PreConfirm', {
      ...{ fromAcc, amount, remarks, paymentId, party: namesOf(landlord) },
      payee: { account: accNum, name: accName, payeeId: payeeListId },
      paymentMode: isOwnBank(landlord.account) ? 'Within QORVI' : mode,
      type: businessKinds[transferKind(landlord.account, mode)],
      date: formatDay(dayOf(), 'DD - MM - YYYY'),
      time: `${now.slice(0, 5)} ${clockTime(now).slice(-2)}`,
    });
  }

  return (
    <ClassicPage
      ref={page}
      title="Pay rent"
      view={rentScreenNames.PAYRENT_PAY_WITH_ACC_PAGE}
      footer={<GradientButton title="PROCEED" onPress={proceed} />}
    >
      <Card>
        <PickerDropdown
          items={accounts}
          value={from}
          config={{
            label: 'From Account Number',
            placeholder: 'Please select From Account Number',
          }}
          onItemSelect={({ name }) => edit('from')(name)}
        />
        {landlord.account.accBank === 'OTHERS' && (
          <ChipField label="payment Mode" options={modes} selected={mode} onSelect={setMode} />
        )}
        <PickerDropdown
          items={payee ? [payeeItem(payee)] : []}
          value={payee && payeeItem(payee).name}
          config={{ label: 'Select Payee', placeholder: 'Please Select Payee' }}
        />
      </Card>
      <Card>
        <ValidationTextInput {...field('amount')} />
        <ValidationTextInput {...field('remarks')} />
      </Card>
    </ClassicPage>
  );
}

function payeeItem(payee: HarlunePayee | KalvoPayee) {
  const [name, accountNo] =
    'accNum' in payee ? [payee.accName, payee.accNum] : [payee.payeeName, payee.accountNo];
  return { id: 0, name, label: `${name}-${accountNo}` };
}
