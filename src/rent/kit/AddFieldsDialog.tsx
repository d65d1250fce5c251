import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { Input } from '../../shell/kit/Field';
import { colors, text } from '../../shell/kit/look';
import { Dialog, SheetBody } from '../../shell/kit/Sheet';
import { Tick } from '../../shell/kit/Tick';
import { invalid } from '../core/endings';
import { GradientButton } from './GradientButton';

/** A new charge beside the rent of a property. */
export interface NewCharge {
  /** Its name. */
  value: string;
  /** Whether it has a due date and a frequency of its own. */
  isReqDueDate: boolean;
  isReqFrq: boolean;
}

interface ChargeProps {
  /** The name to begin with. */
  fldName?: string;
  /** Gets a charge with a name. The screen closes the dialog when it takes it. */
  onOKPress: (charge: NewCharge) => void;
}

/** Asks for a charge beside the rent. */
export function AddFieldsDialog({
  visible,
  closeModal,
  ...props
}: ChargeProps & { visible: boolean; closeModal: () => void }) {
  return (
    <Dialog
      ownBody
      title="Add Fields"
      visible={visible}
      onClose={closeModal}
      onBackdropPress={closeModal}
    >
      <ChargeForm {...props} />
    </Dialog>
  );
}

function ChargeForm({ fldName = '', onOKPress }: ChargeProps) {
  const [charge, setCharge] = useState({ value: fldName, isReqDueDate: true, isReqFrq: true });
  const { value, isReqDueDate, isReqFrq } = charge;

  function add() {
    const fault = invalid(value ? undefined : 'Property charges should not be blank.');
    if (fault) fault.show();
    else onOKPress(charge);
  }

  return (
    <SheetBody footer={<GradientButton title="ADD" onPress={add} />}>
      <Input
        accessibilityLabel="Name of the charge"
        placeholder="Enter Words"
        maxLength={20}
        value={value}
        onChangeText={name => setCharge({ ...charge, value: name })}
      />
      <Tick
        label="Due Date Required?"
        ticked={isReqDueDate}
        onPress={() => setCharge({ ...charge, isReqDueDate: !isReqDueDate })}
      />
      <Tick
        label="Frequency Required?"
        ticked={isReqFrq}
        onPress={() => setCharge({ ...charge, isReqFrq: !isReqFrq })}
      />
      <Text style={[text.label, styles.hint]}>*Please enter within 20 characters</Text>
    </SheetBody>
  );
}

const styles = StyleSheet.create({ hint: { color: colors.bad } });
