import { type Customer, savings } from './rentCustomers';

/** Customers who show what others don't, when they take a cab. */
export const cabCustomers: Record<string, Customer> = {
  /** Has no account at the cab operator yet. */
  newRider: {
    userId: 'CAB01',
    userName: 'Nisha Rao',
    email: 'nisha.rao@example.com',
    mobileNo: '9820033333',
    accounts: [savings],
  },
  /** His cab is on its way when he opens the program. */
  waiting: {
    userId: 'CAB03',
    userName: 'Leela Menon',
    email: 'leela.menon@example.com',
    mobileNo: '9820055555',
    accounts: [savings],
  },
  /** Sits in a cab when he opens the program. */
  passenger: {
    userId: 'CAB02',
    userName: 'Farhan Ali',
    email: 'farhan.ali@example.com',
    mobileNo: '9820044444',
    accounts: [savings],
  },
};
