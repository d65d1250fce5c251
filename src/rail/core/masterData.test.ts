import { expect, test } from 'vitest';
import { setValues } from './masterData';
import { RailData, restartRailData } from './session';

test('lists that came replace the former ones, under whichever name; others stay', () => {
  restartRailData();
  const list = (code: string) => [{ code, name: code }];
  const countries = [null, { id: '94', code: 'IN', name: 'India' }];
  setValues({ stations: list('NDLS'), language: list('en'), occupation: list('1'), countries });
  setValues({ languages: list('hi'), language: list('en'), occupations: [], other: 'ignored' });
  expect(RailData).toMatchObject({
    stations: list('NDLS'),
    languages: list('hi'),
    occupations: [],
    countries: [{ id: 94, code: 'IN', name: 'India' }],
    addressCountries: [{ id: 94, code: 'IN', name: 'India' }],
  });
  expect(RailData).not.toHaveProperty('other');
});
