import type { TransactionKind } from '../../../src/finance/core/stores/AllTransactionList';

/** A customer of the simulated bank, as the host app and the back end know them. */
export interface Customer {
  record: Record<
    'userId' | 'mobile' | 'channel' | 'secreteKey' | 'loginStatus' | 'FedID' | 'clientID',
    string
  >;
  accounts: { accountNumber: string; accountType: string }[];
  /** A monthly budget that was set some months ago. */
  budget?: { total: number; monthsAgo: number };
  /** Left out, the bank has none for this customer. */
  score?: number;
  /** How much of the usual amounts this customer earns, spends and invests. */
  share?: Partial<Record<TransactionKind, number>>;
}

const savings = { accountNumber: '50100044417821', accountType: 'Savings Account' };
const card = { accountNumber: '4375518800126034', accountType: 'Credit Card' };
const wallet = { accountNumber: 'DW98200123456', accountType: 'Dunsela Wallet' };

function recordOf(userId: string, mobile: string): Customer['record'] {
  return {
    userId,
    mobile,
    channel: 'HLN',
    secreteKey: `secret-of-${userId}`,
    loginStatus: 'logged_in',
    FedID: `FED-${userId}`,
    clientID: `CL-${userId}`,
  };
}

/** The first one is started when nobody is named. */
export const customers = {
  asha: { record: recordOf('ASHA01', '9820012345'), accounts: [savings, card, wallet], score: 72 },
  ravi: {
    record: recordOf('RAVI02', '9820054321'),
    accounts: [{ ...savings, accountNumber: '50100077700042' }, card],
    budget: { total: 48000, monthsAgo: 11 },
    score: 90,
  },
  meera: {
    record: recordOf('MEERA03', '9820098765'),
    accounts: [{ ...savings, accountNumber: '50100012300077' }],
    score: 20.5,
  },
  /** Has spent more than came in, on every day of the month. */
  overspender: {
    record: recordOf('KABIR04', '9820011111'),
    accounts: [{ ...savings, accountNumber: '50100055500014' }, card],
    score: 54,
    share: { income: 0.2, expense: 1.6 },
  },
  /** Has spent more than planned, and still saved more than usual. */
  overBudget: {
    record: recordOf('NILA07', '9820044444'),
    accounts: [{ ...savings, accountNumber: '50100099900047' }, wallet],
    budget: { total: 3000, monthsAgo: 2 },
    score: 66,
    share: { expense: 0.6 },
  },
  /** Has months from before the budget, too. */
  recentBudget: {
    record: recordOf('TARA08', '9820055555'),
    accounts: [{ ...savings, accountNumber: '50100022200048' }, card],
    budget: { total: 48000, monthsAgo: 3 },
    score: 81,
  },
  withoutIncome: {
    record: recordOf('LEELA05', '9820022222'),
    accounts: [{ ...savings, accountNumber: '50100066600025' }],
    score: 0,
    share: { income: 0, expense: 0.4, investment: 0 },
  },
  withoutScore: {
    record: recordOf('DEV06', '9820033333'),
    accounts: [{ ...savings, accountNumber: '50100088800036' }, wallet],
  },
} satisfies Record<string, Customer>;

export function customerNamed(name: string): Customer {
  return (customers as Record<string, Customer>)[name] ?? customers.asha;
}
