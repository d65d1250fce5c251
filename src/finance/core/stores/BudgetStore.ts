import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { numberOf } from '../../../common/reading';
import { withEnvironment, withRootStore } from './environment';
import { fitting, flag, listOf, maybe, number, text } from './records';
import { type StoreOutcome, secureSave, withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

const DistributionModel = types.array(
  types.model('categoryDistribution', {
    catName: text,
    budgetAmt: number,
    color: text,
    barColor: listOf(types.string),
    iconUrl: text,
  }),
);

const SaveMessageModel = types.model('message', { shortMessage: text, desc: text, iconUrl: text });

export const BudgetModel = types.model('Budget', {
  categoryDistribution: maybe(DistributionModel),
  isBudgetCreated: flag,
  /** A budget was saved in this visit, and the screens celebrate it. */
  isBudgetCreatedNow: flag,
  message: types.optional(SaveMessageModel, {}),
});

const ProposalModel = types.model('proposal', {
  categoryDistribution: maybe(DistributionModel),
  totalBudgetAmt: number,
});

type Proposal = SnapshotIn<typeof ProposalModel>;

interface ChosenCategory {
  catName?: string;
  budgetAmt?: number;
}

/** The customer's monthly budget: the split that the bank proposes, and whether one is set. */
export const BudgetStoreModel = types
  .model('BudgetStore', {
    budget: types.optional(BudgetModel, {}),
    error: types.optional(types.string, ''),
    totalBudgetAmt: number,
    createUpdateBudgetData: types.optional(BudgetModel, {}),
  })
  .extend(withEnvironment)
  .views(self => ({
    get hasBudget(): boolean {
      return self.budget.isBudgetCreated === true;
    },
  }))
  .actions(self => ({
    saveBudget(distribution: Proposal['categoryDistribution']) {
      self.budget.categoryDistribution = cast(distribution);
    },
    createBudget(message: SnapshotIn<typeof SaveMessageModel>) {
      self.budget.message = cast(message);
      self.budget.isBudgetCreated = true;
      self.budget.isBudgetCreatedNow = true;
    },
    saveBudgetAmount(amount?: number) {
      self.totalBudgetAmt = amount;
    },
    saveBudgetError(error = '') {
      self.error = error;
    },
    bugetCreated(isCreated: boolean) {
      self.budget.isBudgetCreated = isCreated;
    },
    budgetCreatedNow(isCreatedNow: boolean) {
      self.budget.isBudgetCreatedNow = isCreatedNow;
    },
  }))
  .actions(self => ({
    saveProposal({ categoryDistribution, totalBudgetAmt }: Proposal) {
      self.saveBudget(categoryDistribution);
      self.saveBudgetAmount(totalBudgetAmt);
      self.saveBudgetError();
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.budget, {
      read: ({ categoryDistribution, totalBudgetAmt }) =>
        // The total is sent as text, and may come back like that.
        fitting(ProposalModel, { categoryDistribution, totalBudgetAmt: numberOf(totalBudgetAmt) }),
      save: self.saveProposal,
      saveError: self.saveBudgetError,
    }),
  )
  .extend(withRootStore)
  .actions(self => ({
    /** Asks the bank how to split the total over the chosen categories. */
    getBudget: (totalBudgetAmt: number | string, categoryDistribution: ChosenCategory[]) =>
      self.bank.load({ totalBudgetAmt, categoryDistribution }),
    /** Saves the budget; only "done" means that the bank has it. */
    async createUpdateBudget(
      totalBudgetAmt: number,
      categoryDistribution: ChosenCategory[],
    ): Promise<StoreOutcome> {
      const answer = await secureSave(self.rootStore, secureLoads.saveBudget, {
        fields: { totalBudgetAmt, categoryDistribution },
        // The bank has the budget, whatever its message looks like.
        read: ({ message }) => (SaveMessageModel.is(message) ? message : {}),
        saveError: self.saveBudgetError,
      });
      if (answer.ended === 'done') self.createBudget(answer.records);
      return answer;
    },
  }));
