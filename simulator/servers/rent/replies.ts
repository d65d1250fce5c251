import type { Call } from '../backEnd';
import type { RentServerState } from './state';

/** The envelope of every reply. */
export interface Reply {
  status: { code: string; message: string };
  body?: Record<string, unknown>;
}

export type RentCall = Call<RentServerState>;
export type Operation = (call: RentCall, request: Request) => Reply;

export function accepted(body?: Record<string, unknown>): Reply {
  return { status: { code: '200', message: 'Success' }, body };
}

export function refused(code: string, message: string, body?: Record<string, unknown>): Reply {
  return { status: { code, message }, body };
}

/** The fields of a request, read as the kind that an operation expects. */
export class Request {
  readonly fields: Record<string, unknown>;

  constructor(body: unknown) {
    this.fields =
      typeof body === 'object' && body !== null ? (body as Record<string, unknown>) : {};
  }

  has(name: string): boolean {
    return this.fields[name] !== undefined;
  }

  text(name: string): string {
    const value = this.fields[name];
    return value === undefined || value === null ? '' : String(value);
  }

  /** Forms send amounts as typed; the server keeps numbers. */
  amount(name: string): number {
    return Number(this.text(name).replace(/,/g, '')) || 0;
  }

  /** A day, also out of a date-time in another zone. */
  day(name: string): string {
    const value = this.text(name);
    if (!value.includes('T')) return value;
    return new Date(new Date(value).getTime() + 330 * 60_000).toISOString().slice(0, 10);
  }

  inner(name: string): Request {
    return new Request(this.fields[name]);
  }

  list(name: string): Request[] {
    const value = this.fields[name];
    return Array.isArray(value) ? value.map(entry => new Request(entry)) : [];
  }
}
