import { createCipheriv, createDecipheriv, generateKeyPairSync, randomBytes } from 'node:crypto';
import forge from 'node-forge';
import type { EncryptedEnvelope } from '../../../src/funds/core/gateway/envelope';

const { decode64, encode64 } = forge.util;

/** One pair opens the requests, the other the replies. */
const makePair = () =>
  generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
  });
const requestPair = makePair();
const replyPair = makePair();

function certificateOf({ publicKey, privateKey }: ReturnType<typeof makePair>): string {
  const certificate = forge.pki.createCertificate();
  certificate.publicKey = forge.pki.publicKeyFromPem(publicKey);
  certificate.serialNumber = '01';
  certificate.validity.notBefore = new Date('2020-01-01');
  certificate.validity.notAfter = new Date('2050-01-01');
  const name = [{ name: 'commonName', value: 'One-time passwords of the simulator' }];
  certificate.setSubject(name);
  certificate.setIssuer(name);
  certificate.sign(forge.pki.privateKeyFromPem(privateKey), forge.md.sha256.create());
  return forge.pki.certificateToPem(certificate);
}

/** What the program must know of the keys. */
export const otpSettings = {
  fundsOtpCertificate: certificateOf(requestPair),
  fundsOtpPrivateKey: replyPair.privateKey,
};

export function openRequest(body: unknown): Record<string, string | number> {
  const { encryptedKey, encryptedData, iv } = body as EncryptedEnvelope;
  const privateKey = forge.pki.privateKeyFromPem(requestPair.privateKey);
  const key = Buffer.from(privateKey.decrypt(decode64(encryptedKey), 'RSAES-PKCS1-V1_5'), 'binary');
  const decipher = createDecipheriv('aes-128-cbc', key, Buffer.from(iv, 'base64'));
  const text = decipher.update(encryptedData, 'base64', 'utf8') + decipher.final('utf8');
  return JSON.parse(text);
}

export function sealReply(reply: object) {
  const key = randomBytes(8).toString('hex');
  const iv = randomBytes(16);
  const cipher = createCipheriv('aes-128-cbc', Buffer.from(key), iv);
  const sealed = Buffer.concat([iv, cipher.update(JSON.stringify(reply)), cipher.final()]);
  const publicKey = forge.pki.publicKeyFromPem(replyPair.publicKey);
  return {
    requestId: '',
    service: '',
    encryptedKey: encode64(publicKey.encrypt(key, 'RSAES-PKCS1-V1_5')),
    oaepHashingAlgorithm: 'NONE',
    iv: '',
    encryptedData: sealed.toString('base64'),
    clientInfo: '',
    optionalParam: '',
  };
}
