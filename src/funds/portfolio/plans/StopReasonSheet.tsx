/*
 * Shows a sheet with reasons for stopping and lets the customer submit once one is picked. The
 * choice stays inside the sheet: it enables the button and, for "Others", opens a text field, but
 * onHandleSubmit is called without it. The caller learns only whether the customer submitted or
 * cancelled.
 */
import { useState } from 'react';
import { TextInput, useMfTheme } from '../../kit/base';
import { FormSheet } from '../../kit/FormSheet';
import { RadioGroup, type RadioItem } from '../../kit/forms';

/**
 * The label "Others" is compared literally below to show the text field, so both places must
 * change together.
 */
export const stopReasons: RadioItem[] = [
  { id: 1, label: 'Want to invest in some other mutual Fund instead' },
  { id: 2, label: 'Want to invest in other financial instrument' },
  { id: 3, label: 'Too risky to continue' },
  { id: 4, label: 'Not given expected returns' },
  { id: 5, label: 'Others' },
];

/** Asks why a SIP is to stop. The bank takes no reason: whoever has none at hand thinks again. */
export function StopReasonSheet({
  visible,
  onHandleSubmit,
  onCancel,
}: {
  visible: boolean;
  onHandleSubmit: () => void;
  onCancel: () => void;
}) {
  const { colors, borderRadii } = useMfTheme();
  // Undefined until a reason is picked, which keeps the sheet incomplete. The text field doesn't
  // count towards completeness.
  const [reason, setReason] = useState<RadioItem>();
  return (
    <FormSheet
      isVisible={visible}
      title="Reason for Cancellation"
      doneLabel="Submit"
      isComplete={reason !== undefined}
      onDone={onHandleSubmit}
      onClose={onCancel}
    >
      <RadioGroup
        data={stopReasons}
        selectedRadioObj={reason}
        onSelectRadio={(_, item) => setReason(item)}
        textVariant="cardHeaderLarge"
      />
      {reason?.label === 'Others' && (
        <TextInput
          aria-label="Reason"
          placeholder="Please Specify..."
          placeholderTextColor={colors.text}
          multiline
          numberOfLines={3}
          style={[box, { borderColor: colors.border, borderRadius: borderRadii.l }]}
        />
      )}
    </FormSheet>
  );
}

const box = {
  height: 84,
  marginVertical: 8,
  padding: 10,
  borderWidth: 1,
  fontSize: 16,
  textAlignVertical: 'top',
} as const;
