import { useState } from 'react';
import { formatDay } from '../../../common/kolkata';
import { Button } from '../../../shell/kit/Button';
import { Sheet } from '../../../shell/kit/Sheet';
import { Tick } from '../../../shell/kit/Tick';
import { rentEventNames as events } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { RentApi } from '../../core/api';
import { next } from '../../core/chain';
import { dayIn } from '../../core/dates';
import { downloadRentPdf } from '../../core/downloads';
import { type Ending, go, invalid } from '../../core/endings';
import type { Chain } from '../../core/useChain';
import { PickedDateField } from '../../kit/DateField';
import { DoneSheet } from '../../kit/DoneSheet';
import { FieldRow } from '../../kit/FieldRow';
import {
  type Days,
  daysOf,
  downloadFault,
  periods,
  type StatementChoices,
  withPeriod,
} from './choices';
import { type ChoicesProps, SharedChoices } from './SharedChoices';

interface DownloadProps extends ChoicesProps {
  visible: boolean;
  onClose: () => void;
  chain: Chain;
  failures: Record<'refused' | 'unanswered', () => Ending>;
}

/** Asks which payments a statement is to list, and saves it on the phone. */
export function DownloadSheet({ visible, onClose, chain, failures, ...shared }: DownloadProps) {
  const [isSaved, setSaved] = useState(false);
  const { choices, onChange } = shared;

  function download() {
    gaRentTrackEvent(events.DOWNLOAD_PDF);
    const fault = invalid(downloadFault(choices));
    if (chain.start(fault ?? saving()) && !fault) onClose();
  }

  function saving() {
    return next({
      send: () => downloadStatement(choices),
      done() {
        gaRentTrackEvent(events.STATEMENTS_DOWNLOAD_PDF_SUCCESS);
        return go(() => setSaved(true));
      },
      refused() {
        gaRentTrackEvent(events.STATEMENTS_DOWNLOAD_PDF_FAILURE);
        return failures.refused();
      },
      unanswered: failures.unanswered,
    });
  }

  function dayField(end: keyof Days, label: string) {
    const { downloadDays } = choices;
    return (
      <PickedDateField
        label={label}
        placeholder={`Select ${label}`}
        value={downloadDays[end]}
        buttons={['Apply']}
        onChange={date =>
          onChange({ ...choices, downloadDays: { ...downloadDays, [end]: dayIn(date) } })
        }
      />
    );
  }

  return (
    <>
      <Sheet
        title="Download Statement"
        visible={visible}
        onClose={onClose}
        footer={<Button icon="download" title="Download Now" onPress={download} />}
      >
        {periods.map(period => (
          <Tick
            key={period}
            label={period}
            ticked={choices.period === period}
            onPress={() => onChange(withPeriod(choices, period))}
          />
        ))}
        {choices.period === 'Custom Range' && (
          <FieldRow>
            {dayField('from', 'Start Date')}
            {dayField('to', 'End Date')}
          </FieldRow>
        )}
        <SharedChoices {...shared} />
      </Sheet>
      <DoneSheet
        visible={isSaved}
        title="Successful!"
        text="Statement Downloaded"
        onOkay={() => setSaved(false)}
      />
    </>
  );
}

function downloadStatement(choices: StatementChoices) {
  const { period, downloadDays, transactionType = 'All', property } = choices;
  const { from = '', to = '' } = daysOf(period, downloadDays);
  const [start, end] = [from, to].map(day => formatDay(day, 'DD-MM-YYYY'));
  const path = ['downloadPaymentPdf', from, to, transactionType, property?.name ?? 'All'];
  const headers = { Accept: 'application/json', ...RentApi.getStatementHeaders() };
  return downloadRentPdf(path, `Rent_Payments_${start}_to_${end}.pdf`, headers);
}
