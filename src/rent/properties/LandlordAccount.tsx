import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { text } from '../../shell/kit/look';
import { rentEventNames } from '../../shell/rentAnalytics';
import type { BankAccount } from '../core/party';
import type { Chain } from '../core/useChain';
import { accountTypeLabel, BankChoice, banks, PayeeFields } from './PayeeFields';
import type { NewAccount } from './partyRules';

const ifscEvents = {
  answered: rentEventNames.RENTED_PROPERTIES_ADD_VERIFY_IFSC_SUCCESS,
  failed: rentEventNames.RENTED_PROPERTIES_ADD_VERIFY_IFSC_FAILURE,
};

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
  return (
    <Card title="Payee Type">
      <BankChoice
        names={banks}
        chosen={account.accBank}
        onPress={accBank => onChange({ ...account, accBank })}
      />
      <PayeeFields account={account} onChange={onChange} chain={chain} ifscEvents={ifscEvents} />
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
      <Fact name="Account Type" value={accountTypeLabel(account.accType)} />
    </Card>
  );
}
