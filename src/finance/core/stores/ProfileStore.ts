import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { fitting, listOf, number, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

export const ProfileModel = types.model('Profile', {
  description: text,
  profileIconUrl: text,
  profileCompletion: number,
  items: listOf(
    types.model('items', {
      actionText: text,
      benefitText: text,
      iconURL: text,
      linkText: text,
      linkURL: text,
    }),
  ),
});

/** How complete the customer's profile is, and what would complete it. */
export const ProfileStoreModel = types
  .model('ProfileStore', {
    profile: types.optional(ProfileModel, {}),
    authToken: types.optional(types.string, ''),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveProfile(profile: SnapshotIn<typeof ProfileModel>) {
      self.profile = cast(profile);
    },
    saveProfileError(error: string) {
      self.error = error;
    },
    saveAuthToken(token: string) {
      self.authToken = token;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.profile, {
      read: reply => fitting(ProfileModel, reply),
      save: self.saveProfile,
      saveError: self.saveProfileError,
    }),
  )
  .actions(self => ({
    getProfile: () => self.bank.load(),
  }));
