import { textsOf } from '../../../common/reading';
import { DEFAULT_API_CONFIG } from '../gateway/endpoints';
import type { DecryptedResponse, SecureOperation } from '../gateway/secureRequest';
import { settings } from '../settings';

/** The text of a failure that the bank doesn't explain. */
export const generalMessage = 'Something went wrong, please try again.';

/** "other" is a reply that neither brings what was asked for nor refuses it. */
export type Verdict = 'success' | 'refusal' | 'other';

type OutdatedStore =
  | 'AccountWiseSummary'
  | 'AllTransactionList'
  | 'CategoryList'
  | 'CategoryWiseGraphSummary'
  | 'spendingStore';

/** A secure request together with what its outcomes do to the error text of its store. */
export interface SecureLoad extends SecureOperation {
  /** The error text is cleared as the request goes out. */
  clearsError?: boolean;
  /** A failed exchange leaves its kind as the error text. */
  showsProblem?: boolean;
  judge?: (reply: DecryptedResponse) => Verdict;
  /** The error text after an "other" or an empty reply; left out, the text stays as it is. */
  otherText?: (reply: DecryptedResponse | undefined) => string | undefined;
  /** It changes something at the bank: the stores whose records of it are old then. */
  makesOld?: readonly OutdatedStore[];
}

const { API } = DEFAULT_API_CONFIG;
const { generalRequestKey, spendingRequestKey, serviceRequestKey, accountsRequestKey } = settings;

/** A year of the customer's money: a slow line takes minutes to bring it. */
const timeout = 3 * 60_000;

export const secureLoads = {
  curated: {
    requestKey: generalRequestKey,
    url: API.curatedForYou.url,
    tag: 'Tovrix',
    clearsError: true,
  },
  profile: {
    requestKey: generalRequestKey,
    url: API.profile.url,
    tag: 'profile',
    clearsError: true,
    showsProblem: true,
  },
  spending: {
    requestKey: spendingRequestKey,
    url: API.spending.url,
    tag: 'spending',
    clearsError: true,
  },
  service: {
    requestKey: serviceRequestKey,
    url: API.service.url,
    tag: 'service',
    clearsError: true,
    otherText: reply => (reply?.statusCode === 500 ? refusalText(reply) : undefined),
  },
  allTransactions: {
    requestKey: generalRequestKey,
    url: API.allTransaction.url,
    tag: 'getAllTransaction',
    timeout,
    clearsError: true,
  },
  upcomingTransactions: {
    requestKey: serviceRequestKey,
    url: API.upcomingTransactionList.url,
    tag: 'service',
    clearsError: true,
  },
  accountWiseSummary: {
    requestKey: generalRequestKey,
    url: API.accountWiseTxns.url,
    tag: 'accountWise',
    timeout,
    clearsError: true,
    showsProblem: true,
  },
  budget: {
    requestKey: generalRequestKey,
    url: API.budget.url,
    tag: 'profile',
    otherText: refusalText,
  },
  saveBudget: {
    requestKey: generalRequestKey,
    url: API.budget.saveUrl,
    tag: 'profile',
    otherText: () => generalMessage,
    makesOld: ['spendingStore', 'AccountWiseSummary', 'CategoryList'],
  },
  categoryGraph: {
    requestKey: generalRequestKey,
    url: API.categoryWiseGraphDataList.url,
    tag: 'CatGraph',
    timeout,
    clearsError: true,
  },
  categoryList: {
    requestKey: serviceRequestKey,
    url: API.categoryList.url,
    tag: 'service',
    showsProblem: true,
    judge(reply) {
      if (reply.errorCode) return 'refusal';
      return reply.catList || reply.statusCode === 200 ? 'success' : 'other';
    },
    otherText: reply => (reply ? refusalText(reply) : ''),
  },
  allAccounts: {
    requestKey: accountsRequestKey,
    url: 'getAllAccounts',
    tag: 'service',
    judge({ statusCode, allAccounts }) {
      const listed = Array.isArray(allAccounts) && allAccounts.length > 0;
      return statusCode === 200 && listed ? 'success' : 'other';
    },
  },
  moveTransactions: {
    requestKey: generalRequestKey,
    url: API.categoryList.saveUrl,
    tag: 'move transaction info ',
    otherText: wordsOf,
    makesOld: ['AllTransactionList', 'CategoryWiseGraphSummary', 'AccountWiseSummary'],
  },
} satisfies Record<string, SecureLoad>;

/** How most operations say that they were carried out. */
export function usualVerdict({ statusCode, errorCode }: DecryptedResponse): Verdict {
  if (statusCode !== 200) return 'other';
  return errorCode ? 'refusal' : 'success';
}

/** The bank's words for a refusal. */
export function refusalText(reply: DecryptedResponse | undefined): string {
  return wordsOf(reply) || generalMessage;
}

function wordsOf(reply: DecryptedResponse | undefined): string {
  return textsOf(reply?.message, 'shortMessage').shortMessage;
}
