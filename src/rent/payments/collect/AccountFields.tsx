import { StyleSheet, Text, View } from 'react-native';
import { useOpenedPlace } from '../../../common/ScrollArea';
import { Chip } from '../../../shell/kit/Chip';
import { ownAccountOptions } from '../../core/ownAccounts';
import type { LandlordTenant } from '../../core/party';
import { rentKitColors } from '../../core/theme';
import { type TransferMode, transferModes } from '../../core/transfers';
import { RevampTextInput } from '../../kit/fields';
import { RevampDropdown } from '../../kit/RevampDropdown';
import { type AccountChoice, toAccountField } from './accountChoice';

/** From which of his accounts the customer pays his landlord, and how. */
export function AccountFields({
  landlord: { account },
  amount,
  choice,
  onChange,
}: {
  landlord: LandlordTenant;
  amount: number;
  choice: AccountChoice;
  onChange: (choice: AccountChoice) => void;
}) {
  return (
    <>
      <View style={styles.field}>
        <Text style={rentKitColors.label}>From Account Number</Text>
        <RevampDropdown
          options={ownAccountOptions()}
          value={choice.accountNo}
          config={{
            placeholder: 'Please Select Account Number',
            screen: 'RentCollect',
            isfullwidthAvailable: true,
          }}
          onItemSelect={({ name }) => onChange({ ...choice, accountNo: name })}
        />
      </View>
      <RevampTextInput isValueChanged config={toAccountField} value={account.accNo ?? ''} />
      {account.accBank === 'OTHERS' && choice.accountNo !== '' && (
        <PaymentMode
          modes={transferModes(amount)}
          chosen={choice.mode}
          onChange={mode => onChange({ ...choice, mode })}
        />
      )}
    </>
  );
}

function PaymentMode({
  modes,
  chosen,
  onChange,
}: {
  modes: TransferMode[];
  chosen: TransferMode;
  onChange: (mode: TransferMode) => void;
}) {
  return (
    <View ref={useOpenedPlace()} collapsable={false} style={styles.field}>
      <Text style={rentKitColors.label}>Payment Mode</Text>
      <View accessibilityRole="radiogroup" style={styles.modes}>
        {modes.map(mode => (
          <Chip
            oneOf
            key={mode}
            label={mode}
            chosen={mode === chosen}
            onPress={() => onChange(mode)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  modes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
