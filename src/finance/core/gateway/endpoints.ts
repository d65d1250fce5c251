import { sampleByMerchant } from '../samples/merchantOrder';
import { settings } from '../settings';

export interface Endpoint {
  /** What stub mode answers. Samples are big, so they are read only when one is asked for. */
  sample: () => Promise<{ default: unknown }>;
  url: string;
  /** The saving operation that goes with the loading one. */
  saveUrl?: string;
}

const url = `${settings.gatewayBaseUrl}/api/plentora2/v1`;

export const DEFAULT_API_CONFIG = {
  url,
  /** "stub" answers the loads of the `Api` from the samples; secure requests always go out. */
  API_MODE: 'stub' as 'stub' | 'live',
  API: {
    curatedForYou: {
      sample: () => import('../samples/curatedForYou.json'),
      url: `${url}/getTovrix`,
    },
    profile: {
      sample: () => import('../samples/profile.json'),
      url: `${url}/getProfileInfo`,
    },
    spending: {
      sample: () => import('../samples/spending.json'),
      url: `${url}/getAnalysis`,
    },
    budgetStep1: {
      sample: () => import('../samples/budgetStep1.json'),
      url: `${url}/budgetStep1`,
    },
    budgetStep2: {
      sample: () => import('../samples/budgetStep2.json'),
      url: `${url}/budgetStep2`,
    },
    service: {
      sample: () => import('../samples/service.json'),
      url: `${url}/getServiceRecommendation`,
    },
    allTransaction: {
      sample: () => import('../samples/allTransaction.json'),
      url: `${url}/getAllTransactions`,
    },
    allTransaction_Merchant_atoz: {
      sample: () => sampleByMerchant(1),
      url: `${url}/allTransaction_Merchant_atoz`,
    },
    allTransaction_Merchant_ztoa: {
      sample: () => sampleByMerchant(-1),
      url: `${url}/allTransaction_Merchant_ztoa`,
    },
    accountWiseTxns: {
      sample: () => import('../samples/accountWiseTxns.json'),
      url: `${url}/getAccountWiseSummary`,
    },
    upcomingTransactionList: {
      sample: () => import('../samples/upcomingTransactionList.json'),
      url: `${url}/getUpcomingTransactions`,
    },
    categoryWiseGraphDataList: {
      sample: () => import('../samples/categoryWiseGraphDataList.json'),
      url: `${url}/getCatWiseGraphData`,
    },
    categoryList: {
      sample: () => import('../samples/categoryList.json'),
      url: `${url}/getCatList`,
      saveUrl: `${url}/moveTransaction`,
    },
    budget: {
      sample: () => import('../samples/budget.json'),
      url: `${url}/getCatBudgetDistribution`,
      saveUrl: `${url}/createUpdateBudget`,
    },
  } satisfies Record<string, Endpoint>,
};
