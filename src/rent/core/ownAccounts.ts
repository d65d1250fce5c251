import { isHarlune } from './hostApp';
import { rentSession } from './session';

/** The customer's accounts for rent. On the retail host it goes from and into savings accounts only. */
export function ownAccountOptions() {
  return rentSession.userIntentData.accounts
    .filter(({ accType }) => !isHarlune() || accType === 'SBA')
    .map(({ accNo, accType }) => ({ id: accNo, name: accNo, label: accNo, accType }));
}

/** The number of the account that needn't be chosen, since the host knows no other; or nothing. */
export function onlyAccountNo(): string {
  const { accounts } = rentSession.userIntentData;
  return (accounts.length === 1 && ownAccountOptions()[0]?.name) || '';
}
