import { cast, types } from 'mobx-state-tree';
import type { DecryptedResponse } from '../gateway/secureRequest';
import { AccountSummaryStoreModel } from './accountSummary';
import { withEnvironment } from './environment';
import { fitting } from './records';
import { secureLoad } from './secureLoad';
import { secureLoads } from './secureLoads';

/** The monthly summaries of every account, led by the one of all accounts together. */
export const AccountWiseSummaryModel = types
  .model('AccountWiseSummary', {
    data: types.array(AccountSummaryStoreModel),
    authToken: types.optional(types.string, ''),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveAccountWiseSummaryData({ accountWiseSummary = [] }: DecryptedResponse) {
      self.data = cast(fitting(types.array(AccountSummaryStoreModel), accountWiseSummary));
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
        save: self.saveAccountWiseSummaryData,
        saveError: self.saveError,
      }),
  }));
