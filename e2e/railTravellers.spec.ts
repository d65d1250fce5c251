import { expect, test } from '@playwright/test';
import { answerAlert, answerNext, pressBack, saidAloud } from './phone';
import {
  answerError,
  bodiesTo,
  bookClass,
  button,
  choose,
  enterBooking,
  enterTraveller,
  field,
  priceBooking,
  priceTravellers,
  proceed,
  searchTrains,
  startRail,
  trainCard,
} from './railRoad';

test('a woman, a child without a berth and a small child are booked as the operator wants them', async ({
  page,
}) => {
  await startRail(page);
  await choose(page, /^Quota/, 'Ladies');
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  await enterTraveller(page, 'Asha Verma', '34');
  await choose(page, /^Berth Choice/, 'Lower');
  await button(page, 'Add adult (5+ Yrs)').click();
  await enterTraveller(page, 'Tara Verma', '8');
  await field(page, 'Name').click();
  await answerError(page, 'Full fare will be charged if seat/berth is opted for child.');
  await page.getByRole('checkbox', { name: 'Berth required' }).click();
  await answerError(
    page,
    'No berth will be allotted for child and half of the adult fare will be charged.',
  );
  await button(page, 'Add child (0-4yrs)').click();
  await enterTraveller(page, 'Mira Verma', '3');
  // He needs no tax details after all.
  await button(page, 'Enter GSTIN for tax benefits(Optional)').click();
  for (const number of ['29ABCDE1234F1Z5', '']) await field(page, 'GST Number').fill(number);
  await button(page, 'Additional Preferences(Optional)').click();
  await page.getByRole('checkbox', { name: 'Consider for Auto Upgradition' }).click();
  await page.getByRole('radio', { name: 'Only Confirm' }).click();
  await page.getByRole('checkbox', { name: 'Do you want to take Travel Insurance?' }).click();
  await priceTravellers(page);

  const enquiry = (await bodiesTo(page, 'avlFareenquiry')).at(-1);
  expect(enquiry).toMatchObject({
    pmtEnqFlag: 'Y',
    trainNo: '12926',
    frmStation: 'NDLS',
    toStation: 'BDTS',
    toStationName: 'Bandra Terminus',
    date: '03-07-2024',
    clazz: 'SL',
    quota: 'LD',
    tktAddress: {},
  });
  const { passengerList, infantList, gstDetails, ...conditions } = enquiry.enquiryRequestDTO;
  expect(conditions).toMatchObject({
    autoUpgradationSelected: true,
    reservationChoice: 4,
    travelInsuranceOpted: true,
  });
  expect(gstDetails).toEqual({});
  expect(passengerList).toEqual([
    {
      passengerSerialNumber: 1,
      passengerName: 'Asha Verma',
      passengerAge: '34',
      passengerGender: 'F',
      passengerBerthChoice: 'LB',
      passengerNationality: 'IN',
      saveFlag: true,
      concessionOpted: true,
    },
    {
      passengerSerialNumber: 2,
      passengerName: 'Tara Verma',
      passengerAge: '8',
      passengerGender: 'F',
      passengerNationality: 'IN',
      saveFlag: true,
      childBerthFlag: false,
      concessionOpted: true,
    },
  ]);
  expect(infantList).toEqual([
    { infantSerialNumber: 1, name: 'Mira Verma', age: '3', gender: 'F', saveFlag: true },
  ]);
  await expect(page.getByText('Traveller(5+ Yrs)2')).toBeVisible();
});

test('a double press on the arrow leaves one screen, and the travellers stay', async ({ page }) => {
  await startRail(page);
  await priceBooking(page);
  await button(page, 'Back').last().dblclick();
  await expect(page.getByText(/^Asha Verma/)).toBeVisible();
});

