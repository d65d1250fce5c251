import { beforeEach, expect, test, vi } from 'vitest';
import { BankCopy } from './bankCopy';

type Answer = { ended: 'done'; lines: string[] } | { ended: 'refused' | 'unknown' };

const lost: Answer = { ended: 'unknown' };
const found = (...lines: string[]): Answer => ({ ended: 'done', lines });

let customer = {};
let stored: string[] = [];
let asked: ((answer: Answer) => void)[] = [];

const copyOf = () =>
  new BankCopy({
    owner: () => customer,
    ask: () => new Promise<Answer>(resolve => asked.push(resolve)),
    keep({ lines }) {
      stored = lines;
    },
    read: () => stored,
  });

/** The bank answers the request of this place, and whoever waits goes on. */
async function answer(place: number, reply: Answer) {
  asked[place]?.(reply);
  await new Promise(resolve => setTimeout(resolve));
}

beforeEach(() => {
  customer = {};
  stored = [];
  asked = [];
});

test('nobody takes what is still to come, or got lost, for an empty list', async () => {
  const cart = copyOf();
  expect(cart.now()).toEqual({ is: 'awaited' });
  cart.load();
  expect(cart.now()).toEqual({ is: 'awaited' });
  await answer(0, { ended: 'refused' });
  expect(cart.now()).toEqual({ is: 'missing' });
  cart.load();
  expect(cart.now()).toEqual({ is: 'awaited' });
  await answer(1, found());
  expect(cart.now()).toEqual({ is: 'here', value: [] });
  // A new try that fails takes nothing away.
  cart.load();
  await answer(2, lost);
  expect(cart.now()).toEqual({ is: 'here', value: [] });
});

test('of crossing answers the one counts that was asked for last, and none from before a change', async () => {
  const cart = copyOf();
  cart.load();
  cart.load();
  await answer(1, found('new'));
  await answer(0, found('old'));
  expect(cart.now()).toEqual({ is: 'here', value: ['new'] });

  cart.load();
  cart.changed(() => {
    stored = ['changed'];
  });
  await answer(2, found('new'));
  expect(cart.now()).toEqual({ is: 'here', value: ['changed'] });

  // No answer came to this change, and none of the loads before it knows how it ended.
  cart.load();
  cart.changed();
  expect(cart.now()).toEqual({ is: 'awaited' });
  await answer(3, found('before'));
  expect(cart.now()).toEqual({ is: 'awaited' });
  cart.changed(() => {
    stored = ['again'];
  });
  await answer(4, found('between'));
  await answer(5, found('again', 'between'));
  expect(cart.now()).toEqual({ is: 'here', value: ['again', 'between'] });
});

test('what is here answers one question: it stays when that is asked again, and counts no more for another', async () => {
  const orders = new BankCopy({
    owner: () => customer,
    ask: (_months?: { from: string }) => new Promise<Answer>(resolve => asked.push(resolve)),
    keep({ lines }) {
      stored = lines;
    },
    read: () => stored,
  });
  orders.load({ from: 'March' });
  await answer(0, found('of March'));
  orders.load({ from: 'March' });
  expect(orders.now()).toEqual({ is: 'here', value: ['of March'] });
  await answer(1, lost);
  expect(orders.now()).toEqual({ is: 'here', value: ['of March'] });

  orders.load({ from: 'March' });
  orders.load({ from: 'April' });
  await answer(3, lost);
  expect(orders.now()).toEqual({ is: 'missing' });
  await answer(2, found('of March'));
  expect(orders.now()).toEqual({ is: 'missing' });
});

test('a part counts unless something newer is there', async () => {
  const cart = copyOf();
  const loadPart = () =>
    cart.loadPart(
      () => new Promise<Answer>(resolve => asked.push(resolve)),
      ({ lines }) => {
        stored = lines;
      },
    );
  loadPart();
  await answer(0, found('part'));
  expect(stored).toEqual(['part']);
  loadPart();
  cart.load();
  await answer(2, found('whole'));
  await answer(1, found('part'));
  expect(stored).toEqual(['whole']);
});

test('a press waits for the answer on its way, and asks once more after a lost one', async () => {
  const cart = copyOf();
  const pressed = async () => ({ got: await cart.need() });
  cart.load();
  const late = pressed();
  await answer(0, found('line'));
  expect(await late).toEqual({ got: ['line'] });
  expect(await pressed()).toEqual({ got: ['line'] });

  cart.changed();
  const lostOnce = [pressed(), pressed()];
  await answer(1, lost);
  await answer(2, found());
  expect(await Promise.all(lostOnce)).toEqual([{ got: [] }, { got: [] }]);

  cart.changed();
  const lostTwice = pressed();
  await answer(3, lost);
  await answer(4, lost);
  expect(await lostTwice).toEqual({ got: undefined });
  expect(asked).toHaveLength(5);

  // An answer from before a change, that may never come, holds up nobody.
  cart.load();
  cart.changed();
  await answer(6, lost);
  expect(cart.now()).toEqual({ is: 'missing' });
});

test('the next customer waits for no answer of the former one, and gets none', async () => {
  const cart = copyOf();
  cart.load();
  const former = cart.need();
  customer = {};
  expect(cart.now()).toEqual({ is: 'awaited' });
  const next = cart.need();
  expect(await former).toBeUndefined();
  await answer(0, found("the former one's"));
  await answer(1, found('his own'));
  expect(await next).toEqual(['his own']);
  expect(stored).toEqual(['his own']);
});

test('what comes slowly is on its way once, unless its line seems dead, its answer got lost, or the bank has changed it', async () => {
  const payments = copyOf();
  const asks = [payments.loadSlowly(), payments.loadSlowly()];
  expect(asked).toHaveLength(1);
  const later = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  payments.loadSlowly();
  later.mockRestore();
  expect(asked).toHaveLength(2);
  await answer(1, lost);
  payments.loadSlowly();
  expect(asked).toHaveLength(3);
  await answer(0, found('rent'));
  expect(await Promise.all(asks)).toEqual([found('rent'), found('rent')]);
  payments.changed();
  payments.loadSlowly();
  expect(asked).toHaveLength(4);
});
