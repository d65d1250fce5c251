import { expect, test } from 'vitest';
import { checkFolioMobValidation, checkFolioValidation } from './folios';
import { readFolioMobile } from './records';
import { Globals, sessionFacts } from './session';

const folios = (...numbers: string[]) => ({
  Data: numbers.map(FolioMobileNo => readFolioMobile({ FolioNumber: '1', FolioMobileNo })),
});

test('a one-time password needs a mobile number of ten digits in every folio', () => {
  const good = ['9820012345', '+919820012345', '09820012345', ' 98200 12345 '];
  const bad = ['98200 1234', 'x9820012345', '', '98200123456789012'];
  expect(good.filter(number => !checkFolioMobValidation(folios(number)))).toEqual([]);
  expect(bad.filter(number => checkFolioMobValidation(folios(number)))).toEqual([]);
  expect(checkFolioMobValidation(folios('9820012345', '12'))).toBe(false);
  expect(checkFolioMobValidation(folios())).toBe(false);
});

test('folios that share one number make it the number for passwords', () => {
  expect(checkFolioValidation(folios('9820012345', '9820099999'))).toBe(false);
  expect(Globals.FolioMobileNo).toBe('');
  expect(checkFolioValidation(folios('+919820012345', '98200 12345'))).toBe(true);
  expect(Globals.FolioMobileNo).toBe('9820012345');
});

test('the number for purchases comes without blanks, too', () => {
  expect(sessionFacts({ MobileNumber: '+91 98200 12345' }).MobileNumber).toBe('+919820012345');
});
