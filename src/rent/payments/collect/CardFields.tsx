import { useState } from 'react';
import { rentEventNames } from '../../../shell/rentAnalytics';
import { rentRemarks } from '../../core/payment';
import { type RentProperty, rentDueText } from '../../core/property';
import { RevampAmountInput, RevampTextInput } from '../../kit/fields';
import type { InputConfig } from '../../kit/fields/inputConfig';
import { amountField } from '../../kit/paymentFields';
import { TermsTick } from '../../kit/TermsTick';

const remarksField = {
  label: 'Remarks',
  placeholder: 'Enter Remarks',
  regexp: /^[a-zA-Z0-9\s]*$/,
  isRequired: true,
  maxLength: 20,
} satisfies InputConfig;

/** How much an owner collects by card or net banking, and what for. No request carries it as long as that is unavailable. */
export function CardFields({ property }: { property: RentProperty }) {
  const [amount, setAmount] = useState(() => rentDueText(property));
  const [remarks, setRemarks] = useState(rentRemarks);
  return (
    <>
      <RevampAmountInput config={amountField} value={amount} onChangeText={setAmount} />
      <RevampTextInput config={remarksField} value={remarks} onChangeText={setRemarks} />
      <CardTerms />
    </>
  );
}

/** Nothing depends on whether they stay ticked. */
export function CardTerms() {
  const [hasAccepted, setAccepted] = useState(true);
  return (
    <TermsTick
      hasAccepted={hasAccepted}
      onPress={() => setAccepted(!hasAccepted)}
      opened={rentEventNames.COLLECTRENT_TERMS_AND_CONDITIONS_ALERT_CONTINUE}
    />
  );
}
