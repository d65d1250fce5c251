import { beforeEach, expect, test, vi } from 'vitest';
import { addOnce } from './addOnce';
import { bankReply, stubBank } from './bankStub';
import type { RentAnswer } from './reply';
import { restartRentSession } from './session';

interface Added {
  id: string;
}

const lost = { ended: 'unanswered' } as const;
const done = { ended: 'done', body: { id: 'new' } } as const;

const send = vi.fn(async (): Promise<RentAnswer<Added>> => done);
const stored = vi.fn((): Added | undefined => undefined);
const add = (name = 'Flat 1') => addOnce([name], { send, stored });

let bank: ReturnType<typeof stubBank>;

beforeEach(() => {
  restartRentSession();
  vi.clearAllMocks();
  bank = stubBank();
});

test('after a lost answer the bank is asked first whether it has what is added', async () => {
  expect(await add()).toBe(done);
  expect(bank.sent).toEqual([]);
  send.mockResolvedValueOnce(lost);
  expect(await add()).toEqual(lost);

  bank.answers.getDashBoardData1 = 'busy';
  expect(await add()).toEqual(lost);
  expect(send).toHaveBeenCalledTimes(2);

  bank.answers.getDashBoardData1 = bankReply({});
  stored.mockReturnValueOnce({ id: 'stored' });
  expect(await add()).toEqual({ ended: 'done', body: { id: 'stored' } });
  expect(send).toHaveBeenCalledTimes(2);
  expect(await add()).toBe(done);
});

test('what else is added meanwhile ends no doubt, nor does another way to write the name', async () => {
  // A "200" that lacks its body is no clear answer.
  const bodiless = {
    ended: 'refused',
    code: '200',
    text: '',
    bodyText: '',
    hasBody: false,
  } as const;
  send.mockResolvedValueOnce(bodiless);
  expect(await add()).toEqual(lost);
  bank.sent = [];
  expect(await add('Flat 2')).toBe(done);
  expect(bank.sent).toEqual([]);
  stored.mockReturnValueOnce({ id: 'stored' });
  expect(await add(' FLAT 1')).toEqual({ ended: 'done', body: { id: 'stored' } });
});
