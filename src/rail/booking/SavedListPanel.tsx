import { Text } from 'react-native';
import type { KnownPassenger } from '../core/records';
import { Button } from '../kit/Button';
import { text } from '../kit/look';
import { Sheet } from '../kit/Sheet';
import { Tick } from '../kit/Tick';
import { describeAdult } from './party';
import { entryOf } from './travellerForm';

interface SavedListPanelProps {
  visible: boolean;
  savedPassengerList: KnownPassenger[];
  onPassengerSelect: (passenger: KnownPassenger) => void;
  onDone: () => void;
}

/** The travellers of former bookings; a tap adds one to this booking. */
export function SavedListPanel(props: SavedListPanelProps) {
  const { savedPassengerList, onPassengerSelect, onDone } = props;
  return (
    <Sheet
      title="SAVED LIST"
      visible={props.visible}
      onClose={onDone}
      footer={<Button title="OK" onPress={onDone} />}
    >
      {savedPassengerList.length === 0 && (
        <Text style={text.strong}>No saved passengers found</Text>
      )}
      {savedPassengerList.map(known => {
        const name = describeAdult(entryOf(known));
        return (
          <Tick key={name} label={name} ticked={false} onPress={() => onPassengerSelect(known)} />
        );
      })}
    </Sheet>
  );
}
