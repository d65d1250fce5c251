import { chargeRules } from '../../core/money';
import { type FieldKind, type FieldProps, TextField } from './TextField';

export type { InputConfig } from './inputConfig';
export type { FieldProps } from './TextField';

const plainKeyboard = { keyboardType: 'default' } as const;
const noPasting = { contextMenuHidden: true } as const;

/** All in which the fields differ. */
const kinds = {
  classic: { lengthAlert: 'beyond' },
  classicUpper: { upperCase: true, lengthAlert: 'beyond', input: plainKeyboard },
  revamped: { lengthAlert: 'at', input: noPasting },
  revampedUpper: {
    upperCase: true,
    lengthAlert: 'at',
    input: { ...plainKeyboard, ...noPasting, autoComplete: 'off', importantForAutofill: 'no' },
  },
  ifsc: { upperCase: true, completeLength: 11 },
  pin: { completeLength: 6 },
  charge: { lengthAlert: 'beyond' },
  amount: { prefix: '₹', lengthAlert: 'beyond' },
} satisfies Record<string, FieldKind>;

/** The classic forms' field. */
export function ValidationTextInput(props: FieldProps) {
  return <TextField {...props} kind={kinds.classic} />;
}

export function UpperTextInput(props: FieldProps) {
  return <TextField {...props} kind={kinds.classicUpper} />;
}

/** Hands over the PIN code whenever it has six characters, so that the form can look up its place. */
export function PinCodeInput({
  onEnteringPin,
  ...props
}: FieldProps & { onEnteringPin: (pinCode: string) => void }) {
  return <TextField {...props} kind={kinds.pin} onComplete={onEnteringPin} />;
}

/** The amount of a charge beside the rent. Whether it is one at all, the form decides. */
export function AdditionalChargesInput({
  name,
  ...props
}: Omit<FieldProps, 'config'> & { name: string }) {
  const config = { ...chargeRules, label: name, placeholder: name };
  return <TextField {...props} config={config} kind={kinds.charge} />;
}

/** The newer forms' field. */
export function RevampTextInput(props: FieldProps & { onBlur?: () => void }) {
  return <TextField {...props} kind={kinds.revamped} />;
}

export function RevampUpperTextInput(props: FieldProps) {
  return <TextField {...props} kind={kinds.revampedUpper} />;
}

/** Hands over the code as soon as it is complete. */
export function IfscTextInput({
  onEnteringIFSC,
  ...props
}: FieldProps & { onEnteringIFSC: (ifscCode: string) => void }) {
  return <TextField {...props} kind={kinds.ifsc} onComplete={onEnteringIFSC} />;
}

export const RevampPinInput = PinCodeInput;

export function RevampAmountInput(props: FieldProps) {
  return <TextField {...props} kind={kinds.amount} />;
}
