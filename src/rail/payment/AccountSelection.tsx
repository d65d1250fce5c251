import { useState } from 'react';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { OptionList } from '../../shell/kit/OptionList';
import { Dialog } from '../../shell/kit/Sheet';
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
    <Dialog
      title="Select Account"
      visible={props.visible}
      onClose={props.onClose}
      footer={<Button title="OK" onPress={props.onClose} />}
    >
      <Accounts {...props} />
    </Dialog>
  );
}

/** Every opening begins without a tick; the choice made before stays until another is made. */
function Accounts({ accounts, onSelect }: AccountSelectionProps) {
  const [ticked, setTicked] = useState<string>();

  function select(accNo: string) {
    setTicked(accNo);
    const account = accounts.find(one => one.accNo === accNo);
    if (account) onSelect(account);
  }

  if (accounts.length === 0) {
    return <Text style={text.body}>You have no account that can pay for a ticket.</Text>;
  }
  return (
    <OptionList
      options={accounts.map(account => ({ code: account.accNo, name: accountLabel(account) }))}
      selected={ticked}
      onSelect={select}
    />
  );
}
