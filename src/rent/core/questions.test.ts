import { beforeEach, expect, test, vi } from 'vitest';
import { go } from './endings';
import { openQuestions } from './questions';
import type { RentAnswer } from './reply';

type Answer = RentAnswer<{ city: string }>;

let told: string[];
let city: string;
let answer: Record<string, (answer: Answer) => void>;
let questions: ReturnType<typeof openQuestions>;

beforeEach(() => {
  told = [];
  city = '';
  answer = {};
  questions = openQuestions(ending => ending.show());
});

function askFor(pinCode: string) {
  questions.ask('pin', {
    holdsPress: true,
    send: () =>
      new Promise<Answer>(resolve => {
        answer[pinCode] = resolve;
      }),
    done(body) {
      city = body.city ?? '';
    },
    unanswered: () => go(() => told.push(`${pinCode} is unknown`)),
  });
}

const found = (name: string): Answer => ({ ended: 'done', body: { city: name } });

test('an answer about what the field held before changes nothing, whichever comes first', async () => {
  askFor('411004');
  askFor('560001');
  answer['411004']?.({ ended: 'unanswered' });
  answer['560001']?.(found('Bengaluru'));
  expect(await questions.settled()).toBe(false);
  expect([city, told]).toEqual(['Bengaluru', []]);
});

test("what no press looks at doesn't keep one waiting, also when no answer ever comes", async () => {
  questions.ask('vpa', { send: () => new Promise<never>(() => {}), done: () => undefined });
  expect(await questions.settled()).toBe(false);
});

test('who waits for the answers learns whether the customer was told something', async () => {
  askFor('999999');
  const settled = questions.settled();
  answer['999999']?.({ ended: 'unanswered' });
  expect(await settled).toBe(true);
  expect(told).toEqual(['999999 is unknown']);
  expect(await questions.settled()).toBe(false);
});

test('a press waits a few seconds for a silent bank, and the customer hears no more of it', async () => {
  vi.useFakeTimers();
  askFor('411004');
  const settled = questions.settled();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await settled).toBe(false);
  vi.useRealTimers();
  answer['411004']?.({ ended: 'unanswered' });
  await new Promise(resolve => setTimeout(resolve));
  expect(told).toEqual([]);
});
