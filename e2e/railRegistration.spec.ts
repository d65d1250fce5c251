import { expect, type Page, test } from '@playwright/test';
import { answerNext, openRoute, requestsTo } from './phone';
import {
  answerError,
  bodiesTo,
  bookClass,
  button,
  choose,
  enterBooking,
  field,
  priceTravellers,
  searchTrains,
  startRail,
} from './railRoad';

const next = (page: Page) => button(page, 'Next').last().click();

/** Types what only a person can read in the picture. */
async function readCaptcha(page: Page) {
  const told = (await requestsTo(page, 'getCaptcha')).at(-1)?.told ?? [];
  await field(page, 'Captcha').fill(told[0]?.slice(-4) ?? '');
}

/** As the loader leaves, it gives the focus back to the field that had it. */
const loaded = (page: Page) =>
  expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);

async function enterHome(page: Page) {
  await field(page, 'Address').first().fill('14 Lake Road');
  await field(page, 'Pincode').first().fill('110001');
  await expect(button(page, 'Post Office Connaught Place S.O')).toBeVisible();
  await loaded(page);
  await field(page, 'Phone').first().fill('0112345678');
}

/** From the travellers to the last page of the registration, the former two filled in. */
async function openAddresses(page: Page) {
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  const regForm = { userName: 'meera_nair', mobile: '9820098765', email: 'meera@example.com' };
  await openRoute(page, 'IRCTCAccountCreationStep3', { regForm });
  await expect(page.getByRole('img', { name: 'Captcha picture' })).toBeVisible();
}

test('a customer without an account at the operator registers one and books with it', async ({
  page,
}) => {
  await startRail(page, { customer: 'newTraveller' });
  await enterBooking(page);
  await button(page, 'Edit user id').click();
  await button(page, 'Click Here').click();

  await field(page, 'Username').fill('rohan_v');
  await field(page, 'Security Answer').fill('Bruno');
  await choose(page, /^Security Question/, 'What is your pet name?');
  await choose(page, /^Preffered Language/, 'English');
  await expect(page.getByText('Username not Available,choose different one')).toBeVisible();
  await next(page);
  await answerError(page, 'username not available');
  await field(page, 'Username').fill('meera_nair');
  await button(page, 'Check User Availability').click();
  await expect(page.getByText('Username is available')).toBeVisible();
  await next(page);

  await field(page, 'First Name').fill('Meera ');
  await field(page, 'Last Name').fill('Nair');
  await page.getByRole('radio', { name: 'Female' }).last().click();
  await page.getByRole('radio', { name: 'Single' }).click();
  await choose(page, /^Date Of Birth/, '3 July 2006');
  await choose(page, /^Occupation/, 'Student');
  await choose(page, /^Nationality/, 'Nepal');
  await field(page, 'Email Id').fill('meera.nair@example.com');
  await field(page, 'ISD - Mobile').fill('9820012345');
  await expect(page.getByText('Not available')).toBeVisible();
  await next(page);
  await answerError(page, 'mobile number not available');
  await field(page, 'ISD - Mobile').fill('9820098765');
  await next(page);

  await field(page, 'Address').fill('14 Lake Road');
  await field(page, 'Pincode').fill('560001');
  await expect(field(page, 'State')).toHaveValue('KARNATAKA');
  await choose(page, /^City/, 'Bangalore North');
  await expect(button(page, 'Post Office Vidhana Soudha S.O')).toBeVisible();
  await field(page, 'Phone').fill('011-23456789');
  await field(page, 'Captcha').fill('0000');
  await button(page, 'Submit').click();
  await answerError(page, 'Please enter valid captcha');
  await readCaptcha(page);
  await button(page, 'Submit').click();
  await expect(page.getByText('successfully registered')).toBeVisible();
  expect((await bodiesTo(page, '/register')).at(-1)).toEqual({
    userName: 'meera_nair',
    securityQuestion: '01',
    securityAns: 'Bruno',
    prefLanguage: 'en',
    firstName: 'Meera',
    lastName: 'Nair',
    gender: 'F',
    dob: '03-07-2006',
    martialStatus: 'U',
    occupation: '6',
    countryId: '94',
    nationalityId: '142',
    email: 'meera.nair@example.com',
    mobile: '9820098765',
    address: '14 Lake Road',
    pinCode: '560001',
    city: 'Bangalore North',
    state: 'KARNATAKA',
    landlineNumber: '1123456789',
    postOffice: 'Vidhana Soudha S.O',
    copyAddressResToOff: 'Y',
    captcha: expect.objectContaining({ captchaId: expect.any(String) }),
  });

  await button(page, 'Continue Booking').click();
  await expect(page.getByText('meera_nair')).toBeVisible();
  await field(page, 'Mobile').fill('9820098765');
  // A keyboard puts a blank after the address that it proposes.
  await field(page, 'Email').fill('meera.nair@example.com ');
  await priceTravellers(page);
  expect((await bodiesTo(page, 'avlFareenquiry')).at(-1)).toMatchObject({
    enquiryRequestDTO: {
      wsUserLogin: 'meera_nair',
      passengerList: [{ passengerName: 'Asha Verma' }],
    },
  });
});