test('who books a day that closes while he types its travellers is asked whether he goes on, and they stay', async ({
  page,
}) => {
  await startRail(page, { at: '2024-07-03T16:30:00+05:30' });
  await enterBooking(page);
  // The train leaves.
  await page.clock.runFor(300_000);
  await proceed(page);
  // The operator has priced it all the same.
  await answerAlert(page, 'This day now shows "CHART PREPARED"', 'Continue');
  await expect(page.getByRole('heading', { name: 'Review Itenary' })).toBeVisible();
  await pressBack(page);
  await proceed(page);
  await answerAlert(page, 'This day now shows "CHART PREPARED"', 'Cancel');
  await expect(page.getByText(/^Asha Verma/)).toBeVisible();

  // The list doesn't offer it again.
  await pressBack(page);
  const card = trainCard(page, 'PASCHIM EXPRESS');
  await expect(card).toBeVisible();
  await expect(card.getByRole('button')).toHaveCount(0);
  await card.getByRole('radio', { name: 'Class SL' }).click();
  await expect(button(page, 'BOOK 03-07-2024').last()).toBeDisabled();
});

test('saved travellers who could not be loaded are asked for again', async ({ page }) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await answerNext(page, '/getPassengerDetails', { connection: 'lost' });
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  await answerError(page, 'Error while fetching details');
  await button(page, 'Saved List').click();
  const saved = page.getByRole('dialog', { name: 'SAVED LIST' });
  await expect(saved.getByRole('checkbox', { name: /^Rohan Verma/ })).toBeVisible();
});

test('a seventh adult is left out with a message before the booking goes on', async ({ page }) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  for (const age of ['31', '32', '33', '34', '35', '36']) {
    await enterTraveller(page, 'Asha Verma', age);
    await button(page, 'Add adult (5+ Yrs)').click();
  }
  await enterTraveller(page, 'Asha Verma', '37');
  await button(page, 'Proceed to Book').click();
  await answerError(page, 'Only 6 passangers are allowed for a booking.');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await priceTravellers(page);
});

test('where meals are served, the travellers of a past journey choose theirs one by one', async ({
  page,
}) => {
  await startRail(page);
  await button(page, 'Quick Book').click();
  await button(page, 'Select MUMBAI RAJDHANI').click();
  await button(page, 'Quick Book').last().click();
  await bookClass(page, 'MUMBAI RAJDHANI', '3A');

  const proceed = button(page, 'Proceed to Book');
  await proceed.click();
  await answerError(page, 'Please select meal preference');
  for (const [name, meal] of [
    ['Asha Verma', 'Vegetarian'],
    ['Rohan Verma', 'Non-Vegetarian'],
  ] as const) {
    await expect(field(page, 'Name')).toHaveValue(name);
    await choose(page, /^Select Meal Preference/, meal);
    await proceed.click();
  }
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await expect(page.getByRole('heading', { name: 'Review Itenary' })).toBeVisible();
  const [, enquiry] = await bodiesTo(page, 'avlFareenquiry');
  expect(enquiry.enquiryRequestDTO.passengerList).toMatchObject([
    { passengerName: 'Asha Verma', passengerFoodChoice: 'V', saveFlag: false },
    { passengerName: 'Rohan Verma', passengerFoodChoice: 'N', saveFlag: false },
  ]);
});

test('where meals are served, who was typed in travels with the saved ones who are ticked after him', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'MUMBAI RAJDHANI', '3A');
  await enterTraveller(page, 'Nina Rao', '41');
  const saved = page.getByRole('dialog', { name: 'SAVED LIST' });
  for (const name of ['Asha Verma', 'Rohan Verma']) {
    await button(page, 'Saved List').click();
    await saved.getByRole('checkbox', { name }).click();
    await expect(field(page, 'Name')).toHaveValue(name);
  }
  for (const name of ['Rohan Verma', 'Asha Verma', 'Nina Rao']) {
    await expect(field(page, 'Name')).toHaveValue(name);
    await choose(page, /^Select Meal Preference/, 'Vegetarian');
    await button(page, 'Proceed to Book').click();
  }
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await expect(page.getByText('Traveller(5+ Yrs)3')).toBeVisible();
  const { enquiryRequestDTO } = (await bodiesTo(page, 'avlFareenquiry')).at(-1);
  expect(enquiryRequestDTO.passengerList).toMatchObject([
    { passengerName: 'Rohan Verma', saveFlag: false },
    { passengerName: 'Asha Verma', saveFlag: false },
    { passengerName: 'Nina Rao', passengerAge: '41', passengerGender: 'F', saveFlag: true },
  ]);
});

