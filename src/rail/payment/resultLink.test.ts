import { expect, test } from 'vitest';
import { bookingResponseOf, readResultLink } from './resultLink';

const unclear = { errorMessage: expect.stringContaining('We do not know') };
const cancelled = {
  errorMessage: ' You have not completed this booking, hence the booking has been cancelled',
};
const ticket = { pnrNumber: '2412345678', reservationId: 'Zoë ?>?>', psgnDtlList: [] };
const encoded = Buffer.from(JSON.stringify(ticket)).toString('base64');

test.each([
  ['qorvi://rail/success/a/b/c/CB', cancelled],
  ['qorvi://rail/success/a/b/c/NIL', unclear],
  ['qorvi://rail/success/a/b/c/null', unclear],
  ['qorvi://rail/success', unclear],
  [`qorvi://rail/success/${encoded}`, unclear],
  ['qorvi://rail/success/a/b/c/cb', unclear],
  ['qorvi://rail/booking/CB', cancelled],
  [`qorvi://rail/booking/${encoded}`, ticket],
  [`qorvi://rail/success/a/b/c/${encoded}`, ticket],
])('the link %s ends a booking', (link, result) => {
  expect(bookingResponseOf(readResultLink(link)?.record)).toEqual(result);
});

test('a slash inside the data does not break it', () => {
  expect(encoded).toContain('/');
});

test.each([
  '',
  'hello',
  'qorvi:/rail/success',
  'qorvi//rail/success',
  '{"type":"resize"}',
  'a://b//c',
])('the message "%s" is no result', message => {
  expect(readResultLink(message)).toBeUndefined();
});

test('a result that names neither a ticket nor a reason is no success', () => {
  expect(bookingResponseOf({ reservationId: '1' })).toEqual(unclear);
});
