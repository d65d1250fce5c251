import { useState } from 'react';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { Sheet } from '../../shell/kit/Sheet';
import { Tick } from '../../shell/kit/Tick';
import type { KnownPassenger } from '../core/records';
import { describeAdult } from './party';
import { entryOf } from './travellerForm';

interface SavedListPanelProps {
  visible: boolean;
  savedPassengerList: KnownPassenger[];
  onPassengerSelect: (passenger: KnownPassenger) => void;
  onDone: () => void;
}

/** The travellers of former bookings. */
export function SavedListPanel(props: SavedListPanelProps) {
  const { visible, onDone } = props;
  return (
    <Sheet
      title="SAVED LIST"
      visible={visible}
      onClose={onDone}
      footer={<Button title="OK" onPress={onDone} />}
    >
      <SavedPassengers {...props} />
    </Sheet>
  );
}

/** A tick adds a traveller to the booking. Taking it away again leaves him there. */
function SavedPassengers({ savedPassengerList, onPassengerSelect }: SavedListPanelProps) {
  const [ticked, setTicked] = useState<string[]>([]);

  function toggle(name: string, known: KnownPassenger) {
    if (ticked.includes(name)) return setTicked(ticked.filter(one => one !== name));
    setTicked([...ticked, name]);
    onPassengerSelect(known);
  }

  if (savedPassengerList.length === 0) {
    return <Text style={text.strong}>No saved passengers found</Text>;
  }
  return savedPassengerList.map(known => {
    const name = describeAdult(entryOf(known));
    const isTicked = ticked.includes(name);
    return <Tick key={name} label={name} ticked={isTicked} onPress={() => toggle(name, known)} />;
  });
}