test('an answer about a login typed before says nothing of the new one', async ({ page }) => {
  await startRail(page);
  await openRoute(page, 'IRCTCAccountCreationStep1');
  await answerNext(page, 'checkUserAvalibility', { delay: 5000 });
  await field(page, 'Username').fill('rohan_v');
  await field(page, 'Security Answer').fill('Bruno');
  await expect.poll(() => bodiesTo(page, 'checkUserAvalibility')).toHaveLength(1);
  await loaded(page);
  await field(page, 'Username').fill('meera_nair');
  await page.clock.runFor(6000);
  const taken = page.getByText('Username not Available,choose different one');
  await expect(taken).toHaveCount(0);
  await field(page, 'Username').fill('rohan_v');
  await expect(taken).toBeVisible();
});

test('an office is only told while it has an address of its own, and a lost answer is no failure', async ({
  page,
}) => {
  await startRail(page);
  await openAddresses(page);
  await enterHome(page);
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await readCaptcha(page);
  await button(page, 'Submit').click();
  await answerError(page, 'Enter Office address1');

  await field(page, 'Address').last().fill('1 MG Road');
  await choose(page, /^Country/, 'United States');
  const pincode = field(page, 'Pincode').last();
  await pincode.fill('560001');
  await expect(field(page, 'State').last()).toHaveValue('KARNATAKA');
  await pincode.fill('5600');
  await expect(field(page, 'State').last()).toHaveValue('');
  await pincode.blur();
  await answerError(page, 'Please enter valid pincode');
  await pincode.fill('110001');
  await expect(button(page, 'Post Office Connaught Place S.O')).toHaveCount(2);
  await loaded(page);
  await field(page, 'Phone').last().fill('0112345679');

  for (const connection of ['lost', 'broken'] as const) {
    await answerNext(page, '/register', { connection });
    await button(page, 'Submit').click();
    await answerError(page, 'your IRCTC account may have been created');
  }
  await page.getByRole('radio', { name: 'Yes', exact: true }).click();
  await answerNext(page, '/register', {
    delay: 3000,
    body: JSON.stringify({ status: { code: '000' }, data: { regFlag: true, status: 'Welcome' } }),
  });
  await button(page, 'Submit').click();
  await button(page, 'Submit').click({ force: true });
  await page.clock.runFor(4000);
  await expect(page.getByRole('dialog', { name: 'Registration' })).toContainText('Welcome');

  const [withOffice, , atHome, ...others] = await bodiesTo(page, '/register');
  expect(withOffice).toMatchObject({ copyAddressResToOff: 'N', off_CountryId: '215' });
  expect(atHome.copyAddressResToOff).toBe('Y');
  expect(Object.keys(atHome).filter(name => name.startsWith('off_'))).toEqual([]);
  expect(others).toEqual([]);

  await button(page, 'New Booking').click();
  await expect(button(page, 'Search Trains')).toBeVisible();
});
