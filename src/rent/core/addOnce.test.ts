import { expect, test, vi } from 'vitest';
import { addOnce } from './addOnce';
import { bankReply, stubBank } from './bankStub';
import { restartRentSession } from './session';

const lost = { ended: 'unanswered' } as const;
const done = { ended: 'done', body: { id: 'new' } } as const;

test('after a lost answer the bank is asked first whether it has what is added', async () => {
  restartRentSession();
  const bank = stubBank();
  const send = vi.fn(async () => done as typeof done | typeof lost);
  const stored = vi.fn(() => undefined as { id: string } | undefined);
  expect(await addOnce(send, stored)).toBe(done);
  send.mockResolvedValueOnce(lost);
  expect(await addOnce(send, stored)).toBe(lost);
  expect(bank.sent).toEqual([]);

  bank.answers.getDashBoardData1 = 'busy';
  expect(await addOnce(send, stored)).toEqual(lost);
  expect(send).toHaveBeenCalledTimes(2);

  bank.answers.getDashBoardData1 = bankReply({});
  stored.mockReturnValueOnce({ id: 'stored' });
  expect(await addOnce(send, stored)).toEqual({ ended: 'done', body: { id: 'stored' } });
  expect(send).toHaveBeenCalledTimes(2);
  expect(await addOnce(send, stored)).toBe(done);
});
