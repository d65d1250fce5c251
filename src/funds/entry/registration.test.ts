import { beforeEach, expect, test, vi } from 'vitest';
import { endSession, startSession } from '../core/startSession';
import { registerClientCode } from './registration';

// The host's encryption is played by records that hold the plain text.
vi.mock('../core/host', () => ({
  hostBridge: () => undefined,
  encryptNative: async (text: string) => ({ text }),
  decryptNative: async ({ text }: { text: string }) => ({ decryptedPayload: text }),
}));

let sent: string[];
let meanwhile: () => void;

const longRecord = 'é'.repeat(100_000);

/** Answers all inquiries at once; then comes what happens `meanwhile`. */
beforeEach(() => {
  sent = [];
  meanwhile = () => {};
  const text = `<Reply><Header>1</Header><Body>${longRecord}</Body><XML>3</XML></Reply>`;
  vi.stubGlobal('fetch', async (url: string) => {
    const path = url.split('/').at(-1) ?? '';
    sent.push(path);
    if (path === 'nominee') meanwhile();
    const client = { ErrorCode: '', Data: [{ MWIClientCode: 'MF1' }] };
    return Response.json({ text: path === 'clientCreation' ? JSON.stringify(client) : text });
  });
});

const start = (OberlynxID: string) =>
  startSession({ zelmarquinParams: JSON.stringify({ OberlynxID }) });

const register = () =>
  registerClientCode({
    kycReply: '<Reply><APP_PAN_INQ>1</APP_PAN_INQ><APP_PAN_SUMM>2</APP_PAN_SUMM></Reply>',
    account: { AccountNumber: '501' },
  });

test('no client is registered for a customer who has gone', async () => {
  const host = start('OBX1');
  expect(await register()).toMatchObject({ ended: 'done', result: { MWIClientCode: 'MF1' } });
  expect(sent).toContain('clientCreation');

  for (const leave of [() => endSession(host), () => start('OBX2')]) {
    sent = [];
    meanwhile = leave;
    expect(await register()).toMatchObject({ ended: 'refused' });
    expect(sent).toEqual(['clientInfo', 'accountInfo', 'nominee']);
  }
});
