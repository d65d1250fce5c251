import { cast, type SnapshotIn, type SnapshotOut, types } from 'mobx-state-tree';
import { recordOf } from '../../../common/reading';
import { typedUserData, UserDataModel, type UserRecord } from '../userData';
import { withEnvironment } from './environment';
import { ButtonModel, flag, listOf, maybe, number, text } from './records';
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

const OffersModel = types.model('curatedItemList', { items: listOf(CuratedItemModel) });

/** The score, the offers and the questions of a reply: one of them that doesn't fit spoils none of the others. */
function readScore(reply: unknown) {
  const tovrix = recordOf(reply);
  const { curatedItemList = {}, FAQ = {} } = tovrix ?? {};
  const score = TovrixModel.is(tovrix) ? tovrix : undefined;
  const offers = OffersModel.is(curatedItemList) ? curatedItemList : undefined;
  if (!score && !offers?.items) throw new TypeError('The reply has neither a score nor offers');
  return { score, offers, faq: FaqModel.is(FAQ) ? FAQ : undefined };
}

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
    saveCurated({ items = [] }: SnapshotIn<typeof OffersModel>) {
      self.curatedForYou = cast({
        items: items.filter(group => group.heading !== exclusiveOffers),
        availLoan: items.find(group => group.heading === exclusiveOffers),
      });
    },
    saveTovrix(score: SnapshotIn<typeof TovrixModel>) {
      self.tovrix = cast(score);
    },
    saveFaq(faq: SnapshotIn<typeof FaqModel>) {
      self.faq = cast(faq);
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
      read: ({ tovrix }) => readScore(tovrix),
      save({ score, offers, faq }) {
        if (offers) self.saveCurated(offers);
        if (score) self.saveTovrix(score);
        if (faq) self.saveFaq(faq);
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
