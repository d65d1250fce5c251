import { expect, test } from 'vitest';
import { AppStyles } from './appStyles';
import { getThemeColors } from './theme';

test.each([
  ['PB', '#97291e', '#962926'],
  ['Wealth', '#000000', '#962926'],
  ['wealth', '#e77817', '#003366'],
  ['', '#e77817', '#003366'],
  ['constructor', '#e77817', '#003366'],
])('the segment "%s" has the colours %s and %s', (segment, primaryColor, secondaryColor) => {
  expect(getThemeColors(segment)).toEqual({ primaryColor, secondaryColor });
});

test('only what is drawn in the segment’s colours follows the segment', () => {
  AppStyles.init('#97291e', '#962926');
  const { styles, fStyles } = AppStyles;
  expect(fStyles.header.backgroundColor).toBe('#97291e');
  expect(fStyles.txtPrimaryBg.color).toBe('#97291e');
  expect(fStyles.txtPrimarySm.color).toBe('#e77817');
  expect(fStyles.txtSecondaryBg.color).toBe('#962926');
  expect(fStyles.txtSecondaryMd.color).toBe('#003366');
  expect(styles.bookBtn.backgroundColor).toBe('#962926');
  expect(styles.bookBtnDisabled.borderColor).toBe('#6b6b6b');
});
