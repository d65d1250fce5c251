import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { monthOf } from '../../../common/calendarMonths';
import { dayOf } from '../../../common/kolkata';
import { load, save } from '../../../common/storage';
import { openTestPhone } from '../../../common/testPhone';
import { startSession } from '../session';
import { openTestBank } from '../testBank';
import { setupRootStore } from './RootStore';

openTestPhone();

beforeEach(async () => {
  await savedRoot();
  openTestBank({ getProfileInfo: { statusCode: 200, description: 'Asha’s profile' } });
  await save('root', null);
});

afterEach(() => void vi.useRealTimers());

const asha = { userId: 'ASHA01' };

/** Saving waits for the end of the turn; a read comes after all writes before it. */
async function savedRoot() {
  await new Promise(resolve => setTimeout(resolve, 0));
  return (await load('root')) as { userId?: string; profileStore?: { error: string } } | null;
}

test('a customer’s data is there at the next start; another’s start finds none of it', async () => {
  const first = await setupRootStore(startSession(asha));
  await first.profileStore.getProfile();
  await savedRoot();

  const again = await setupRootStore(startSession(asha));
  expect(again.profileStore.profile.description).toBe('Asha’s profile');

  openTestBank();
  for (const record of [{ userId: 'RAVI02' }, { userId: '' }, {}]) {
    const other = await setupRootStore(startSession(record));
    expect(await other.profileStore.getProfile()).toEqual({ ended: 'failed' });
    expect(JSON.stringify(other)).not.toContain('Asha');
  }
});

test('what was saved in a former month shows in none after it', async () => {
  const itIs = (time: string) => vi.useFakeTimers({ now: new Date(time), toFake: ['Date'] });
  itIs('2026-05-31T23:50:00+05:30');
  const { profileStore } = await setupRootStore(startSession(asha));
  await profileStore.getProfile();
  await savedRoot();
  const description = async () =>
    (await setupRootStore(startSession(asha))).profileStore.profile.description;
  expect(await description()).toBe('Asha’s profile');
  itIs('2026-06-01T00:10:00+05:30');
  expect(await description()).toBeUndefined();
  // The program is still open, and a load fails.
  profileStore.saveProfileError('timeout');
  await savedRoot();
  expect(await description()).toBeUndefined();
});

test('an answer that comes after the customer has left changes and saves nothing', async () => {
  const session = startSession(asha);
  const store = await setupRootStore(session);
  const loading = store.profileStore.getProfile();
  session.ended = true;
  expect(await loading).toEqual({ ended: 'overtaken' });
  expect(store.profileStore.profile.description).toBeUndefined();
  expect(await savedRoot()).toBeNull();
});

test('several changes are saved as the last one left them', async () => {
  const store = await setupRootStore(startSession(asha));
  store.profileStore.saveProfileError('first');
  store.profileStore.saveProfileError('second');
  const root = await savedRoot();
  expect(root?.userId).toBe('ASHA01');
  expect(root?.profileStore?.error).toBe('second');
});

test.each([
  ['a member that no store declares', { unknown: 1, profileStore: { error: 'kept' } }, 'kept'],
  ['a wrong kind of value', { profileStore: { error: 'lost' }, curatedStore: { error: 7 } }, ''],
])('%s in what was saved', async (_, saved, error) => {
  await save('root', { ...asha, month: monthOf(dayOf()), ...saved });
  const store = await setupRootStore(startSession(asha));
  expect(store.profileStore.error).toBe(error);
});
