import { expect, test } from 'vitest';
import type { Nominee } from '../../core/records';
import {
  hasShareLeft,
  isNomineeComplete,
  lacksNominee,
  newNominee,
  nominationAnswer,
  shareFault,
  withNominee,
} from './nominees';

const sharing = (...shares: string[]): Nominee[] =>
  shares.map((NomineeShare, index) => ({
    NomineeSrno: index + 1,
    NomineeName: `Nominee ${index + 1}`,
    NomineeShare,
  }));

test('a share is a number above 0, and all of them come to 100 exactly', () => {
  const cases: [others: Nominee[], share: string, fault?: string][] = [
    [sharing('60'), '50', 'Max share can be 40%'],
    [sharing('60'), '40'],
    [sharing('50', '30'), '10', 'Share of this nominee should be 20%'],
    [sharing('33.33', '33.33'), '33.33', 'Share of this nominee should be 33.34%'],
    [sharing('33.33', '33.33'), '33.34'],
    [sharing('33.33', '33.33'), '33.35', 'Max share can be 33.34%'],
    [[], '33.33'],
    [[], '0', 'Share cannot be 0%'],
    [[], '', 'Share cannot be 0%'],
    [[], '-5', 'Share cannot be 0%'],
    [[], '50x', 'Please enter valid share amount'],
    [[], 'half', 'Please enter valid share amount'],
  ];
  for (const [others, share, fault] of cases) expect(shareFault(share, others), share).toBe(fault);
});

test('another nominee is asked for while something is left to inherit', () => {
  const states = [[], ['60'], ['33.3', '33.3'], ['33.33', '33.33', '33.34'], ['100'], ['?']].map(
    shares => [hasShareLeft(sharing(...shares)), lacksNominee(sharing(...shares))],
  );
  expect(states).toEqual([
    [true, false],
    [true, true],
    [true, true],
    [false, false],
    [false, false],
    [false, false],
  ]);
});

test('a minor needs a guardian, and one guardian serves all', () => {
  const adult = {
    ...newNominee([]),
    NomineeName: 'Rohan',
    NomineeShare: '60',
    NomineeAddress: 'Pune',
  };
  expect(isNomineeComplete(adult, [])).toBe(true);
  expect(isNomineeComplete({ ...adult, NomineeAddress: ' ' }, [])).toBe(false);
  expect(isNomineeComplete({ ...adult, isMinor: 'Yes' }, [])).toBe(false);
  const guardian = {
    GuardianName: 'Leela',
    GuardianPan: 'ABCDE1234F',
    GuardianRelationship: 'Niece',
    GuardianAddress: 'Pune',
  };
  const minor = {
    ...adult,
    ...guardian,
    isMinor: 'Yes' as const,
    bornOn: '2020-02-29',
    NomineerelationShip: 'Daughter',
  };
  expect(isNomineeComplete(minor, [])).toBe(true);
  expect(isNomineeComplete({ ...minor, bornOn: '' }, [])).toBe(false);
  expect(isNomineeComplete({ ...minor, GuardianPan: 'ABCDE12345' }, [])).toBe(false);
  expect(newNominee(withNominee([], minor))).toMatchObject(guardian);
  expect(withNominee([], { ...minor, isMinor: 'No' })[0]).not.toHaveProperty('GuardianName');
});

test('a new nominee takes a number that no other has', () => {
  const registered = sharing('20', '20', '20').filter(({ NomineeSrno }) => NomineeSrno !== 2);
  const numbers = withNominee(registered, newNominee([])).map(nominee => nominee.NomineeSrno);
  expect(numbers).toEqual([1, 3, 2]);
});

test('the question starts with what the order would do', () => {
  const registered = {
    nomineeDetails: sharing('100'),
    existingNomineeDetails: sharing('100'),
    wantNomination: true,
    applyExistingNominee: true,
  };
  expect(nominationAnswer(registered)).toBe('Yes');
  expect(nominationAnswer({ ...registered, nomineeDetails: [] })).toBe('No');
  expect(nominationAnswer({ ...registered, wantNomination: false })).toBe('No');
});
