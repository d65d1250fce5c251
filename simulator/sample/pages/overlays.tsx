import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { Cover } from '../../../src/common/Cover';
import { MonthCalendar } from '../../../src/common/MonthCalendar';
import { Overlay } from '../../../src/common/Overlay';
import { useLock } from '../../../src/common/useLock';

const stations = Array.from({ length: 60 }, (_, index) => `Station ${index + 1}`);

/** Tries sheets, dialogs, the calendar and the lock of a press that saves. */
export default function OverlaysPage() {
  const [open, setOpen] = useState<'dialog' | 'sheet' | 'list' | 'calendar'>();
  const [noteOpen, setNoteOpen] = useState(false);
  const [citiesOpen, setCitiesOpen] = useState(false);
  const [savedShown, setSavedShown] = useState(false);
  const [day, setDay] = useState<string>();
  const [saved, setSaved] = useState(0);
  const { isBusy, run } = useLock();
  const close = () => setOpen(undefined);

  async function save() {
    await new Promise(resolve => setTimeout(resolve, 400));
    setSaved(count => count + 1);
    setSavedShown(true);
  }

  return (
    <View style={styles.page}>
      <Button name="Open the dialog" onPress={() => setOpen('dialog')} />
      <Button name="Open the sheet" onPress={() => setOpen('sheet')} />
      <Button name="Open the list" onPress={() => setOpen('list')} />
      <Button name="Choose a day" onPress={() => setOpen('calendar')} />
      <Button name="Save" onPress={() => run(save)} />
      <Text>saved {saved} times</Text>
      <Text>day: {day ?? 'none'}</Text>

      <Cover visible={isBusy}>
        <Text style={styles.loader}>Saving</Text>
      </Cover>
      <Overlay
        visible={savedShown}
        name="Saved"
        footer={<Button name="OK" onPress={() => setSavedShown(false)} />}
      />

      <Overlay
        visible={open === 'dialog'}
        name="Delete the schedule?"
        onBackPress={close}
        footer={<Button name="Then open the sheet" onPress={() => setOpen('sheet')} />}
      >
        <Text style={styles.text}>The landlord gets no more rent from it.</Text>
      </Overlay>

      <Overlay
        visible={open === 'sheet'}
        name="Landlord"
        place="bottom"
        onBackdropPress={close}
        onBackPress={close}
        header={<Text style={styles.title}>Landlord</Text>}
        footer={<Button name="Show a note" onPress={() => setNoteOpen(true)} />}
        above={
          <Overlay visible={noteOpen} name="Note" onBackPress={() => setNoteOpen(false)}>
            <Text style={styles.text}>The sheet stays below this note.</Text>
          </Overlay>
        }
      >
        {['Name', 'Mobile', 'Address', 'PAN', 'IFSC', 'Account'].map(label => (
          <TextInput key={label} placeholder={label} style={styles.input} />
        ))}
        <Button name="City" onPress={() => setCitiesOpen(true)} />
        <Overlay visible={citiesOpen} name="Select city" onBackPress={() => setCitiesOpen(false)}>
          <Text style={styles.text}>Pune</Text>
        </Overlay>
      </Overlay>

      {open === 'list' && (
        <Overlay
          visible
          name="Select station"
          ownScroll
          onBackPress={close}
          header={<Text style={styles.title}>Select station</Text>}
          footer={<Button name="Cancel" onPress={close} />}
        >
          <FlatList
            data={stations}
            renderItem={({ item }) => <Text style={styles.text}>{item}</Text>}
          />
        </Overlay>
      )}

      <Overlay
        visible={open === 'calendar'}
        name="Start date"
        place="bottom"
        onBackPress={close}
        footer={<Button name="OK" onPress={close} />}
      >
        <MonthCalendar
          selected={day}
          onSelect={setDay}
          opensOn="2026-01-20"
          earliest="2026-01-10"
          latest="2036-03-15"
          daysOfMonth={[5, 15, 31]}
          withNeighbours
          firstWeekday={1}
        />
      </Overlay>
    </View>
  );
}

function Button({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{name}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, gap: 12 },
  loader: { flex: 1, paddingTop: 400, textAlign: 'center', backgroundColor: '#0004' },
  title: { padding: 16, fontSize: 18, fontWeight: '600' },
  text: { padding: 16, fontSize: 15 },
  input: {
    margin: 16,
    marginTop: 0,
    padding: 14,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 8,
  },
  button: { margin: 8, padding: 14, borderRadius: 10, backgroundColor: '#1f4e8c' },
  buttonText: { color: '#fff', textAlign: 'center', fontWeight: '600' },
});
