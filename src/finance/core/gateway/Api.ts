import { DEFAULT_API_CONFIG, type Endpoint } from './endpoints';
import { exchange, type GeneralApiProblem, getGeneralApiProblem, type HttpReply } from './exchange';

export type ApiResult<Answer> = ({ kind: 'ok' } & Answer) | GeneralApiProblem;

interface User {
  id: unknown;
  name: unknown;
}

/** The loads that go out in the clear, or are answered from the samples. */
export class Api {
  constructor(
    readonly config: Pick<typeof DEFAULT_API_CONFIG, 'url' | 'API_MODE'> = DEFAULT_API_CONFIG,
  ) {}

  /** The reply for an endpoint: its sample in stub mode, a plain GET otherwise. */
  async IsStubOrApi({ sample, url }: Endpoint): Promise<HttpReply> {
    if (this.config.API_MODE !== 'stub') return exchange({ url });
    const data = { results: { kind: 'ok', data: (await sample()).default } };
    return { ok: true, problem: null, status: 200, data };
  }

  /** What the endpoint has to tell; nothing when a live answer lacks its result. */
  async getApiResult(endpoint: Endpoint): Promise<ApiResult<{ data: unknown }> | undefined> {
    const reply = await this.IsStubOrApi(endpoint);
    return readReply(reply, body => (body as { results?: ApiResult<{ data: unknown }> }).results);
  }

  async getUsers(): Promise<ApiResult<{ users: User[] }>> {
    const reply = await exchange({ url: `${this.config.url}/users` });
    return readReply(reply, body => ({ kind: 'ok', users: (body as User[]).map(userOf) }));
  }

  async getUser(id: string): Promise<ApiResult<{ user: User }>> {
    const reply = await exchange({ url: `${this.config.url}/users/${encodeURIComponent(id)}` });
    return readReply(reply, body => ({ kind: 'ok', user: userOf(body as User) }));
  }
}

/** Takes from a reply what its caller asked for; "bad-data" when the body has another form. */
export function readReply<Result>(
  reply: HttpReply,
  take: (body: unknown) => Result,
): Result | GeneralApiProblem {
  const problem = reply.ok ? null : getGeneralApiProblem(reply);
  if (problem) return problem;
  try {
    return take(reply.data);
  } catch {
    return { kind: 'bad-data' };
  }
}

function userOf({ id, name }: User): User {
  return { id, name };
}
