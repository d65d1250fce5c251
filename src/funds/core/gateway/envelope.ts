import forge from 'node-forge';
import { settings } from '../settings';

/** The body of a request to the one-time-password service. */
export interface EncryptedEnvelope {
  requestId: '';
  service: '';
  encryptedKey: string;
  oaepHashingAlgorithm: 'NONE';
  iv: string;
  encryptedData: string;
  clientInfo: '';
  optionalParam: '';
}

const { decode64, encode64, decodeUtf8, encodeUtf8 } = forge.util;
const ivLength = 16;

/** Encrypts a body for the one-time-password service. Fails rather than give anything readable. */
export function encryptBody(data: unknown): EncryptedEnvelope {
  const certificate = forge.pki.certificateFromPem(settings.otpServiceCertificate);
  const publicKey = certificate.publicKey as forge.pki.rsa.PublicKey;
  const key = encodeUtf8(settings.otpRequestKey);
  const iv = encodeUtf8(settings.otpRequestIv);
  const text = typeof data === 'string' ? data : JSON.stringify(data);
  return {
    requestId: '',
    service: '',
    encryptedKey: encode64(publicKey.encrypt(key, 'RSAES-PKCS1-V1_5')),
    oaepHashingAlgorithm: 'NONE',
    iv: encode64(iv),
    encryptedData: encode64(encipher(text, key, iv)),
    clientInfo: '',
    optionalParam: '',
  };
}

/** Opens a reply of the one-time-password service; gives nothing when that can't be done. */
export function decryptResponse(reply: unknown): unknown {
  try {
    const { encryptedKey, encryptedData } = Object(reply);
    const privateKey = forge.pki.privateKeyFromPem(settings.otpPrivateKey);
    const key = privateKey.decrypt(decode64(encryptedKey), 'RSAES-PKCS1-V1_5');
    const sealed = decode64(encryptedData);
    return JSON.parse(decipher(sealed.slice(ivLength), key, sealed.slice(0, ivLength)));
  } catch {
    return undefined;
  }
}

/** Enciphers one value, such as a client code, for the adviser's platform. */
export function encrypt(value: unknown): string {
  const key = encodeUtf8(settings.adviserPassPhrase).padEnd(16, '\0');
  return encode64(encipher(String(value), key, key));
}

function encipher(text: string, key: string, iv: string): string {
  const cipher = forge.cipher.createCipher('AES-CBC', key);
  cipher.start({ iv });
  cipher.update(forge.util.createBuffer(encodeUtf8(text)));
  if (!cipher.finish()) throw new Error('The text could not be encrypted');
  return cipher.output.getBytes();
}

function decipher(sealed: string, key: string, iv: string): string {
  const cipher = forge.cipher.createDecipher('AES-CBC', key);
  cipher.start({ iv });
  cipher.update(forge.util.createBuffer(sealed));
  if (!cipher.finish()) throw new Error('The text could not be decrypted');
  return decodeUtf8(cipher.output.getBytes());
}
