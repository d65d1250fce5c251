import { expect, test } from 'vitest';
import { getThemeColors } from '../theme';
import { inkOn } from './look';

test.each([
  ['DF', '#1f2733', '#ffffff'],
  ['PB', '#ffffff', '#ffffff'],
  ['Wealth', '#ffffff', '#ffffff'],
  ['GPC', '#1f2733', '#ffffff'],
])(
  'in the segment "%s" everybody can read what stands on its colours',
  (segment, first, second) => {
    const { primaryColor, secondaryColor } = getThemeColors(segment);
    expect([inkOn(primaryColor), inkOn(secondaryColor)]).toEqual([first, second]);
  },
);
