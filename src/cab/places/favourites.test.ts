import { expect, test, vi } from 'vitest';
import { OlaUtil, restartOlaUtil } from '../core/session';
import { createCabStore } from '../core/store';
import { saveFavourite } from './favourites';

const museum = { latitude: 22.01, longitude: 78.01, description: 'Museum' };

function start(customer: string) {
  restartOlaUtil(customer);
  OlaUtil.userIntentData = {} as never;
}

test('the first place is saved once, also when it is saved again before the answer', async () => {
  vi.spyOn(console, 'debug').mockReturnValue();
  const refusal = { status: { code: '204', message: 'No places' } };
  const fetch = vi.fn(async (url: string) =>
    Response.json(url.endsWith('/addFavourite') ? { status: { code: '200' } } : refusal),
  );
  vi.stubGlobal('fetch', fetch);
  const { dispatch, getState } = createCabStore();
  dispatch(saveFavourite(museum, 'Work'));
  dispatch(saveFavourite(museum, 'Work'));
  const saved = { title: 'Location Saved' };
  await vi.waitFor(() => expect(getState().alerts).toMatchObject([saved, saved]));
  expect(fetch.mock.calls.filter(([url]) => url.endsWith('/addFavourite'))).toHaveLength(1);
});

test('a save without an answer is looked for in the list before it goes out again', async () => {
  const listed = {
    address_type: 'Work',
    address_line1: 'Museum',
    lat: '22.010000',
    lng: '78.010000',
  };
  const fetch = vi.fn(async (_url: string) => Response.error());
  vi.stubGlobal('fetch', fetch);
  start('asha');
  const { dispatch, getState } = createCabStore();
  const told = (...titles: string[]) =>
    vi.waitFor(() => expect(getState().alerts.map(({ title }) => title)).toEqual(titles));
  dispatch(saveFavourite(museum, 'Work'));
  await told('Failed');
  dispatch(saveFavourite(museum, 'Work'));
  await told('Failed', 'Failed');
  fetch.mockImplementation(async () =>
    Response.json({ status: { code: '200' }, body: { locations: [listed] } }),
  );
  dispatch(saveFavourite(museum, 'Work'));
  await told('Failed', 'Failed', 'Location Saved');
  expect(fetch.mock.calls.filter(([url]) => url.endsWith('/addFavourite'))).toHaveLength(1);
});

test('a place that waits to be saved never reaches the account of the next customer', async () => {
  let answer = (_reply: Response) => {};
  const saved = new Promise<Response>(resolve => {
    answer = resolve;
  });
  const fetch = vi.fn(() => saved);
  vi.stubGlobal('fetch', fetch);
  start('asha');
  const { dispatch } = createCabStore();
  const home = { latitude: 22.02, longitude: 78.02, description: 'Home' };
  dispatch(saveFavourite(home, 'Home'));
  dispatch(saveFavourite(home, 'My home'));
  const { lastSave } = OlaUtil;
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledOnce());
  start('ravi');
  answer(Response.json({ status: { code: '200' }, body: {} }));
  await lastSave;
  expect(fetch).toHaveBeenCalledOnce();
});
