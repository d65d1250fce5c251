/*
 * Runs raw rows of the bank through readAvailableTransactions and compares both menus with what is
 * expected. The keys are joined by spaces, so a case fails on a wrong order as well as on a
 * missing or extra entry.
 */
import { expect, test } from 'vitest';
import { readAvailableTransactions } from '../../core/records';
import { holdingActions, moreActions } from './holdingActions';

test('the menu of a holding has what the bank allows, and plans to stop at its end', () => {
  // 'Y' is not enough for Sell, which wants a yes in upper or lower case, yet it is enough for
  // Switch. More appears just when its own sheet has something in it.
  const cases: [allowed: object, hasPlans: boolean, menu: string, more: string][] = [
    [{}, false, '', ''],
    [{}, true, 'StopTransactions', ''],
    [{ SCM_RED_AVAILABLE: 'Yes' }, true, 'Sell StopTransactions', ''],
    [{ SCM_RED_AVAILABLE: 'Y', SCM_SWP_AVAILABLE: 'no' }, false, '', ''],
    [{ PurchaseAllowed: 1 }, false, 'Lumpsum More', 'FIP'],
    [{ SIPAllowed: true, SCM_STP_AVAILABLE: true }, false, 'Sip More', 'STP'],
    [
      {
        SIPAllowed: true,
        PurchaseAllowed: true,
        SCM_RED_AVAILABLE: 'YES',
        SCM_STP_AVAILABLE: 'yes',
        SCM_SWITCH_OUT_AVAILABLE: 'Y',
        SCM_SWP_AVAILABLE: 'yes',
      },
      true,
      'Sip Lumpsum Sell More StopTransactions',
      'FIP Switch STP SWP',
    ],
  ];
  for (const [row, hasPlans, menu, more] of cases) {
    const allowed = readAvailableTransactions(row);
    const keys = holdingActions({ allowed, hasPlans }).map(({ key }) => key);
    expect(keys.join(' ')).toBe(menu);
    expect(
      moreActions(allowed)
        .map(({ page }) => page)
        .join(' '),
    ).toBe(more);
  }
});
