import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { ButtonModel, fitting, listOf, maybe, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

export const ServiceModel = types.model('Service', {
  numOfRecomendations: text,
  services: listOf(
    types.model('services', {
      actionText: text,
      benefitText: text,
      button: maybe(ButtonModel),
      imageUrl: text,
    }),
  ),
});

/** The services that the bank recommends to the customer. */
export const ServiceStoreModel = types
  .model('ServiceStore', {
    service: types.optional(ServiceModel, {}),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveService(service: SnapshotIn<typeof ServiceModel>) {
      self.service = cast(service);
    },
    saveServiceError(error: string) {
      self.error = error;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.service, {
      read: reply => fitting(ServiceModel, reply.serviceRecomendation),
      save: self.saveService,
      saveError: self.saveServiceError,
    }),
  )
  .actions(self => ({
    getService: () => self.bank.load(),
  }));
