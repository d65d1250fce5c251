import { cast, getSnapshot, type SnapshotIn, type SnapshotOut, types } from 'mobx-state-tree';
import { pickerTexts } from './BudgetSteps';
import { withEnvironment } from './environment';
import { fitting, listOf } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

const textOrNull = types.maybeNull(types.string);

export const CategoriesList = types.model('CategoriesList', {
  catName: types.optional(types.string, ''),
  iconUrl: textOrNull,
  color: textOrNull,
  budgetIconUrl: textOrNull,
  /** The category is part of the customer's budget. */
  budgetSelected: types.optional(types.boolean, false),
  budgetSelectedIconUrl: textOrNull,
});

export type Category = SnapshotOut<typeof CategoriesList>;

/** The categories of one kind of money movement. */
export const IncInvExpList = types.model('IncInvExpList', {
  title: textOrNull,
  intro: textOrNull,
  description: textOrNull,
  budgetExist: types.optional(types.boolean, false),
  categories: types.array(CategoriesList),
});

export const CatList = types.model('CatList', {
  income: types.optional(IncInvExpList, {}),
  investment: types.optional(IncInvExpList, {}),
  expense: types.optional(IncInvExpList, {}),
  accountNumber: types.optional(types.string, ''),
});

const CatalogueModel = types.array(CatList);

const PickerModel = types.model('BudgetStep2', {
  ...pickerTexts,
  categories: listOf(CategoriesList),
});

/** The category catalogue of every account, and what the budget wizard's second step offers. */
export const CategoryListModel = types
  .model('CategoryList', {
    data: CatalogueModel,
    budgetCategories: types.optional(IncInvExpList, {}),
    budgetStep2: types.optional(PickerModel, {}),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .views(self => ({
    /** The categories of the customer's budget; without one, those that the bank suggests. */
    get covered(): readonly Category[] {
      const { categories = [] } = getSnapshot(self.budgetStep2);
      return categories.filter(({ budgetSelected }) => budgetSelected);
    },
  }))
  .actions(self => ({
    getAllData(catalogue: SnapshotIn<typeof CatalogueModel>) {
      self.data = cast(catalogue);
    },
    saveBudgetStep2({ title, intro, categories }: SnapshotOut<typeof IncInvExpList>) {
      self.budgetStep2 = cast({
        title: title ?? undefined,
        intro: intro ?? undefined,
        categories: [...categories],
      });
    },
    saveCatError(error = '') {
      self.error = error;
    },
  }))
  .actions(self => ({
    saveCatalogue(catalogue: SnapshotIn<typeof CatalogueModel>) {
      self.getAllData(catalogue);
      const all = self.data.find(account => account.accountNumber === 'allAccounts');
      if (all) self.saveBudgetStep2(getSnapshot(all.expense));
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.categoryList, {
      read: ({ catList = [] }) => fitting(CatalogueModel, catList),
      save: self.saveCatalogue,
      saveError: self.saveCatError,
    }),
  )
  .actions(self => ({
    getDataFromApi: () => self.bank.loadSlowly(),
    outdate: () => self.getAllData([]),
  }));
