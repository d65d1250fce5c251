import { beforeEach, expect, test, vi } from 'vitest';

/** Where the simulated phone lies. */
const townHall = { latitude: 22.003877796746274, longitude: 78.00079339535431 };
const phones = ['os=android', 'os=ios'];

beforeEach(() => {
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

/** Loads the program on such a phone. What comes back asks where it is, and tells how many seconds that took. */
async function loadOn(phone: string) {
  vi.resetModules();
  vi.stubGlobal('location', { search: phone });
  const { positionOfPhone } = await import('./position');
  return async () => {
    const begin = Date.now();
    // Two parts of the program may ask at once.
    const answers = Promise.all([positionOfPhone(), positionOfPhone()]);
    const answer = answers.then(([place]) => ({ place, after: (Date.now() - begin) / 1000 }));
    await vi.advanceTimersByTimeAsync(30_000);
    return answer;
  };
}

test.each(phones)('%s: tells where it is now, also when it is asked again', async phone => {
  const ask = await loadOn(phone);
  for (const { place, after } of [await ask(), await ask()]) {
    expect(place).toEqual(townHall);
    expect(after).toBeLessThan(1);
  }
});

test.each(phones)('%s: a rough place is better than none, and he is asked once', async phone => {
  const ask = await loadOn(`${phone}&position=rough`);
  const { PermissionsAndroid } = await import('react-native');
  const question = vi.spyOn(PermissionsAndroid, 'requestMultiple');
  for (const { place, after } of [await ask(), await ask()]) {
    expect(place?.latitude).toBeCloseTo(townHall.latitude, 1);
    // An iPhone may find a better one.
    expect(after).toBeLessThan(phone === 'os=ios' ? 5 : 1);
  }
  expect(question.mock.calls.length).toBeLessThan(2);
});

test.each(phones)('%s: a refusal ends at once, silence after 20 seconds', async phone => {
  const askRefused = await loadOn(`${phone}&position=refused`);
  for (const { place, after } of [await askRefused(), await askRefused()]) {
    expect(place).toBeUndefined();
    expect(after).toBeLessThan(1);
  }
  const askSilent = await loadOn(`${phone}&position=none`);
  expect(await askSilent()).toEqual({ place: undefined, after: 20 });
});

test('a question that Android has closed with the program holds up no later start', async () => {
  const ask = await loadOn('os=android');
  const { PermissionsAndroid } = await import('react-native');
  vi.spyOn(PermissionsAndroid, 'requestMultiple').mockReturnValueOnce(new Promise(() => {}));
  const { positionOfPhone } = await import('./position');
  positionOfPhone();
  expect((await ask()).place).toEqual(townHall);
});
