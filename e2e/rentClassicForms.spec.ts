import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, requestsTo, startProgram } from './phone';
import { button, fill, lastBody, press, pressTwiceOn } from './rentRoad';

test('a charge beside the rent needs a name', async ({ page }) => {
  await startProgram(page, { program: 'Sample', target: 'rentWidgets' });
  await press(page, 'New charge');
  const name = page.getByLabel('Name of the charge');
  await name.fill('');
  await press(page, 'ADD');
  await answerAlert(page, 'Property charges should not be blank.', 'OK');
  await name.fill('Parking');
  await page.getByRole('checkbox', { name: 'Frequency Required?' }).click();
  await press(page, 'ADD');
  await expect(page.getByText('Said: Parking true false')).toBeAttached();
});

/** Picks a row of a classic picker. */
async function choose(page: Page, picker: string, row: string) {
  await page.getByRole('combobox', { name: picker, exact: true }).last().click();
  await page.getByRole('radio', { name: row }).click();
}

/** Picks a day of a month that lies so many ahead of the one shown. */
async function pickDay(page: Page, label: string, day: string, months = 0) {
  await page
    .getByRole('button', { name: new RegExp(`^${label}`) })
    .last()
    .click();
  for (let month = 0; month < months; month += 1) await press(page, 'Next month');
  await press(page, day);
  await press(page, 'Confirm');
}

/** A record out of the list that the bank has sent last. */
async function listed(page: Page, path: string, list: string, name: string) {
  const [request] = (await requestsTo(page, path)).slice(-1);
  const records: { name: string }[] = JSON.parse(request?.reply ?? '{}').body[list];
  return records.find(record => record.name === name);
}

test('a property is added once its PIN code has a place, changed, and deleted when that is confirmed', async ({
  page,
}) => {
  await startProgram(page, { customer: 'tenant', at: '2024-01-01T10:00:00+05:30' });
  await button(page, 'Add Property').waitFor();
  await openRoute(page, 'FormProperty');
  await fill(page, {
    'Name of Property': 'ABC Heights',
    Address: '12 MG Road',
    'Rent amount': '10000',
    Pincode: '990001',
  });
  await answerAlert(page, 'Please enter valid pincode', 'OK');
  await choose(page, 'Type of Property', 'Residential');
  await choose(page, 'Frequency', 'Quarterly');
  await press(page, 'SAVE');
  await answerAlert(page, /Invalid Input\s*Please enter valid pincode./, 'OK');
  await pickDay(page, 'Agreement Start Date', '2 January 2024');
  await pickDay(page, 'Agreement End Date', '1 April 2024', 3);
  await pickDay(page, 'Due Date', '5 January 2024');

  // The press waits for the place of the PIN code.
  await answerNext(page, 'getPincodeData', { delay: 300 });
  await fill(page, { Pincode: '560001' });
  await press(page, 'SAVE');
  await answerAlert(page, 'should be 3 months', 'OK');
  await pickDay(page, 'Agreement End Date', '2 April 2024');
  await pressTwiceOn(button(page, 'SAVE'));
  await expect(button(page, 'Add Property')).toBeVisible();
  expect(await requestsTo(page, 'addProperty')).toHaveLength(1);
  expect(await lastBody(page, 'addProperty')).toMatchObject({
    type: 'r',
    city: 'Bengaluru',
    aggrementEndDt: '2024-04-02',
    payFrequency: 'QT',
    user_role: 'TNT',
    additionalCharges: [],
  });

  const added = await listed(page, 'addProperty', 'property', 'ABC Heights');
  await openRoute(page, 'UpdateProperty', { rProperties: added });
  await fill(page, { 'Rent amount': '12000' });
  await press(page, 'UPDATE');
  await answerAlert(page, 'Property Details updated successfully', 'OK');
  expect(await lastBody(page, 'updateProperties')).toMatchObject({
    rentAmount: '12000',
    city: 'Bengaluru',
  });

  await openRoute(page, 'UpdateProperty', { rProperties: added });
  await press(page, 'DELETE');
  await answerAlert(page, 'Delete Property?', 'Cancel');
  expect(await requestsTo(page, 'deleteProperty')).toHaveLength(0);
  await press(page, 'DELETE');
  await answerAlert(page, 'Delete Property?', 'Ok');
  await expect(button(page, 'Add Property')).toBeVisible();
  expect(await requestsTo(page, 'deleteProperty')).toHaveLength(1);
});
