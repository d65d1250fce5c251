import { useEffect, useState } from 'react';
import { groupIndian } from '../../common/amounts';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { ChipField } from '../../shell/kit/ChipField';
import { Fact } from '../../shell/kit/Fact';
import { TextField } from '../../shell/kit/Field';
import { text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { PickerField } from '../../shell/kit/PickerField';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { accountLabel, getArrangedAccounts } from '../core/accounts';
import { fareOf } from '../core/fare';
import type { CabScreenProps } from '../core/routes';
import { OlaUtil } from '../core/session';
import { change, useCabDispatch, useCabState } from '../core/store';

/** Which of the customer's accounts pays the ride. */
export function AccountSelection({ navigation }: CabScreenProps<'AccountSelection'>) {
  const dispatch = useCabDispatch();
  const offer = useCabState(state => state.offer);
  const [accountTypes] = useState(() => getArrangedAccounts(OlaUtil.userIntentData?.accounts));
  const [type, setType] = useState(accountTypes[0]);
  const [account, setAccount] = useState(type?.accounts[0]);
  useEffect(restartSessionExpiry, []);

  function chooseType(value: string) {
    if (value === type?.value) return;
    const chosen = accountTypes.find(each => each.value === value);
    setType(chosen);
    setAccount(chosen?.accounts[0]);
  }

  function proceed() {
    dispatch(change({ selectedAccount: account }));
    navigation.goBack();
  }

  const total = offer ? fareOf(offer).total : 0;
  const accounts = type?.accounts ?? [];
  const accountField = {
    label: 'Account Number',
    placeholder: 'Select Account',
    value: account && accountLabel(account),
  };
  return (
    <Page
      title="Account Selection"
      onBack={navigation.goBack}
      footer={<Button look="primary" title="Proceed" disabled={!account} onPress={proceed} />}
    >
      <Card>
        <Fact
          strong
          name="Trip Estimated Amount"
          value={`₹ ${groupIndian(total)}`}
          style={text.strong}
        />
      </Card>
      <Card>
        {accountTypes.length > 0 && (
          <ChipField
            label="Account Type"
            options={accountTypes.map(({ value, label }) => ({ code: value, name: label }))}
            selected={type?.value}
            onSelect={chooseType}
          />
        )}
        {accounts.length > 1 ? (
          <PickerField
            {...accountField}
            title="Account Number"
            options={accounts.map(each => ({ code: each.accNo, name: accountLabel(each) }))}
            onSelect={accNo => setAccount(accounts.find(each => each.accNo === accNo))}
          />
        ) : (
          <TextField readOnly {...accountField} />
        )}
        {accountTypes.length === 0 && (
          <Text style={text.note}>
            A ride is paid from a savings account or a Fenlowe account. You have neither.
          </Text>
        )}
      </Card>
    </Page>
  );
}
