import { StyleSheet, View } from 'react-native';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { Chip } from '../../shell/kit/Chip';
import { gaRentTrackEvent, reported } from '../core/analytics';
import { RentApi } from '../core/api';
import { tell } from '../core/endings';
import type { Chain } from '../core/useChain';
import { FieldRow } from '../kit/FieldRow';
import { IfscTextInput, RevampTextInput } from '../kit/fields';
import { RevampDropdown } from '../kit/RevampDropdown';
import { payeeFields } from './partyFields';
import type { NewAccount } from './partyRules';

export const banks = { OWN: 'Qorvi Bank', OTHERS: 'Other Bank' } as const;
const accountTypes = [
  { id: 'SA', label: 'Savings Account' },
  { id: 'CA', label: 'Current Account' },
];

export function accountTypeLabel(code?: string | null) {
  return accountTypes.find(({ id }) => id === code)?.label;
}

/** At which bank a landlord has his account. */
export function BankChoice<Code extends string>({
  names,
  chosen,
  onPress,
}: {
  /** By their codes. */
  names: Record<Code, string>;
  chosen: Code;
  onPress: (accBank: Code) => void;
}) {
  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {(Object.keys(names) as Code[]).map(code => (
        <Chip
          oneOf
          key={code}
          label={names[code]}
          chosen={code === chosen}
          onPress={() => onPress(code)}
        />
      ))}
    </View>
  );
}

/** The rest of his account. */
export function PayeeFields({
  account,
  onChange,
  chain,
  ifscEvents,
  screen,
}: {
  account: NewAccount;
  onChange: (account: NewAccount) => void;
  chain: Chain;
  /** What the host hears of the look-up of an IFSC. */
  ifscEvents?: Record<'answered' | 'failed', AnalyticsEvent>;
  /** Says where the list of account types opens; see `RevampDropdown`. */
  screen?: string;
}) {
  const edit = (changes: Partial<NewAccount>) => onChange({ ...account, ...changes });

  /** The customer only hears of a code that the bank doesn't know: he may go on all the same. */
  function verifyIFSC(ifscCode: string) {
    function failure(text: string) {
      if (ifscEvents) gaRentTrackEvent(ifscEvents.failed);
      return tell('Failure', text);
    }
    chain.ask('ifsc', {
      holdsPress: true,
      send() {
        const verdict = RentApi.verifyIFSCCode({ ifscCode });
        return ifscEvents ? reported(verdict, ifscEvents.answered) : verdict;
      },
      done: ({ valid }) => (valid ? undefined : failure('Invalid IFSC code')),
      unanswered: () => failure('Please try again after sometime'),
    });
  }

  return (
    <>
      <RevampTextInput
        config={payeeFields.accName}
        value={account.accName}
        onChangeText={accName => edit({ accName })}
      />
      <FieldRow needs={[140, 163]}>
        <RevampTextInput
          config={payeeFields.accNo}
          value={account.accNo}
          onChangeText={accNo => edit({ accNo })}
        />
        <RevampTextInput
          config={payeeFields.accNoAgain}
          value={account.accNoAgain}
          onChangeText={accNoAgain => edit({ accNoAgain })}
        />
      </FieldRow>
      {account.accBank === 'OTHERS' && (
        <IfscTextInput
          config={payeeFields.ifscCode}
          value={account.ifscCode}
          onChangeText={ifscCode => edit({ ifscCode })}
          onEnteringIFSC={verifyIFSC}
        />
      )}
      <RevampDropdown
        label="Account Type"
        options={accountTypes}
        value={accountTypeLabel(account.accType)}
        config={{ placeholder: 'Enter Account Type' }}
        screen={screen}
        onItemSelect={({ id }) => edit({ accType: id })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
