import { expect, test, vi } from 'vitest';
import { OlaUtil, restartOlaUtil } from '../core/session';
import { createCabStore } from '../core/store';
import { saveFavourite } from './favourites';

const museum = { latitude: 22.01, longitude: 78.01, description: 'Museum' };

function start(customer: string) {
  restartOlaUtil(customer);
  OlaUtil.userIntentData = {} as never;
}

test('a place is known once the bank has saved it, and never to the next customer', async () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  let answer = (_reply: Response) => {};
  const fetch = vi.fn(() => new Promise<Response>(resolve => (answer = resolve)));
  vi.stubGlobal('fetch', fetch);
  const { dispatch, getState } = createCabStore();
  start('asha');
  const first = dispatch(saveFavourite(museum, 'Work'));
  answer(Response.json({ status: { code: '200' }, body: {} }));
  await first;
  expect(getState().alerts).toMatchObject([{ title: 'Location Saved' }]);
  expect(OlaUtil.places).toMatchObject([{ description: 'Work' }]);
  const second = dispatch(saveFavourite(museum, 'Gym'));
  start('ravi');
  answer(Response.json({ status: { code: '200' }, body: {} }));
  await second;
  expect(OlaUtil.places).toEqual([]);
});
