import { expect, test } from 'vitest';
import { type PassengerEntry, readPassenger } from '../core/records';
import { RailData } from '../core/session';
import { faultsOf, fieldsAbove } from '../kit/checkedForm';
import { addressFault, contactRules } from './bookingDetails';
import { createTravellerReqObj, getAvlFareenquiryPaymentReq } from './bookingEnquiry';
import { entryOf } from './travellerForm';

test('the ticket goes to a whole mobile number and a whole address', () => {
  const contact = { mobileNumber: '982001234', emailId: 'asha@' };
  const faults = faultsOf(contact, contactRules, fieldsAbove(contactRules));
  expect(faults.map(({ fault }) => fault)).toEqual(['Enter mobile number', 'Enter email ID']);
});

test.each([
  ['a.b@c-d.co.in', true],
  ['"any thing"@example.com', true],
  ['asha@[10.0.0.1]', true],
  ['asha@example', false],
  ['as ha@example.com', false],
  ['a..b@example.com', false],
  ['asha@example.c', false],
])('the address %s can get the ticket: %s', (emailId, isValid) => {
  expect(faultsOf({ emailId }, contactRules, ['emailId']).length === 0).toBe(isValid);
});

test('the destination address is complete with its five parts', () => {
  const address = { address: '1', pinCode: '462001', stateName: 'MP', city: 'Bhopal' };
  expect(addressFault({})?.text).toBe('Please enter address of destination address');
  expect(addressFault(address)?.text).toBe('Please enter postOffice of destination address');
  expect(addressFault({ ...address, postOffice: 'G.P.O.' })).toBeUndefined();
});

const entry = (values: Partial<PassengerEntry>) => ({
  ...entryOf(readPassenger({ passengerName: 'Asha', passengerAge: 60, passengerGender: 'T' })),
  ...values,
});

test('an older transgender traveller gets the concession where there is one', () => {
  expect(createTravellerReqObj(entry({}), 1, true)).toMatchObject({
    passengerConcession: 'srctzTAge',
    forgoConcession: true,
    concessionOpted: true,
  });
  const without = createTravellerReqObj(entry({}), 1, false);
  expect(without).not.toHaveProperty('passengerConcession');
  expect(without.concessionOpted).toBe(false);
});

test('"no preference" and the berth of a grown-up are not sent', () => {
  const record = createTravellerReqObj(
    entry({ passengerAge: '12', childBerthFlag: true }),
    1,
    false,
  );
  expect(record).not.toHaveProperty('passengerBerthChoice');
  expect(record).not.toHaveProperty('childBerthFlag');
});

test.each([
  ['LB', true],
  ['NC', false],
])('a remembered child who is listed with the berth %s gets one: %s', (berth, hasBerth) => {
  const child = { passengerName: 'Tara', passengerAge: 8, passengerBerthChoice: berth };
  const record = createTravellerReqObj(entryOf(readPassenger(child)), 1, false);
  expect(record.childBerthFlag).toBe(hasBerth);
});

test.each([
  ['NDLS', 'Amritsar Jn', 'New Delhi'],
  ['NZM', 'Hazrat Nizamuddin', 'Hazrat Nizamuddin'],
])('who has searched from New Delhi and boards at %s (%s) books from %s', (code, first, booked) => {
  Object.assign(RailData.searchForm, {
    frmStCode: 'NDLS',
    frmStName: 'New Delhi',
    selectedFromSt: code,
    selectedfrmStName: first,
  });
  const details = {
    mobileNumber: '9820012345',
    emailId: 'asha@bank.example',
    irctcTCagreed: true,
    travelInsuranceOpted: false,
    autoUpgradationSelected: false,
    reservationChoice: 99,
    gstDetails: {},
    tktAddress: {},
  };
  expect(getAvlFareenquiryPaymentReq([], [], details).frmStationName).toBe(booked);
});
