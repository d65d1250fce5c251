import { type Instance, type IStateTreeNode, onSnapshot, types } from 'mobx-state-tree';
import { monthOf } from '../../../common/calendarMonths';
import { type Day, dayOf } from '../../../common/kolkata';
import { recordOf } from '../../../common/reading';
import { load, save } from '../../../common/storage';
import { ownerOf, type Session } from '../session';
import { AccountWiseSummaryModel } from './AccountWiseSummary';
import { AllAccountModel } from './AllAccount';
import { TransactionCategoryListModel } from './AllTransactionList';
import { AccountSummaryStoreModel } from './accountSummary';
import { BudgetStep1StoreModel, BudgetStep2StoreModel } from './BudgetSteps';
import { BudgetStoreModel } from './BudgetStore';
import { CategoryGraphStoreModel } from './CategoryGraphStore';
import { CategoryListModel } from './CategoryList';
import { CharacterStoreModel } from './CharacterStore';
import { CuratedStoreModel } from './CuratedStore';
import { createEnvironment } from './environment';
import { ProfileStoreModel } from './ProfileStore';
import { ServiceStoreModel } from './ServiceStore';
import { SpendingStoreModel } from './SpendingStore';
import { UpcomingTransactionModel } from './UpcomingTransactionStore';

/** All that the screens show. The names are part of what phones have stored. */
export const RootStoreModel = types.model('RootStore', {
  characterStore: types.optional(CharacterStoreModel, {}),
  curatedStore: types.optional(CuratedStoreModel, {}),
  profileStore: types.optional(ProfileStoreModel, {}),
  spendingStore: types.optional(SpendingStoreModel, {}),
  serviceStore: types.optional(ServiceStoreModel, {}),
  AllTransactionList: types.optional(TransactionCategoryListModel, {}),
  AccountSummary: types.optional(AccountSummaryStoreModel, {}),
  BudgetStore: types.optional(BudgetStoreModel, {}),
  UpcomingTransactionStore: types.optional(UpcomingTransactionModel, {}),
  budgetStep1Store: types.optional(BudgetStep1StoreModel, {}),
  budgetStep2Store: types.optional(BudgetStep2StoreModel, {}),
  AccountWiseSummary: types.optional(AccountWiseSummaryModel, {}),
  CategoryWiseGraphSummary: types.optional(CategoryGraphStoreModel, {}),
  CategoryList: types.optional(CategoryListModel, {}),
  AllAccount: types.optional(AllAccountModel, {}),
});

export interface RootStore extends Instance<typeof RootStoreModel> {}

/** The store as the customer's last visit in this month left it; from then on every change is saved. */
export async function setupRootStore(session: Session): Promise<RootStore> {
  // It stays that of the start: after the midnight that ends it, its figures are still among what is saved.
  const month = monthOf(dayOf());
  const saved = await savedTree(session, month);
  const rootStore = RootStoreModel.create(saved, createEnvironment(session));
  saveChanges(rootStore, session, month);
  return rootStore;
}

/**
 * What was saved for this customer; nothing when it is another's or no longer fits the models. The screens speak of this
 * month: the figures of a former one would stand there as its own, or as none, until the bank has answered.
 */
async function savedTree(session: Session, month: Day): Promise<object> {
  const owner = ownerOf(session);
  const saved = recordOf(await load('root'));
  const isOwn = owner !== '' && saved?.userId === owner && saved.month === month;
  return isOwn && RootStoreModel.is(saved) ? saved : {};
}

/** Several changes in one turn of the event loop need one write. */
function saveChanges(rootStore: IStateTreeNode, session: Session, month: Day) {
  let latest: object | undefined;

  function saveLatest() {
    save('root', { userId: ownerOf(session), month, ...latest });
    latest = undefined;
  }

  onSnapshot(rootStore, (snapshot: object) => {
    if (session.ended) return;
    if (!latest) setTimeout(saveLatest, 0);
    latest = snapshot;
  });
}
