import { vi } from 'vitest';

interface BankStub {
  /** The operations that were asked for, in order, and what each was sent. */
  sent: string[];
  bodies: Record<string, unknown>[];
  /** What an operation answers: a reply, at once or later, or something that nobody can read. Left out, it says "200". */
  answers: Record<string, unknown>;
}

/** For tests: a bank that answers each operation as the test says. */
export function stubBank(): BankStub {
  const bank: BankStub = { sent: [], bodies: [], answers: {} };
  vi.stubGlobal('fetch', async (url: string, { body }: { body: string }) => {
    const operation = url.split('/').at(-1) ?? '';
    bank.sent.push(operation);
    bank.bodies.push(JSON.parse(body));
    return new Response(JSON.stringify((await bank.answers[operation]) ?? bankReply()));
  });
  return bank;
}

export function bankReply(body: object = {}, code = '200', message = ''): object {
  return { status: { code, message }, body };
}
