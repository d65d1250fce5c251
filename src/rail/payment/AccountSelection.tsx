import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../common/Overlay';
import { Button } from '../../shell/kit/Button';
import { SheetHeader } from '../../shell/kit/SheetHeader';
import { Tick } from '../../shell/kit/Tick';
import type { AccountEntry } from '../../shell/startRecord';
import { accountLabel } from './payingAccounts';

interface AccountSelectionProps {
  visible: boolean;
  accounts: AccountEntry[];
  onSelect: (account: AccountEntry) => void;
  onClose: () => void;
}

export function AccountSelection(props: AccountSelectionProps) {
  return (
    <Overlay
      name="Select Account"
      visible={props.visible}
      onBackPress={props.onClose}
      header={<SheetHeader title="Select Account" onClose={props.onClose} />}
      footer={
        <View style={styles.footer}>
          <Button title="OK" onPress={props.onClose} />
        </View>
      }
    >
      <Accounts {...props} />
    </Overlay>
  );
}

/** Every opening begins without a tick; the choice made before stays until another is made. */
function Accounts({ accounts, onSelect }: AccountSelectionProps) {
  const [ticked, setTicked] = useState<AccountEntry>();
  return (
    <View style={styles.accounts}>
      {accounts.map(account => (
        <Tick
          oneOf
          key={account.accNo}
          label={accountLabel(account)}
          ticked={account === ticked}
          onPress={() => {
            setTicked(account);
            onSelect(account);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  accounts: { gap: 8, padding: 20, paddingBottom: 0 },
  footer: { padding: 20 },
});
