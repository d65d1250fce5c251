import type { StartRecord } from '../../../src/shell/startRecord';
import type { StartChoice } from '../choice';
import { cabCustomers } from './cabCustomers';
import { railCustomers } from './railCustomers';
import { type Customer, current, rentCustomers, savings } from './rentCustomers';

/** The customers of the travel-and-rent program. The back ends know them by the same names. */
const customers: Record<string, Customer> = {
  tenant: {
    userId: 'TENANT01',
    userName: 'Asha Verma',
    email: 'asha.verma@example.com',
    mobileNo: '9820012345',
    accounts: [current, savings],
  },
  ...rentCustomers,
  ...railCustomers,
  ...cabCustomers,
};

export const customerNames = Object.keys(customers);
export const segments = ['DF', 'PB', 'WM', 'Wealth', 'GPC', 'NRI'];

/** The start record as the host app hands it over: JSON text on Android, a record on iOS. */
export function startProps(choice: StartChoice): object {
  const record = startRecord(choice);
  return { intentData: choice.os === 'ios' ? record : JSON.stringify(record) };
}

export function startRecord(choice: StartChoice): StartRecord {
  return {
    ...(customers[choice.customer] ?? namesake(choice.customer)),
    targetType: choice.target,
    from: choice.from,
    customerSegment: choice.segment,
    bayUserId: 'BAY7700123',
    token: 'host-session-token',
    fcmId: 'push-id',
    versionNo: '11.2.0',
    accTypeLabels: { SBA: 'Savings Account', CCA: 'Current Account' },
    ...(choice.from === 'KALVO' && businessSession),
  };
}

/** Somebody else, of whom only the tests know. */
const namesake = (userId: string) => ({ ...customers.tenant, ...(userId && { userId }) });

const businessSession: StartRecord = {
  corpID: 'CORP4411',
  sessionKey: 'business-session',
  deviceUuid: '0d3f6c1e',
  appName: 'KALVO',
  deviceToken: 'device-token',
  mpinRefNr: 'MPIN77',
  deviceId: 'DEV-1',
  wlDeviceId: 'WL-1',
  tokenId: 'TOKEN-1',
  aliasName: 'verma-traders',
};
