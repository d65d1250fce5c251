import { useState } from 'react';
import { useLock } from '../../common/useLock';
import { AlertBox, type Message } from '../../shell/kit/AlertBox';
import { Button } from '../../shell/kit/Button';
import { OptionList } from '../../shell/kit/OptionList';
import { Sheet, SheetBody } from '../../shell/kit/Sheet';
import { BusySign } from '../kit/BusySign';

interface CancelTripProps {
  /** Absent while the customer doesn't want to cancel. */
  reasons?: string[];
  /** Tells whether the bank has answered. */
  onCancelTrip: (reason: string) => Promise<boolean>;
  onCancelAction: () => void;
}

/** Asks why the customer cancels his ride. */
export function CancelTripView({ reasons, ...actions }: CancelTripProps) {
  return (
    <Sheet
      ownBody
      title="Cancel Ride"
      visible={reasons !== undefined}
      onClose={actions.onCancelAction}
      onBackdropPress={actions.onCancelAction}
    >
      {reasons && <Reasons reasons={reasons} {...actions} />}
    </Sheet>
  );
}

function Reasons({ reasons, onCancelTrip, onCancelAction }: Required<CancelTripProps>) {
  const [index, setIndex] = useState(-1);
  const [message, setMessage] = useState<Message>();
  const { isBusy, run } = useLock();
  const closeMessage = () => setMessage(undefined);

  async function cancel() {
    const value = reasons[index];
    if (value === undefined) {
      setMessage({ title: 'Reason Not Selected', text: 'Please select cancellation reason.' });
    } else if (!(await onCancelTrip(value))) {
      setMessage({ title: 'Failed', text: 'Please try again' });
    }
  }

  return (
    <SheetBody
      footer={
        <>
          <Button look="plain" title="DON'T CANCEL" onPress={onCancelAction} />
          <Button title="CANCEL RIDE" onPress={() => run(cancel)} />
        </>
      }
    >
      <OptionList
        options={reasons.map((name, place) => ({ code: String(place), name }))}
        selected={String(index)}
        onSelect={code => setIndex(Number(code))}
      />
      <BusySign visible={isBusy} />
      <AlertBox
        message={message}
        visible={message !== undefined}
        onClose={closeMessage}
        onBackdropPress={closeMessage}
      />
    </SheetBody>
  );
}
