import { NativeModules } from 'react-native';
import { vi } from 'vitest';
import type { MainBridge } from './hostBridge';
import { startSession } from './session';
import { createEnvironment } from './stores/environment';
import { RootStoreModel } from './stores/RootStore';

type Answer = object | (() => object | Promise<object>);

/**
 * A host and a bank for tests. The cipher only writes the key before the text, but the host has one key
 * slot, and a text opens only while its own key is there.
 */
export function openTestBank(answers: Record<string, Answer> = {}) {
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  let hostKey = '';
  const seal = (text: string) => `${hostKey}|${text}`;
  const host = {
    setSessionKey: vi.fn(async (key: string): Promise<string | undefined> => {
      hostKey = key;
      return key;
    }),
    getEncryptedData: async (text: string) => seal(text),
    getencryptionKey: async () => hostKey,
    getDecryptedKey: vi.fn(async (key: string): Promise<string | undefined> => key),
    getDecrytedData: async (text: string, _key: string, _tag: string) => {
      const [key, ...plain] = text.split('|');
      if (key !== hostKey) throw new Error('This text has another key');
      return plain.join('|');
    },
  } satisfies Partial<MainBridge>;
  NativeModules.MainBridge = host;

  /** What the bank could read of each request. */
  const requests: { path: string; envelope: Record<string, unknown>; body: unknown }[] = [];
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    const path = url.split('/').at(-1) ?? '';
    const envelope = JSON.parse(String(init.body ?? '{}'));
    const [key, ...plain] = String(envelope.encryptedData).split('|');
    if (key !== envelope.encryptedKey) throw new Error(`${path} was sealed with two keys`);
    requests.push({ path, envelope, body: JSON.parse(plain.join('|')) });
    const answer = answers[path] ?? new Response('{}', { status: 500 });
    const reply = typeof answer === 'function' ? await answer() : answer;
    init.signal?.throwIfAborted();
    if (reply instanceof Response) return reply;
    const replyKey = `reply to ${path}`;
    const encryptedData = `${replyKey}|${JSON.stringify(reply)}`;
    return Response.json({ encryptedKey: replyKey, encryptedData });
  });
  return { host, requests, answers };
}

/** The program's stores of a customer of that bank. */
export function openTestStore(answers?: Parameters<typeof openTestBank>[0]) {
  const bank = openTestBank(answers);
  const session = startSession({ userId: 'ASHA01', FedID: 'F1' });
  return { ...bank, session, store: RootStoreModel.create({}, createEnvironment(session)) };
}
