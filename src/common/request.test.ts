import { expect, test, vi } from 'vitest';
import { requestJson } from './request';

test.each([
  [503, '<p>Unavailable</p>', false],
  [504, '{"status":{"code":"504"}}', false],
  [503, '{"status":{"code":"157"}}', true],
  [500, '{"status":{"code":"500"}}', true],
])(
  'with the status %i, %s is read as the word of the server itself: %s',
  async (status, body, ok) => {
    vi.stubGlobal('fetch', async () => new Response(body, { status }));
    expect(await requestJson({ url: 'https://bank.example' })).toMatchObject({ ok });
  },
);
