import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollAreaHandle } from '../../common/ScrollArea';
import { sayAloud } from '../../common/sayAloud';
import { Text } from '../../common/Text';
import { Button, IconButton, LinkButton } from '../../shell/kit/Button';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { Dialog, SheetBody } from '../../shell/kit/Sheet';
import { cleverTapTrackEvent, gaTrackEvent } from '../core/analytics';
import { RailData } from '../core/session';
import { useAvailability } from '../kit/useAvailability';

interface UserDetailPopupProps {
  /** "edit" only changes the id; "proceed" goes on with the booking. */
  mode?: 'edit' | 'proceed';
  onProceed: () => void;
  onClose: () => void;
  onNewUserSelect: () => void;
}

/** Asks for the customer's login at the rail operator, where the booking ends. */
export function UserDetailPopup(props: UserDetailPopupProps) {
  return (
    <Dialog ownBody title="User Details" visible={props.mode !== undefined} onClose={props.onClose}>
      <UserIdForm {...props} />
    </Dialog>
  );
}

/** Lives as long as the dialog is open: an answer that comes later finds nobody. */
function UserIdForm({ mode, onProceed, onClose, onNewUserSelect }: UserDetailPopupProps) {
  const known = RailData.userDtl.irctcUserId;
  const [userId, setUserId] = useState(known);
  const [allowEdit, setAllowEdit] = useState(known === '');
  const [fault, setFault] = useState<string>();
  const [checking, setChecking] = useState(false);
  const { ask } = useAvailability('userid');
  const open = useRef(true);
  const body = useRef<ScrollAreaHandle>(null);

  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);

  function type(next: string) {
    setUserId(next);
    setFault(undefined);
  }

  function refuse(text: string) {
    setFault(text);
    sayAloud(text);
    body.current?.showFirstFault();
  }

  function clear() {
    if (checking) return;
    type('');
    setAllowEdit(true);
  }

  async function proceed() {
    if (checking) return;
    if (mode === 'proceed') {
      gaTrackEvent('USERDTL_PROCEED_BUTTON');
      cleverTapTrackEvent('Submit User ID');
    }
    if (!userId) return refuse('Please enter userId');
    if (userId !== known && !(await isRegistered())) return;
    RailData.userDtl.irctcUserId = userId;
    if (mode === 'proceed') onProceed();
    else onClose();
  }

  /** Whether the typed id is somebody's. Typing is locked meanwhile, so it is this one that counts. */
  async function isRegistered(): Promise<boolean> {
    setChecking(true);
    const { isFree, fault: noAnswer } = await ask(userId);
    if (!open.current) return false;
    setChecking(false);
    const refusal = isFree ? 'Please enter valid IRCTC userId' : noAnswer;
    if (refusal) refuse(refusal);
    return !refusal;
  }

  function register() {
    gaTrackEvent('USERDTL_REGISTRATION_LINK');
    onNewUserSelect();
  }

  return (
    <SheetBody
      ref={body}
      footer={
        <Button title={mode === 'edit' ? 'OK' : 'Proceed'} busy={checking} onPress={proceed} />
      }
    >
      <Text style={text.note}>
        <Text style={styles.noteBegin}>Note:</Text> IRCTC user Id is case sensitive. You will be
        auto redirected to IRCTC page after payment to enter the IRCTC password and complete the
        booking.
      </Text>
      <TextField
        label="IRCTC user id"
        placeholder="Enter irctc user Id"
        takes="word"
        readOnly={!allowEdit || checking}
        value={userId}
        error={fault}
        end={<IconButton icon="close" name="Clear user id" onPress={clear} />}
        onChangeText={type}
      />
      <View style={styles.register}>
        <LinkButton title="Click Here" onPress={register} />
        <Text style={[text.muted, styles.registerText]}> to register for new IRCTC Account.</Text>
      </View>
    </SheetBody>
  );
}

const styles = StyleSheet.create({
  noteBegin: { fontWeight: '700' },
  registerText: { flexShrink: 1 },
  register: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
