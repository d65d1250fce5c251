import { expect, test } from 'vitest';
import { leaveNotes, openTestPhone } from '../../common/testPhone';
import { Globals, restartSession, sessionRecalled } from './session';

const followed = { clientCode: 'MF1', keys: ['buy'] };

test.each([
  ['orders', [{}, 'MF1'], ['MF1']],
  ['followedAdvice', [{ clientCode: 'MF1' }, followed], [followed]],
] as const)(
  'of the %s that the phone has kept, each counts that can be read',
  async (fact, left, known) => {
    openTestPhone();
    await leaveNotes('funds 1', fact, [...left]);
    restartSession();
    restartSession('asha');
    await sessionRecalled();
    expect(Globals[fact].all()).toEqual(known);
  },
);
