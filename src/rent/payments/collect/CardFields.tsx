import { useState } from 'react';
import { rentEventNames } from '../../../shell/rentAnalytics';
import { rentRemarks } from '../../core/payment';
import { rentDueText, type WithRent } from '../../core/property';
import { RevampAmountInput, RevampTextInput } from '../../kit/fields';
import type { InputConfig } from '../../kit/fields/inputConfig';
import { amountField } from '../../kit/paymentFields';
import { TermsTick } from '../../kit/TermsTick';

/** How much an owner collects by card or net banking, and what for. */
export interface CardCollection {
  amount: string;
  remarks: string;
}

const remarksField = {
  label: 'Remarks',
  placeholder: 'Enter Remarks',
  regexp: /^[a-zA-Z0-9\s]*$/,
  isRequired: true,
  maxLength: 20,
} satisfies InputConfig;

export function firstCollection(property: WithRent): CardCollection {
  return { amount: rentDueText(property), remarks: rentRemarks() };
}

export function CardFields({
  collection,
  onChange,
}: {
  collection: CardCollection;
  onChange: (collection: CardCollection) => void;
}) {
  return (
    <>
      <RevampAmountInput
        config={amountField}
        value={collection.amount}
        onChangeText={amount => onChange({ ...collection, amount })}
      />
      <RevampTextInput
        config={remarksField}
        value={collection.remarks}
        onChangeText={remarks => onChange({ ...collection, remarks })}
      />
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
