import { type Customer, savings } from './rentCustomers';

/** Customers who show what the tenant doesn't, when they book a train. */
export const railCustomers: Record<string, Customer> = {
  /** Has an account of every kind that can pay, and one without money. */
  traveller: {
    userId: 'RAIL01',
    userName: 'Rohan Verma',
    email: 'rohan.verma@example.com',
    mobileNo: '9820054321',
    accounts: [
      savings,
      { accNo: '50100000000000', accType: 'SBA', accountName: 'Empty', fsId: 'FS010' },
      { accNo: '50300011112222', accType: 'DUN', accountName: 'Dunsela', fsId: 'FS011' },
      { accNo: '4111222233334444', accType: 'CCR', accountName: 'Credit card', fsId: 'FS012' },
      { accNo: '50400099998888', accType: 'FL', accountName: 'Fenlowe', fsId: 'FS013' },
    ],
  },
  /** The rail operator doesn't know him yet, and he has no savings account. */
  newTraveller: {
    userId: 'RAIL02',
    userName: 'Meera Nair',
    email: 'meera.nair@example.com',
    mobileNo: '9820098765',
    accounts: [{ accNo: '50400077776666', accType: 'FL', accountName: 'Fenlowe', fsId: 'FS020' }],
  },
};
