import { expect, type Page } from '@playwright/test';
import { requestsTo, type StartOptions, startProgram } from './phone';

/**
 * Starts personal finance, and waits until the home has the month's money, for which it asks twice. What a
 * test plans the bank to answer is then for the screens that open next.
 */
export async function startFinance(page: Page, start: StartOptions = {}) {
  await startProgram(page, { program: 'Plentora', ...start });
  await expect
    .poll(async () => {
      const requests = await requestsTo(page, 'getAnalysis');
      return requests.filter(({ reply }) => reply).length;
    })
    .toBe(2);
}
