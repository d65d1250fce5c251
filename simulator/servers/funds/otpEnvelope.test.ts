import { beforeAll, expect, test } from 'vitest';
import { openRequest, otpSettings, sealReply } from './otpEnvelope';

const simulated = globalThis as typeof globalThis & { simulatorValues?: object };
let envelope: typeof import('../../../src/funds/core/gateway/envelope');

beforeAll(async () => {
  simulated.simulatorValues = otpSettings;
  envelope = await import('../../../src/funds/core/gateway/envelope');
});

test('the service reads what the program sends, and the program what it answers', () => {
  const request = { MobileNumber: '9820012345', OTP: '₹ 123' };
  expect(openRequest(envelope.encryptBody(request))).toEqual(request);
  expect(openRequest(envelope.encryptBody(JSON.stringify(request)))).toEqual(request);
  expect(envelope.decryptResponse(sealReply({ ResponseCode: '000' }))).toEqual({
    ResponseCode: '000',
  });
});

test('an answer that cannot be opened gives nothing', () => {
  const reply = sealReply({ ResponseCode: '000' });
  const other = sealReply({ ResponseCode: '999' });
  const broken = [
    undefined,
    {},
    { ...reply, encryptedKey: other.encryptedKey },
    { ...reply, encryptedData: reply.encryptedData.slice(0, 20) },
  ];
  expect(broken.map(envelope.decryptResponse)).toEqual(broken.map(() => undefined));
});

test('a client code is always enciphered alike', () => {
  expect(envelope.encrypt(100201)).toBe(envelope.encrypt('100201'));
});
