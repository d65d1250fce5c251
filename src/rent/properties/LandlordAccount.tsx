import { StyleSheet, Text, View } from 'react-native';
import { Card } from '../../shell/kit/Card';
import { Chip } from '../../shell/kit/Chip';
import { Fact } from '../../shell/kit/Fact';
import { text } from '../../shell/kit/look';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent, reported } from '../core/analytics';
import { RentApi } from '../core/api';
import { tell } from '../core/endings';
import type { BankAccount } from '../core/party';
import type { Chain } from '../core/useChain';
import { FieldRow } from '../kit/FieldRow';
import { IfscTextInput, RevampTextInput } from '../kit/fields';
import { RevampDropdown } from '../kit/RevampDropdown';
import { partyFields } from './partyFields';
import type { NewAccount } from './partyRules';

const banks = { OWN: 'Qorvi Bank', OTHERS: 'Other Bank' } as const;
const bankCodes = ['OWN', 'OTHERS'] as const;
const accountTypes = [
  { id: 'SA', label: 'Savings Account' },
  { id: 'CA', label: 'Current Account' },
];

/** The bank account of a new landlord. */
export function LandlordAccount({
  account,
  onChange,
  chain,
}: {
  account: NewAccount;
  onChange: (account: NewAccount) => void;
  chain: Chain;
}) {
  const edit = (changes: Partial<NewAccount>) => onChange({ ...account, ...changes });

  /** The customer only hears of a code that the bank doesn't know: he may save it all the same. */
  function verifyIFSC(ifscCode: string) {
    function failure(text: string) {
      gaRentTrackEvent(rentEventNames.RENTED_PROPERTIES_ADD_VERIFY_IFSC_FAILURE);
      return tell('Failure', text);
    }
    chain.ask('ifsc', {
      send: () =>
        reported(
          RentApi.verifyIFSCCode({ ifscCode }),
          rentEventNames.RENTED_PROPERTIES_ADD_VERIFY_IFSC_SUCCESS,
        ),
      done: ({ valid }) => (valid ? undefined : failure('Invalid IFSC code')),
      unanswered: () => failure('Please try again after sometime'),
    });
  }

  return (
    <Card title="Payee Type">
      <View accessibilityRole="radiogroup" style={styles.row}>
        {bankCodes.map(code => (
          <Chip
            oneOf
            key={code}
            label={banks[code]}
            chosen={code === account.accBank}
            onPress={() => edit({ accBank: code })}
          />
        ))}
      </View>
      <RevampTextInput
        config={partyFields.accName}
        value={account.accName}
        onChangeText={accName => edit({ accName })}
      />
      <FieldRow needs={[140, 163]}>
        <RevampTextInput
          config={partyFields.accNo}
          value={account.accNo}
          onChangeText={accNo => edit({ accNo })}
        />
        <RevampTextInput
          config={partyFields.accNoAgain}
          value={account.accNoAgain}
          onChangeText={accNoAgain => edit({ accNoAgain })}
        />
      </FieldRow>
      {account.accBank === 'OTHERS' && (
        <IfscTextInput
          config={partyFields.ifscCode}
          value={account.ifscCode}
          onChangeText={ifscCode => edit({ ifscCode })}
          onEnteringIFSC={verifyIFSC}
        />
      )}
      <RevampDropdown
        label="Account Type"
        options={accountTypes}
        value={typeLabel(account.accType)}
        config={{ placeholder: 'Enter Account Type', isfullwidthAvailable: true }}
        onItemSelect={({ id }) => edit({ accType: id })}
      />
    </Card>
  );
}

/** That of a stored landlord, which can't be changed here. */
export function StoredAccount({ account }: { account: BankAccount }) {
  const isElsewhere = account.accBank === 'OTHERS';
  return (
    <Card title="Payee Type">
      <Text style={text.strong}>{isElsewhere ? banks.OTHERS : banks.OWN}</Text>
      <Fact name="Payee Name" value={account.accName} />
      <Fact name="Account No." value={account.accNo} />
      {isElsewhere && <Fact name="IFSC Code" value={account.ifscCode} />}
      <Fact name="Account Type" value={typeLabel(account.accType)} />
    </Card>
  );
}

function typeLabel(code?: string | null) {
  return accountTypes.find(({ id }) => id === code)?.label;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
});
