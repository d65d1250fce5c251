import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { fitting, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

export const AccountEntryModel = types.model('AccountEntry', {
  accountNumber: text,
  accountType: text,
});

const AccountsModel = types.array(AccountEntryModel);

/** Stands for all accounts together at the head of the list. */
const allAccountsEntry = { accountNumber: '', accountType: 'ALL ACCOUNTS' };

/** The accounts among which the customer chooses. */
export const AllAccountModel = types
  .model('AllAccount', { allAccounts: AccountsModel })
  .extend(withEnvironment)
  .actions(self => ({
    GetAllAccount(accounts: SnapshotIn<typeof AccountsModel>) {
      self.allAccounts = cast(accounts);
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.allAccounts, {
      read: ({ allAccounts }) => fitting(AccountsModel, allAccounts) ?? [],
      save: accounts => self.GetAllAccount([allAccountsEntry, ...accounts]),
    }),
  )
  .actions(self => ({
    getAllAccounts: () => self.bank.load(),
  }));
