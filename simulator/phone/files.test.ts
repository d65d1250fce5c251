import { afterEach, expect, test, vi } from 'vitest';
import { downloadFile, fetchFile, openFile, saveFile, shareFile } from '../../src/common/files';
import { calls } from '../host/bridge';
import { files } from './files';
import { start } from './start';

const statement = {
  name: 'Rent/2026.pdf',
  type: 'application/pdf',
  url: 'http://bank/pdf',
} as const;

afterEach(() => {
  for (const path of Object.keys(files)) delete files[path];
  calls.length = 0;
  start.choice.os = 'android';
  vi.unstubAllGlobals();
});

function answer(body: string, status = 200) {
  vi.stubGlobal('fetch', async () => new Response(body, { status }));
}

test.each([
  ['android', '/Download/Rent2026.pdf', 'notify'],
  ['ios', '/Documents/Rent2026.pdf', undefined],
] as const)(
  'a download lies where a customer of %s looks for it, and opens',
  async (os, path, told) => {
    start.choice.os = os;
    answer('%PDF-1.7 rent');
    const outcome = await downloadFile(statement);
    expect(files).toEqual({ [path]: '%PDF-1.7 rent' });
    expect(calls[0]?.[1]).toBe(told);
    if (!outcome.ok) throw new Error(outcome.reason);
    expect(await openFile(outcome.file)).toBe(true);
    expect(calls.at(-1)?.slice(0, 2)).toEqual(['Files', 'open']);
  },
);

test('a second download of the same name leaves the first', async () => {
  start.choice.os = 'ios';
  answer('%PDF-first');
  await downloadFile(statement);
  answer('%PDF-second');
  await downloadFile(statement);
  expect(files).toEqual({
    '/Documents/Rent2026.pdf': '%PDF-first',
    '/Documents/Rent2026 (1).pdf': '%PDF-second',
  });
});

test('nothing stays behind when the server refuses, sends an error page or breaks off', async () => {
  answer('{"error":{"message":"No data"}}', 500);
  expect(await downloadFile(statement)).toMatchObject({ status: 500, text: /No data/ });
  answer('<html>Session expired</html>');
  expect(await downloadFile(statement)).toMatchObject({
    ok: false,
    reason: 'refused',
    status: 200,
  });
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  expect(await downloadFile(statement)).toEqual({ ok: false, reason: 'connection' });
  expect(files).toEqual({});
  expect(calls).toEqual([]);
});

test.each([
  ['android', '/Download/Flat.png'],
  ['ios', '/Documents/Flat.png'],
] as const)(
  "the customer's own file takes the place of its former copy on %s",
  async (os, path) => {
    start.choice.os = os;
    for (const content of ['first', 'second \xe2']) {
      await saveFile({ name: 'Flat.png', type: 'image/png' }, btoa(content));
    }
    expect(files).toEqual({ [path]: 'second \xe2' });
  },
);

test('a fetched file is shared from the app', async () => {
  answer('%PDF-ticket');
  const outcome = await fetchFile({ ...statement, name: 'Ticket.pdf' });
  if (!outcome.ok) throw new Error(outcome.reason);
  await shareFile(outcome.file, { message: 'PNR' });
  const url = 'file:///Cache/Ticket.pdf';
  expect(calls.at(-1)?.[2]).toMatchObject({ url, message: 'PNR', type: 'application/pdf' });
});
