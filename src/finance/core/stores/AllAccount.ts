import { cast, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { fitting, text } from './records';
import { secureLoad } from './secureLoad';
import { secureLoads } from './secureLoads';

export const AccountEntryModel = types.model('AccountEntry', {
  accountNumber: text,
  accountType: text,
});

/** Stands for all accounts together at the head of the list. */
const allAccountsEntry = { accountNumber: '', accountType: 'ALL ACCOUNTS' };

/** The accounts among which the customer chooses. */
export const AllAccountModel = types
  .model('AllAccount', { allAccounts: types.array(AccountEntryModel) })
  .extend(withEnvironment)
  .actions(self => ({
    GetAllAccount(accounts: unknown) {
      self.allAccounts = cast(fitting(types.array(AccountEntryModel), accounts));
    },
  }))
  .actions(self => ({
    getAllAccounts: () =>
      secureLoad(secureLoads.allAccounts, {
        session: self.environment.session,
        save: reply => self.GetAllAccount([allAccountsEntry, ...(reply.allAccounts as unknown[])]),
      }),
  }));
