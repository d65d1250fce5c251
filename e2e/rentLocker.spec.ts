import { expect, type Page, test } from '@playwright/test';
import { answerAlert, answerNext, openRoute, pressBack, requestsTo, startProgram } from './phone';
import { field, lastBody, press } from './rentRoad';

const at = '2025-03-05T10:05:00+05:30';

async function openPage(page: Page, route: string) {
  await expect(page.getByText('Welcome Back!')).toBeVisible();
  await openRoute(page, route);
}

async function pick(page: Page, name: string, mimeType: string, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Select Document' }).click();
  await (await chooser).setFiles({ name, mimeType, buffer });
}

const savedFiles = (page: Page) => page.evaluate(() => window.simulator.files);

for (const [from, os, folder] of [
  ['Harlune', 'android', '/Download'],
  ['KALVO', 'ios', '/Documents'],
] as const) {
  test(`a document comes out of the locker as it went in, on ${from} and ${os}`, async ({
    page,
  }) => {
    await startProgram(page, { customer: 'tenant', from, os, at });
    await openPage(page, 'Locker');
    await expect(page.getByText('No Locker Data')).toBeVisible();
    const bytes = Buffer.from(Array.from({ length: 1_048_586 }, (_, index) => (index * 7) % 256));

    await press(page, 'ADD NEW DOCUMENT');
    await field(page, 'Document Title').fill('Rent agreement');
    await pick(page, 'agreement.pdf', 'application/pdf', bytes.subarray(1));
    await expect(page.getByText('agreement.pdf')).toBeVisible();
    await pick(page, 'larger.pdf', 'application/pdf', bytes);
    await expect(page.getByText('File size is larger than 1MB')).toBeVisible();
    await press(page, 'SAVE');
    await expect(page.getByText('2025-03-05 10:05')).toBeVisible();

    for (const _ of ['first', 'again']) {
      await press(page, 'Download Rent agreement');
      await answerAlert(page, `file downloaded to ${folder}/Rentagreement_`, 'OK');
    }
    const files = Object.entries(await savedFiles(page));
    expect(files.map(([path]) => path.replace(/\d+/, 'ID'))).toEqual([
      `${folder}/Rentagreement_ID.pdf`,
    ]);
    expect(Buffer.from(files[0]?.[1] ?? '', 'latin1').equals(bytes.subarray(1))).toBe(true);
  });

  test(`a statement of six months is saved, on ${from} and ${os}`, async ({ page }) => {
    await startProgram(page, { customer: 'tenant', from, os, at });
    await openPage(page, 'TxnHistory');
    await expect(page.getByRole('tab')).toHaveCount(from === 'Harlune' ? 3 : 2);
    await expect(page.getByText('2025-02-05', { exact: true })).toBeVisible();
    await page.getByRole('tab', { name: 'Detailed' }).click();
    await page.getByRole('radio', { name: 'Last 6 Month' }).click();
    const path = 'downloadPaymentPdf/2024-09-06/2025-03-05';
    await answerNext(page, path, { connection: 'unsent' });
    await press(page, 'Download pdf');
    await answerAlert(page, /Failure\s*File not downloaded. Please try after sometime/, 'OK');
    await answerNext(page, path, { connection: 'silent' });
    await press(page, 'Download pdf');
    await expect.poll(async () => (await requestsTo(page, path)).length).toBe(2);
    await page.clock.runFor(60_000);
    await answerAlert(page, /Failure\s*File not downloaded. Please try after sometime/, 'OK');
    expect(await savedFiles(page)).toEqual({});

    await press(page, 'Download pdf');
    await answerAlert(page, /Success\s*File downloaded successfully/, 'OK');
    const [[saved, content] = []] = Object.entries(await savedFiles(page));
    expect(saved).toMatch(
      new RegExp(`^${folder}/rent_payments_2024-09-06to2025-03-05_\\d{1,3}\\.pdf$`),
    );
    expect(content).toMatch(/^%PDF/);
  });
}

test('a failed upload says so, and a document goes only when the customer confirms it', async ({
  page,
}) => {
  await startProgram(page, { customer: 'owner', at });
  await answerNext(page, 'getDocument', { connection: 'lost' });
  await openPage(page, 'Locker');
  await expect(page.getByText('Your documents could not be loaded.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'ADD NEW DOCUMENT' })).toBeDisabled();
  await press(page, 'Retry');
  await expect(page.getByText('No Locker Data')).toBeVisible();
  const add = async (title: string) => {
    await press(page, 'ADD NEW DOCUMENT');
    await field(page, 'Document Title').fill(title);
    await pressBack(page);
    await pick(page, 'flat.png', 'image/png', Buffer.from('picture'));
    await press(page, 'SAVE');
  };
  await answerNext(page, 'uploadDocument', { connection: 'lost' });
  await add('Flat');
  await answerAlert(page, /Failure\s*Document may not be uploaded. Please check the list/, 'OK');
  await expect(page.getByText('Flat', { exact: true })).toBeVisible();
  await answerNext(page, 'uploadDocument', { body: { status: { code: '100' } } });
  await add('Garden');
  await answerAlert(page, /Failure\s*Document not uploaded. Please try after sometime/, 'OK');
  await expect(page.getByText('Garden', { exact: true })).toHaveCount(0);
  expect((await lastBody(page, 'uploadDocument')).documentContent).toBe(
    `data:image/png;base64,${btoa('picture')}`,
  );

  await answerNext(page, 'getDocumentById', { body: { status: { code: '100' } } });
  await press(page, 'Download Flat');
  await answerAlert(page, 'Download Failed', 'OK');
  await press(page, 'Delete Flat');
  await press(page, 'Cancel');
  expect(await requestsTo(page, 'deleteDocumentById')).toEqual([]);
  await press(page, 'Delete Flat');
  await answerNext(page, 'deleteDocumentById', { connection: 'gateway' });
  await press(page, 'OK');
  await answerAlert(page, 'Document may not be deleted. Please check the list', 'OK');
  await expect(page.getByText('No Locker Data')).toBeVisible();

  await answerNext(page, 'uploadDocument', { connection: 'silent' });
  await add('Terrace');
  // Until the sheet has left, the key is its own.
  await expect(field(page, 'Document Title')).toHaveCount(0);
  await page.getByText('Loading', { exact: true }).waitFor();
  await pressBack(page);
  await answerAlert(page, 'Document may not be uploaded. Please check the list', 'OK');
  await expect(page.getByText('Terrace', { exact: true })).toBeVisible();
});

test('on a small phone the customer sees beside the keyboard what a document lacks', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startProgram(page, { customer: 'owner', keyboard: 'shown', at });
  await openPage(page, 'Locker');
  await press(page, 'ADD NEW DOCUMENT');
  await field(page, 'Document Title').click();
  await press(page, 'SAVE');
  await expect(page.getByText('Enter document title')).toBeInViewport();
});
