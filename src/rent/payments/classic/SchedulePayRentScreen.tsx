import { useState } from 'react';
import { addDays, dayOf, formatDay } from '../../../common/kolkata';
import { Card } from '../../../shell/kit/Card';
import { RentApi } from '../../core/api';
import { type AnyRequest, next } from '../../core/chain';
import type { Doubt } from '../../core/doubts';
import { later, tell } from '../../core/endings';
import { amountRules } from '../../core/money';
import { goHome, useRentNavigation } from '../../core/navigation';
import { ownAccountOptions } from '../../core/ownAccounts';
import { namesOf } from '../../core/party';
import type { HarlunePayee } from '../../core/payee';
import { retailPayeeLookup } from '../../core/payeeLookup';
import { retailTransfer } from '../../core/transfers';
import { useChain } from '../../core/useChain';
import { firstChoice } from '../../kit/dropdownRules';
import { firstFault, type InputConfig, isValidText } from '../../kit/fields/inputConfig';
import { GradientButton } from '../../kit/GradientButton';
import { PickerDropdown } from '../../kit/PickerDropdown';
import { ClassicPage } from '../../kit/pages';
import { payRentForm, plannedPayment } from './payRentForm';
import { entryFaults, type WholeEntry } from './rentEntry';
import { PaymentDay, SeriesFields } from './SeriesFields';
import { frequencyItems, instalmentsField } from './series';
import { useRentEntry } from './useRentEntry';

const form = {
  ...payRentForm,
  propertyPicker: { label: 'Property Name', placeholder: 'Property Name' },
  amount: {
    ...amountRules,
    label: 'Amount',
    placeholder: 'Amount',
    errorMsg: 'Enter amount',
  } satisfies InputConfig,
  remarks: {
    label: 'Remarks',
    placeholder: 'Remarks',
    regexp: /^[a-zA-Z0-9\s]{5,20}$/,
    isRequired: true,
    minLength: 5,
    maxLength: 20,
    errorMsg: 'Enter remarks',
  } satisfies InputConfig,
};

const checks = [
  ['party', 'Please select landlord.'],
  ['from', 'Please selct Account Number.'],
  ['amount', 'Please Enter valid rent amount.'],
  ['remarks', 'Please Enter valid remark.'],
  ['instalments', 'Installments should be greater than one.'],
  ['frequency', 'Please Select Frequency.'],
] as const;

const frequencies = frequencyItems(['1', '5', '7', '6']);

/** A tenant has the bank pay the rent again and again, from a later day on. The retail host's NEFT does it. */
export function SchedulePayRentScreen() {
  const accounts = ownAccountOptions();
  const [from, setFrom] = useState(() => firstChoice(accounts)?.name ?? '');
  const [series, setSeries] = useState(() => ({
    day: addDays(dayOf(), 1),
    frequency: '',
    instalments: '',
  }));
  const chain = useChain();
  const { back } = useRentNavigation();
  const { entry, fields, page, start } = useRentEntry(chain, form, () =>
    tell('Info', 'No linked landLords to this property.'),
  );

  function schedulePayment() {
    const fault = firstFault(checks, {
      ...entryFaults(entry, form),
      party: !entry.party,
      from: !from,
      instalments:
        !isValidText(series.instalments, instalmentsField) || Number(series.instalments) < 2,
      frequency: !series.frequency,
    });
    start(fault, recording);
  }

  const failed = () => tell('Failure', later, back);

  function recording(whole: WholeEntry): AnyRequest {
    const plan = { ...series, whenToPay: 'L', paymentType: 'R' } as const;
    const { paymentMode, ...payment } = plannedPayment(whole, plan, '');
    const reaches = { deed: 'series', party: namesOf(whole.party), amount: whole.amount } as const;
    return next({
      reaches,
      send: () => RentApi.addPayment(payment),
      done: () =>
        retailPayeeLookup(whole.party.account, {
          found: ([payee]) => (payee ? scheduling(whole, payee, reaches) : failed()),
          missing: failed,
          none: failed,
          unanswered: failed,
        }),
      unanswered: failed,
    });
  }

  function scheduling({ party, amount, remarks }: WholeEntry, payee: HarlunePayee, reaches: Doubt) {
    const transfer = retailTransfer('neft', {
      ...{ amount, remarks, payee, landlord: party, fromAccount: from },
      scheduleDate: formatDay(series.day, 'YYYYMMDD'),
      paymentFrequency: series.frequency,
      totalNoOfPayments: series.instalments,
    });
    return next({
      send: () => RentApi.makeHarluneNeftTransfer(transfer),
      done: () => tell('Success', 'Transaction is scheduled successfully.', goHome),
      refused: ({ text }) => tell('Failure', text, goHome),
      reaches,
    });
  }

  return (
    <ClassicPage
      ref={page}
      title="Pay Rent"
      view={false}
      footer={<GradientButton title="Schedule Payment" onPress={schedulePayment} />}
    >
      <Card>
        <PickerDropdown
          items={accounts}
          value={from}
          config={{ label: 'From Account Number', placeholder: 'From Account Number' }}
          onItemSelect={({ name }) => setFrom(name)}
        />
        {fields.property}
        {fields.party}
      </Card>
      {entry.party && (
        <Card>
          {fields.amount}
          {fields.remarks}
          <PaymentDay
            day={series.day}
            daysAhead={1}
            onChange={day => setSeries({ ...series, day })}
          />
          <SeriesFields
            series={series}
            onChange={change => setSeries({ ...series, ...change })}
            frequencies={frequencies}
            placeholder="Payment Frequency"
            instalmentsField={instalmentsField}
          />
        </Card>
      )}
    </ClassicPage>
  );
}
