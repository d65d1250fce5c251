import { type SnapshotOut, types } from 'mobx-state-tree';
import { readRecord } from '../../common/reading';
import { settings } from './settings';

/** The customer record with every member that the host sent; it is the body of each secure request. */
export type UserRecord = Readonly<Record<string, unknown>>;

const text = types.optional(types.string, '');

/** What the program itself reads of the customer record. */
export const UserDataModel = types.model('userData', {
  userId: text,
  mobile: text,
  channel: text,
  userSegment: text,
  secreteKey: text,
  loginStatus: text,
  FedID: text,
  clientID: text,
});

export type UserData = SnapshotOut<typeof UserDataModel>;

/** The record of the start prop. An unreadable one names nobody, never the fallback customer. */
export function readUserRecord(userdata: string = settings.fallbackUserData): UserRecord {
  return readRecord(userdata) ?? {};
}

/** The members that the program reads; one that isn't a text counts as not sent. */
export function typedUserData(record: UserRecord): Partial<UserData> {
  const known = Object.keys(UserDataModel.properties).filter(
    name => typeof record[name] === 'string',
  );
  return Object.fromEntries(known.map(name => [name, record[name]]));
}
