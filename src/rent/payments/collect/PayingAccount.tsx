import { OpenedView } from '../../../common/ScrollArea';
import { ChipField } from '../../../shell/kit/ChipField';
import { ownAccountOptions } from '../../core/ownAccounts';
import type { LandlordTenant } from '../../core/party';
import { transferModes } from '../../core/transfers';
import { RevampTextInput } from '../../kit/fields';
import { RevampDropdown } from '../../kit/RevampDropdown';
import type { AccountChoice } from './accountChoice';

const toAccountField = {
  label: 'To Account',
  placeholder: 'Please Select Account Number',
  regexp: /./,
  disabled: true,
};

/** From which of his accounts the customer pays his landlord, and how. */
export function PayingAccount({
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
      <RevampDropdown
        label="From Account Number"
        options={ownAccountOptions()}
        value={choice.accountNo}
        config={{
          placeholder: 'Please Select Account Number',
          screen: 'RentCollect',
        }}
        onItemSelect={({ name }) => onChange({ ...choice, accountNo: name })}
      />
      <RevampTextInput config={toAccountField} value={account.accNo} />
      {account.accBank === 'OTHERS' && choice.accountNo !== '' && (
        <OpenedView>
          <ChipField
            label="Payment Mode"
            options={transferModes(amount).map(mode => ({ code: mode, name: mode }))}
            selected={choice.mode}
            onSelect={mode => onChange({ ...choice, mode })}
          />
        </OpenedView>
      )}
    </>
  );
}
