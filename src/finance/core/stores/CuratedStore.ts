import { cast, type SnapshotIn, type SnapshotOut, types } from 'mobx-state-tree';
import { typedUserData, UserDataModel, type UserRecord } from '../userData';
import { withEnvironment } from './environment';
import { ButtonModel, fitting, flag, listOf, maybe, number, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

export const exclusiveOffers = 'AVAIL EXCLUSIVE OFFERS';

const CuratedOfferModel = types.model('subItems', {
  productName: text,
  description: text,
  bckgImageUrl: text,
  button: maybe(ButtonModel),
});

const CuratedItemModel = types.model('items', {
  iconCatUrl: text,
  iconCatDetailUrl: text,
  heading: text,
  numberOfMoreProductsText: text,
  productName: text,
  description: text,
  button: maybe(ButtonModel),
  subCatIntro: text,
  subItems: listOf(CuratedOfferModel),
});

/** One group of offers, as a route's parameter carries it. */
export type CuratedItem = SnapshotOut<typeof CuratedItemModel>;

export const CuratedModel = types.model('Curated', {
  items: listOf(CuratedItemModel),
  /** The group that stands apart from the others. */
  availLoan: maybe(CuratedItemModel),
});

const yesOrNo = types.optional(types.enumeration(['N', 'Y']), 'N');

export const TovrixModel = types.model('Tovrix', {
  tovrixvalue: number,
  tovrixText: text,
  tovrixIconUrl: text,
  displayFlag: flag,
  pushYourTovrix: maybe(
    types.model('pushYourTovrix', {
      displayNudgeFlag: yesOrNo,
      displayContributorFlag: yesOrNo,
      overAllImpact: text,
      recentAdditions: listOf(types.model('recentAdditions', { itemText: text, impact: text })),
      subItems: listOf(
        types.model('subItems', {
          productName: text,
          description: text,
          backgroundImageUrl: text,
          button: maybe(ButtonModel),
        }),
      ),
    }),
  ),
  /** Where the dashboard scrolls to; the server knows nothing of it. */
  scrollToY: number,
});

const FaqQuestionModel = types.model('questions', { id: number, question: text, answer: text });

export const FaqModel = types.model('faq', {
  questions: listOf(FaqQuestionModel),
  knowMore: maybe(
    types.model('knowMore', { thumbUrl: text, icon: text, title: text, videoUrl: text }),
  ),
});

/** The score record of a reply, which holds the offers and the questions too. */
const ScoreReplyModel = TovrixModel.named('tovrix').props({
  curatedItemList: maybe(types.model('curatedItemList', { items: listOf(CuratedItemModel) })),
  FAQ: types.optional(FaqModel, {}),
});

type ScoreReply = SnapshotIn<typeof ScoreReplyModel>;

/** The engagement score, the offers picked for the customer, and the typed customer record. */
export const CuratedStoreModel = types
  .model('CuratedStore', {
    curatedForYou: types.optional(CuratedModel, {}),
    tovrix: types.optional(TovrixModel, {}),
    faq: types.optional(FaqModel, {}),
    error: types.optional(types.string, ''),
    userData: types.optional(UserDataModel, {}),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveCurated({ curatedItemList }: ScoreReply) {
      const items = curatedItemList?.items ?? [];
      self.curatedForYou = cast({
        items: items.filter(group => group.heading !== exclusiveOffers),
        availLoan: items.find(group => group.heading === exclusiveOffers),
      });
    },
    saveTovrix(score: ScoreReply) {
      self.tovrix = cast(score);
    },
    saveFaq({ FAQ = {} }: ScoreReply) {
      self.faq = cast(FAQ);
    },
    saveTovrixError(error: string) {
      self.error = error;
    },
    saveUserData(record: UserRecord) {
      self.userData = cast(typedUserData(record));
    },
    modifyFaqExpand(question: SnapshotOut<typeof FaqQuestionModel>, index: number) {
      self.faq.questions?.splice(index, 1, question);
    },
    updateScrollY(scrollToY: number) {
      self.tovrix.scrollToY = scrollToY;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.curated, {
      read: ({ tovrix }) => fitting(ScoreReplyModel, tovrix),
      save(score) {
        self.saveCurated(score);
        self.saveTovrix(score);
        self.saveFaq(score);
      },
      saveError: self.saveTovrixError,
    }),
  )
  .actions(self => ({
    getDataFromApi() {
      self.saveUserData(self.environment.session.userRecord);
      return self.bank.load();
    },
  }));