test('the session lasts while travellers are typed in, and ends ten minutes later', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  for (const name of ['Nina', 'Nina Rao']) {
    await page.clock.runFor(580_000);
    await field(page, 'Name').fill(name);
  }
  await page.clock.runFor(580_000);
  await expect(field(page, 'Name')).toHaveValue('Nina Rao');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.clock.runFor(22_000);
  await answerAlert(page, 'your session is expired', 'OK');
});

test('only a login that the operator knows is taken, and only the one that was checked', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  const dialog = page.getByRole('dialog', { name: 'User Details' });
  const login = dialog.getByRole('textbox');
  const ok = dialog.getByRole('button', { name: 'OK' });

  await button(page, 'Edit user id').click();
  await expect(login).not.toBeEditable();
  await dialog.getByRole('button', { name: 'Clear user id' }).click();
  await ok.click();
  await expect(dialog).toContainText('Please enter userId');
  await login.fill('unknown_asha');
  await ok.click();
  await expect(dialog).toContainText('Please enter valid IRCTC userId');

  await login.fill('rohan_v');
  await answerNext(page, 'checkUserAvalibility', { connection: 'lost' });
  await ok.click();
  await expect(dialog).toContainText('Error While fecthing data, please try again');
  expect(await saidAloud(page)).toEqual([
    'Please enter userId',
    'Please enter valid IRCTC userId',
    'Error While fecthing data, please try again',
  ]);
  await answerNext(page, 'checkUserAvalibility', { delay: 5000 });
  await ok.click();
  await expect(login).not.toBeEditable();
  await ok.click({ force: true });
  await page.clock.runFor(6000);
  await expect(dialog).toHaveCount(0);
  await expect(page.getByText('rohan_v')).toBeVisible();
  expect(await bodiesTo(page, 'checkUserAvalibility')).toEqual([
    { userid: 'unknown_asha' },
    { userid: 'rohan_v' },
    { userid: 'rohan_v' },
  ]);

  // It stays with another class, though the bank still has the former one.
  await pressBack(page);
  await bookClass(page, 'PASCHIM EXPRESS', '3A');
  await expect(page.getByText('rohan_v')).toBeVisible();
});

test('an answer for a login comes to nothing once its dialog was closed', async ({ page }) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  const dialog = page.getByRole('dialog', { name: 'User Details' });
  await button(page, 'Edit user id').click();
  await dialog.getByRole('button', { name: 'Clear user id' }).click();
  await dialog.getByRole('textbox').fill('rohan_v');
  await answerNext(page, 'checkUserAvalibility', { delay: 5000 });
  await dialog.getByRole('button', { name: 'OK' }).click();
  await page.evaluate(() => window.simulator.pressBack());
  await expect(dialog).toHaveCount(0);
  await page.clock.runFor(6000);
  await expect(page.getByText('asha_verma')).toBeVisible();
});

test('a changed pincode takes the address with it that it had brought', async ({ page }) => {
  await startRail(page);
  await button(page, 'Tomorrow').click();
  await searchTrains(page, 'NDLS', 'BPL');
  await bookClass(page, 'KERALA EXPRESS', 'SL');
  await enterTraveller(page, 'Asha Verma', '34');
  await field(page, 'Address').fill('12 Lake Road');
  const pincode = field(page, 'Pincode').last();
  // The places count, whatever code stands beside them.
  const places = { cityList: ['Bhopal'], postofficeList: ['Bhopal G.P.O.', 'Jahangirabad S.O'] };
  const data = { ...places, state: 'MADHYA PRADESH' };
  await answerNext(page, '/getPinDtls', { body: { status: { code: '205' }, data } });
  // The answer to the second question, for the post offices of the city, gets lost.
  await answerNext(page, '/getPinDtls', { connection: 'lost' });
  await pincode.fill('462001');
  await answerError(page, 'Error While fecthing data, please try again');
  await expect(field(page, 'City').last()).toHaveValue('Bhopal');
  await choose(page, /^Post Office/, 'Jahangirabad S.O');
  await pincode.fill('46200');
  await expect(field(page, 'City')).toHaveCount(0);

  await button(page, 'Proceed to Book').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Proceed' }).click();
  await answerError(page, 'Please enter pincode of destination address');
  await pincode.fill('110001');
  await expect(button(page, 'Post Office Connaught Place S.O')).toBeVisible();
  await priceTravellers(page);
  expect((await bodiesTo(page, 'avlFareenquiry')).at(-1).tktAddress).toEqual({
    address: '12 Lake Road',
    pinCode: '110001',
    city: 'New Delhi',
    stateName: 'DELHI',
    postOffice: 'Connaught Place S.O',
  });
});

