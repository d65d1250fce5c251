import { type SnapshotOut, types } from 'mobx-state-tree';
import { readRecord, textsOf } from '../../common/reading';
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

const members = Object.keys(UserDataModel.properties) as (keyof UserData)[];

/**
 * The record of the start prop; nothing when it can't be read, or when a record or a list stands where the
 * program reads a text. Only a start without any is the fallback customer.
 */
export function readUserRecord(
  userdata: unknown = settings.fallbackUserData,
): UserRecord | undefined {
  const record = readRecord(userdata);
  const isUnfit = members.some(name => typeof (record?.[name] ?? '') === 'object');
  return isUnfit ? undefined : record;
}

/** The members that the program reads, as texts; one that wasn't sent is empty. */
export function typedUserData(record: UserRecord): UserData {
  return textsOf(record, ...members);
}
