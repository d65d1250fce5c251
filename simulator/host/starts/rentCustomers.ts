import type { StartRecord } from '../../../src/shell/startRecord';

export type Customer = Pick<StartRecord, 'userId' | 'userName' | 'email' | 'mobileNo' | 'accounts'>;

export const savings = {
  accNo: '50100012345678',
  accType: 'SBA',
  accountName: 'Savings',
  fsId: 'FS001',
};
export const current = {
  accNo: '50200087654321',
  accType: 'CCA',
  accountName: 'Current',
  fsId: 'FS002',
};

/** Beside "tenant", who rents a flat. What the rent server knows of them stands under the same names. */
export const rentCustomers: Record<string, Customer> = {
  /** Owns five properties, of which two are let. */
  owner: {
    userId: 'OWNER01',
    userName: 'Rohan Mehta',
    email: 'rohan.mehta@example.com',
    mobileNo: '9820054321',
    accounts: [savings, current],
  },
  /** Rents a flat and lets a shop. */
  both: {
    userId: 'BOTH01',
    userName: 'Kavya Nair',
    email: 'kavya.nair@example.com',
    mobileNo: '9820077777',
    accounts: [current, savings],
  },
  /** Rents a flat from two sisters, and a garage whose landlord isn't known. */
  subtenant: {
    userId: 'SUB01',
    userName: 'Ishaan Bose',
    email: 'ishaan.bose@example.com',
    mobileNo: '9820033333',
    accounts: [savings, current],
  },
  /** Has never used the rent feature. */
  newcomer: {
    userId: 'NEW01',
    userName: 'Dev Sharma',
    email: 'dev.sharma@example.com',
    mobileNo: '9820011111',
    accounts: [savings],
  },
  /** Of him the host sends facts of wrong kinds. */
  garbled: {
    userId: 'GARBLED01',
    userName: { first: 'Om' },
    email: 7,
    mobileNo: null,
    accounts: [null, { accNo: {}, accType: 'SBA' }],
  } as unknown as Customer,
  withoutSavings: {
    userId: 'CURRENT01',
    userName: 'Leela Iyer',
    email: 'leela.iyer@example.com',
    mobileNo: '9820022222',
    accounts: [current],
  },
};
