import { beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from './api';
import { saveRole, turnToOtherSide } from './role';
import { rentSession, restartRentSession } from './session';
import { rentStore } from './store';

/** Answers the requests in the order that a test wants. */
let answers: (() => void)[];

beforeEach(() => {
  restartRentSession();
  rentStore.restart();
  answers = [];
  vi.spyOn(RentApi, 'updateProfile').mockImplementation(
    () => new Promise(resolve => answers.push(() => resolve({ ended: 'done', body: {} }))),
  );
});

test('a role that is saved late leaves the side of the screen that was opened meanwhile', async () => {
  for (const [isInFront, isTenant] of [
    [false, true],
    [true, false],
  ]) {
    const saving = saveRole({ tagging: 'LNT' }, () => isInFront === true);
    answers.pop()?.();
    await saving;
    expect(rentStore.read()).toMatchObject({ tagging: 'LNT', isTenant });
  }
});

test('a role that is saved late leaves the side that the customer has chosen meanwhile', async () => {
  const saving = saveRole({ tagging: 'LNT' });
  turnToOtherSide();
  turnToOtherSide();
  answers.pop()?.();
  await saving;
  expect(rentStore.read()).toMatchObject({ tagging: 'LNT', isTenant: true });
});

test('of two roles the one chosen last counts, whichever answer comes last', async () => {
  const savings = [saveRole({ tagging: 'TNT' }), saveRole({ tagging: 'LRD' })];
  for (const answer of answers.reverse()) answer();
  await Promise.all(savings);
  expect(rentSession.user.tagging).toBe('LRD');
  expect(rentStore.read().tagging).toBe('LRD');
});
