import { type JsonRecord, listOf, recordOf, textsOf } from '../../../common/reading';
import { DEFAULT_API_CONFIG, type Endpoint } from './endpoints';
import { exchange, type GeneralApiProblem, getGeneralApiProblem, type HttpReply } from './exchange';

export type ApiResult<Answer> = ({ kind: 'ok' } & Answer) | GeneralApiProblem;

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

  /** What the endpoint has to tell; "bad-data" when a live answer lacks its result. */
  async getApiResult(endpoint: Endpoint): Promise<ApiResult<{ data: JsonRecord }>> {
    return readReply(await this.IsStubOrApi(endpoint), body => {
      const results = recordOf(recordOf(body)?.results);
      const data = results?.kind === 'ok' ? recordOf(results.data) : undefined;
      return data && { kind: 'ok', data };
    });
  }

  async getUsers(): Promise<ApiResult<{ users: User[] }>> {
    return readReply(await exchange({ url: `${this.config.url}/users` }), body => {
      const users = listOf(body, userOf);
      return users && { kind: 'ok', users };
    });
  }

  async getUser(id: string): Promise<ApiResult<{ user: User }>> {
    const url = `${this.config.url}/users/${encodeURIComponent(id)}`;
    return readReply(
      await exchange({ url }),
      body => recordOf(body) && { kind: 'ok', user: userOf(body) },
    );
  }
}

type User = ReturnType<typeof userOf>;

const userOf = (user: unknown) => textsOf(user, 'id', 'name');

/** Takes from a reply what its caller asked for; "bad-data" when the body has another form. */
function readReply<Result>(
  reply: HttpReply,
  take: (body: unknown) => Result | undefined,
): Result | GeneralApiProblem {
  const problem = reply.ok ? null : getGeneralApiProblem(reply);
  return problem ?? take(reply.data) ?? { kind: 'bad-data' };
}
