import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import type { Share } from '../../budget/split/shares';
import type { Category } from './CategoryList';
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
  .volatile(() => ({
    // What the customer has chosen in the wizard outlasts his way back to an earlier step.
    chosenCategories: undefined as readonly Category[] | undefined,
    changedSplit: undefined as { proposed: string; shares: readonly Share[] } | undefined,
  }))
  .extend(withEnvironment)
  .views(self => ({
    get hasBudget(): boolean {
      return self.budget.isBudgetCreated === true;
    },
    /** The split as the customer has changed it, while the bank proposes the same one. */
    splitOf(proposed: readonly Share[]): readonly Share[] {
      const { changedSplit } = self;
      return changedSplit?.proposed === JSON.stringify(proposed) ? changedSplit.shares : proposed;
    },
  }))
  .actions(self => ({
    startWizard() {
      self.chosenCategories = undefined;
      self.changedSplit = undefined;
    },
    chooseCategories(categories: readonly Category[]) {
      self.chosenCategories = categories;
    },
    changeSplit(proposed: readonly Share[], shares: readonly Share[]) {
      self.changedSplit = { proposed: JSON.stringify(proposed), shares };
    },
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
      read: reply => fitting(ProposalModel, reply),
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