test('the tax address follows its own pincode', async ({ page }) => {
  await startRail(page, { keyboard: 'shown' });
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  await button(page, 'Enter GSTIN for tax benefits(Optional)').click();
  const pincode = field(page, 'Pincode');
  await pincode.fill('560001');
  await expect(button(page, 'City Bengaluru')).toBeVisible();
  await expect(field(page, 'State')).toHaveValue('KARNATAKA');
  await choose(page, 'City Bengaluru', 'Bangalore North');
  await expect(button(page, 'City Bangalore North')).toBeVisible();

  await pincode.fill('999999');
  await expect(field(page, 'State')).toHaveValue('');
  await answerError(page, 'Invalid pincode, please enter a valid one.');
  await expect(pincode).toHaveValue('');

  await answerNext(page, '/getPinDtls', { connection: 'unsent' });
  await pincode.fill('560001');
  await answerError(page, 'Error While fecthing data, please try again');
  await expect(pincode).toHaveValue('560001');
  await button(page, /^City/).click();
  await expect(button(page, 'City Bengaluru')).toBeVisible();
  await expect(field(page, 'State')).toHaveValue('KARNATAKA');

  await enterTraveller(page, 'Asha Verma', '34');
  await pincode.fill('5600011');
  await field(page, 'Name').click();
  await answerError(page, 'Please enter valid pincode');
  await button(page, 'Proceed to Book').click();
  await answerError(page, 'Enter valid pincode for GSTIN');
});

test('a saved child keeps its berth, learns what it costs, and is not booked twice', async ({
  page,
}) => {
  await startRail(page);
  await searchTrains(page, 'NDLS', 'MMCT');
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');
  await enterTraveller(page, 'Tara Verma', '8');
  await field(page, 'Name').click();
  await answerError(page, 'Full fare will be charged if seat/berth is opted for child.');
  await priceTravellers(page);
  for (const heading of ['Rail Ticketing', 'Rail Ticketing']) {
    await pressBack(page);
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
  }
  await bookClass(page, 'PASCHIM EXPRESS', 'SL');

  const saved = page.getByRole('dialog', { name: 'SAVED LIST' });
  for (const name of ['Tara Verma', 'Rohan Verma', 'Tara Verma']) {
    await button(page, 'Saved List').click();
    await saved.getByRole('checkbox', { name }).click();
    await expect(saved).toHaveCount(0);
  }
  await expect(page.getByText(/^Rohan Verma/)).toBeVisible();
  await expect(field(page, 'Name')).toHaveValue('Tara Verma');
  await expect(page.getByRole('checkbox', { name: 'Berth required' })).toBeChecked();
  await button(page, 'Proceed to Book').click();
  await answerError(page, 'Full fare will be charged if seat/berth is opted for child.');
  await priceTravellers(page);
  const { enquiryRequestDTO } = (await bodiesTo(page, 'avlFareenquiry')).at(-1);
  expect(enquiryRequestDTO.passengerList).toMatchObject([
    { passengerName: 'Rohan Verma', saveFlag: false },
    { passengerName: 'Tara Verma', childBerthFlag: true, saveFlag: false },
  ]);
});
