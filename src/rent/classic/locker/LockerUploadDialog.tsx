import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { type PickedDocument, pickDocument } from '../../../common/documentPicker';
import { Icon } from '../../../common/Icon';
import { OpenedView } from '../../../common/ScrollArea';
import { sayAloud } from '../../../common/sayAloud';
import { Text } from '../../../common/Text';
import { TextField } from '../../../shell/kit/Field';
import { colors, text } from '../../../shell/kit/look';
import { Sheet, SheetBody } from '../../../shell/kit/Sheet';
import type { LockerDocument } from '../../core/records';
import { rentColors } from '../../core/theme';
import { GradientButton } from '../../kit/GradientButton';
import { isTooLarge, uploadFault } from './lockerRules';

interface UploadProps {
  lockerData: LockerDocument[];
  onSave: (title: string, document: PickedDocument) => void;
}

/** Asks for a title and a file of the phone. */
export function LockerUploadDialog({
  visible,
  close,
  ...upload
}: UploadProps & { visible: boolean; close: () => void }) {
  return (
    <Sheet ownBody keepsOpen title="Upload Document" visible={visible} onClose={close}>
      <UploadForm {...upload} />
    </Sheet>
  );
}

/** Begins anew whenever the sheet opens. */
function UploadForm({ lockerData, onSave }: UploadProps) {
  const [title, setTitle] = useState('');
  const [document, setDocument] = useState<PickedDocument>();
  const [error, setError] = useState<string>();

  async function select() {
    const picked = await pickDocument();
    if (!picked) return;
    if (isTooLarge(picked)) return refuse('File size is larger than 1MB');
    setError(undefined);
    setDocument(picked);
  }

  function save() {
    const fault = uploadFault(title, document, lockerData);
    if (fault) refuse(fault);
    else if (document) onSave(title, document);
  }

  function refuse(fault: string) {
    setError(fault);
    sayAloud(fault);
  }

  return (
    <SheetBody footer={<GradientButton title="SAVE" onPress={save} />}>
      <TextField
        label="Document Title"
        placeholder="Document Title"
        maxLength={18}
        value={title}
        onChangeText={setTitle}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={document ? `Select Document, ${document.name}` : 'Select Document'}
        style={({ pressed }) => [styles.file, pressed && styles.pressed]}
        onPress={select}
      >
        <Icon name={document ? pictureOf(document) : 'attachment'} color={rentColors.action} />
        <Text style={[document ? text.strong : text.body, styles.name]}>
          {document?.name ?? 'Select Document'}
        </Text>
      </Pressable>
      {error && (
        // With the keyboard open, small phones have no room for it below the fields.
        <OpenedView key={error}>
          <Text accessibilityRole="alert" style={styles.error}>
            {error}
          </Text>
        </OpenedView>
      )}
    </SheetBody>
  );
}

function pictureOf({ type }: PickedDocument) {
  return type.includes('pdf') ? 'document' : 'picture';
}

const styles = StyleSheet.create({
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.edge,
  },
  pressed: { opacity: 0.6 },
  name: { flex: 1 },
  error: { fontSize: 14, color: colors.bad },
});
