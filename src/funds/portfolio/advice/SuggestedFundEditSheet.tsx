import { useEffect, useMemo, useState } from 'react';
import { instalmentChoices } from '../../buying/invest/investChoice';
import { isStartSip } from '../../core/adviceLines';
import { excessFault, formatAmount } from '../../core/amounts';
import { triggerAPIGTMEvent } from '../../core/analytics';
import { dividendChoices } from '../../core/dividends';
import { earliestStart, entriesOf, formatSipDates } from '../../core/orderDays';
import { useMfSelector } from '../../core/store/store';
import { AlertModal } from '../../kit/AlertModal';
import { Box } from '../../kit/base';
import { DateField } from '../../kit/DateField';
import { DropdownInput } from '../../kit/forms';
import { DividendChoice } from '../../ordering/DividendChoice';
import { AdviceAmount } from './AdviceAmount';
import {
  folioOf,
  leastAmountOf,
  type Suggestion,
  startOf,
  startText,
  USUAL_MONTHS,
} from './suggestions';

/** Changes how one of the suggested funds is bought. */
export function SuggestedFundEditSheet({
  isModalVisible,
  data,
  onCloseModal,
  onSave,
}: {
  isModalVisible: boolean;
  data: Suggestion;
  onCloseModal: () => void;
  onSave: (changed: Suggestion) => void;
}) {
  const client = useMfSelector(state => state.user.clientCode);
  const isSip = isStartSip(data);
  const least = leastAmountOf(data);
  const folios = foliosOf(data);
  const months = useMemo(() => instalmentChoices(Number(data.sip_mn_ins) || 1), [data.sip_mn_ins]);
  const [amount, setAmount] = useState(String(Number(data.txnamount) || ''));
  const [folio, setFolio] = useState(
    () => folios.find(({ value }) => value === folioOf(data)) ?? folios[0],
  );
  const [tenure, setTenure] = useState(
    () =>
      months.find(({ value }) => Number(value) === Number(data.sipmonths || USUAL_MONTHS)) ??
      // The fund asks for more payments than were suggested.
      months[1],
  );
  const [start, setStart] = useState(startOf(data));
  const [dividend, setDividend] = useState(() =>
    dividendChoices(data).find(({ value }) => value === data.selectedDividendOption),
  );
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const fault =
    Number(amount) < least || !Number(amount)
      ? `Min. Investment Amount should be ${formatAmount(least)}`
      : excessFault(amount);

  useEffect(() => {
    if (isSip) triggerAPIGTMEvent('advisory_investment', 'sip_new_folio_landing_page');
  }, [isSip]);

  const save = () =>
    onSave({
      ...data,
      txnamount: amount,
      folioid: folio?.value,
      selectedDividendOption: dividend?.value ?? data.selectedDividendOption,
      ...(isSip && { sipmonths: tenure?.value, sip_start_date: start && startText(start) }),
    });

  return (
    <AlertModal
      isModalVisible={isModalVisible}
      title={data.scheme_name}
      titleTextAlign="left"
      position="bottom"
      backButtonEnabled
      onCloseModal={onCloseModal}
      multipleBtns
      onLeftBtnPress={onCloseModal}
      btnLabel="Done"
      btnDisabled={Boolean(fault) || (isSip && !start)}
      onBtnPress={save}
      isCalendarVisible={isCalendarOpen}
      minDate={earliestStart(client)}
      selectedStartDate={start}
      enabledDates={formatSipDates(data.sipdates)}
      onDateSelect={setStart}
      onCalendarClose={() => setIsCalendarOpen(false)}
    >
      <Box gap="sm">
        <AdviceAmount
          topLabel="Invested Amount"
          bottomLabel={`Min. Investment- ${formatAmount(least)}`}
          alignment="flex-start"
          boxStyle={{ width: '100%' }}
          textInputStyle={{ textAlign: 'left' }}
          amount={amount}
          fault={fault}
          onType={setAmount}
          onPreset={setAmount}
        />
        <DropdownInput
          topLabel="Folio Number"
          items={folios}
          value={folio}
          onSelectItem={setFolio}
        />
        {isSip && (
          <>
            <DropdownInput
              topLabel="No. of Months"
              bottomLabel="*Perpetual: Tenure of SIP will be 999 Months"
              items={months}
              value={tenure}
              onSelectItem={setTenure}
            />
            <DateField
              topLabel="Start Date"
              date={start}
              openCalender={() => setIsCalendarOpen(true)}
            />
          </>
        )}
        <DividendChoice fund={data} chosen={dividend} onChoose={setDividend} />
      </Box>
    </AlertModal>
  );
}

/** A new folio, and those that the client has with the fund house. */
const foliosOf = ({ amcfolio }: Suggestion) => [
  { label: 'New Folio', value: '' },
  ...entriesOf(amcfolio)
    .filter(Boolean)
    .map(number => ({ label: number, value: number })),
];
