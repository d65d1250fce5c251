import { expect, test } from 'vitest';
import { type RailEnvelope, type ReplyRules, readReply } from './replies';

const rules: ReplyRules<string[]> = {
  read: data => (Array.isArray(data) ? data : undefined),
  none: { '205': [] },
  texts: { '204': 'The back end failed' },
  refusals: { WrongId: 'Wrong id' },
  failed: 'Failed',
  unusable: 'Unusable',
  lost: 'Lost',
};
const processed = (data?: unknown): RailEnvelope => ({ status: { code: '000' }, data });
const tatkal = 'Error 50036 at gateway';

test.each<[string, RailEnvelope, unknown]>([
  ['a result', processed(['a']), { ok: true, data: ['a'] }],
  ['none', { status: { code: '205' } }, { ok: true, data: [] }],
  [
    'a refusal',
    processed({ errorMessage: 'No seats' }),
    { ok: false, text: 'No seats', isRefusal: true },
  ],
  [
    'a reworded refusal',
    processed({ errorMessage: 'WrongId' }),
    { ok: false, text: 'Wrong id', isRefusal: true },
  ],
  [
    'a refusal during Tatkal',
    processed({ errorMessage: tatkal }),
    { ok: false, text: tatkal, isRefusal: true },
  ],
  ['another form', processed({ a: 1 }), { ok: false, text: 'Unusable' }],
  ['no data', processed(), { ok: false, text: 'Lost' }],
  ['a code with a text', { status: { code: '204' } }, { ok: false, text: 'The back end failed' }],
  ['an unknown code', { status: { code: '999' } }, { ok: false, text: 'Failed' }],
  ['no reply', { status: { code: '333' } }, { ok: false, text: 'Lost' }],
  ['a server that broke', { status: { code: '500' } }, { ok: false, text: 'Lost' }],
  [
    'a server that broke and says why',
    { status: { code: '500' }, data: { message: 'No money' } },
    { ok: false, text: 'No money\n\nLost' },
  ],
  [
    'an unknown code and a reason',
    { status: { code: '116' }, data: { message: 'No money' } },
    { ok: false, text: 'No money\n\nFailed' },
  ],
])('a reply with %s', (_, reply, reading) => {
  expect(readReply(reply, rules)).toEqual(reading);
});

test('the bank has its own words for the hours of Tatkal', () => {
  const reply = processed({ errorMessage: 'Action not allowed at this time for agents' });
  expect(readReply(reply, { ...rules, tatkalWording: true })).toEqual({
    ok: false,
    text: 'Ticket booking is not allowed during Tatkal timings. Request to try after Tatkal timings.',
    isRefusal: true,
  });
});
