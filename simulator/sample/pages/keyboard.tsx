/*
 * Compares two ways of keeping a form usable over the keyboard: PageFrame first, then a plain
 * KeyboardAvoidingView. Both show the same header, with the measured keyboard height, and the same
 * save button, whose counter proves that a press got through.
 */
import { useState } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
} from 'react-native';
import { PageFrame } from '../../../src/common/PageFrame';
import { useKeyboardHeight } from '../../../src/common/useKeyboardHeight';

const labels = ['Name', 'Mobile', 'Address', 'City', 'PAN', 'IFSC', 'Account', 'Branch', 'Remarks'];

/** A form higher than the room above the keyboard. Start it with `&keyboard=shown`. */
export default function KeyboardPage() {
  // Goes one way: the text in the frame sets it to false, and nothing here sets it back.
  const [isFramed, setFramed] = useState(true);
  const [saved, setSaved] = useState(0);
  const height = useKeyboardHeight();
  const fields = labels.map(label => (
    <TextInput key={label} aria-label={label} placeholder={label} style={styles.input} />
  ));
  const save = (
    <Pressable role="button" style={styles.button} onPress={() => setSaved(saved + 1)}>
      <Text>Save, now {saved}</Text>
    </Pressable>
  );
  // Pressing the header dismisses the keyboard, after which the height should be seen to change.
  const header = (
    <Text style={styles.header} onPress={Keyboard.dismiss}>
      The keyboard takes {height} points
    </Text>
  );

  if (isFramed) {
    return (
      <PageFrame header={header} footer={save} contentStyle={styles.fields}>
        <Text onPress={() => setFramed(false)}>Without the frame</Text>
        {fields}
      </PageFrame>
    );
  }
  // Takes three of the nine fields, as this layout doesn't scroll. The root component differs from
  // the framed one, so React mounts the inputs afresh and typed text is lost.
  return (
    <KeyboardAvoidingView behavior="height" style={styles.plain}>
      {header}
      {fields.slice(0, 3)}
      {save}
    </KeyboardAvoidingView>
  );
}

/**
 * In plain, space-between holds the header at the top and the button at the bottom, so the button
 * moves up as the view shrinks.
 */
const styles = StyleSheet.create({
  header: { marginTop: 48, padding: 16, backgroundColor: '#f1d9b8' },
  fields: { padding: 16, gap: 16 },
  plain: { flex: 1, justifyContent: 'space-between' },
  input: {
    height: 56,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 8,
  },
  button: { margin: 16, padding: 14, borderRadius: 10, backgroundColor: '#cfe0f5' },
});
