import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { AccountSummaryStoreModel } from './accountSummary';
import { withEnvironment } from './environment';
import { fitting } from './records';
import { secureLoad } from './secureLoad';
import { secureLoads } from './secureLoads';

const SummariesModel = types.array(AccountSummaryStoreModel);

/** The monthly summaries of every account, led by the one of all accounts together. */
export const AccountWiseSummaryModel = types
  .model('AccountWiseSummary', {
    data: SummariesModel,
    authToken: types.optional(types.string, ''),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveAccountWiseSummaryData(summaries: SnapshotIn<typeof SummariesModel>) {
      self.data = cast(summaries);
    },
    saveError(error: string) {
      self.error = error;
    },
    saveAuthToken(token: string) {
      self.authToken = token;
    },
  }))
  .actions(self => ({
    getAccountWiseSummary: () =>
      secureLoad(secureLoads.accountWiseSummary, {
        session: self.environment.session,
        read: ({ accountWiseSummary = [] }) => fitting(SummariesModel, accountWiseSummary),
        save: self.saveAccountWiseSummaryData,
        saveError: self.saveError,
      }),
  }))
  .actions(self => ({
    /** For when the bank has changed something: the figures from before don't outlast a load that fails. */
    async renew() {
      const { ended } = await self.getAccountWiseSummary();
      if (ended === 'failed' || ended === 'refused') self.saveAccountWiseSummaryData([]);
    },
  }));
