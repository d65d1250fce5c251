import { textsOf } from '../../../common/reading';
import { saveString } from '../../../common/storage';
import type { Session } from '../session';
import { settings } from '../settings';
import { exchange, type GeneralApiProblem, getGeneralApiProblem } from './exchange';

export type AuthTokenResult =
  { ok: true; access_token: string } | { ok: false; problem: GeneralApiProblem };

/** Gets this start the token that every secure request carries; nothing when the gateway sent none. */
export async function getAuthToken(session: Session): Promise<AuthTokenResult | undefined> {
  const client = btoa(`${settings.gatewayKey}:${settings.clientSecret}`);
  const reply = await exchange({
    url: `${settings.gatewayBaseUrl}/clientcredentials/GenerateAccessToken`,
    method: 'POST',
    headers: {
      Authorization: `Basic ${client}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    },
    body: 'grant_type=client_credentials',
  });
  if (!reply.ok) {
    const problem = getGeneralApiProblem(reply);
    return problem ? { ok: false, problem } : undefined;
  }
  const { access_token } = textsOf(reply.data, 'access_token');
  if (!access_token || session.ended) return undefined;
  session.accessToken = access_token;
  await saveString('access_token', access_token);
  return { ok: true, access_token };
}

/**
 * Gets a new token when the gateway has refused the one that there is, and says whether there is one to go on
 * with. Requests that run together share it.
 */
export async function renewRefusedToken(session: Session): Promise<boolean> {
  if (session.refusedToken !== session.accessToken) return true;
  session.renewal ??= getAuthToken(session).finally(() => {
    session.renewal = undefined;
  });
  await session.renewal;
  return session.refusedToken !== session.accessToken;
}
