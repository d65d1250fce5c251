import type { Endpoint } from '../gateway/endpoints';
import type { Environment } from './environment';
import { type StoreOutcome, written } from './secureLoad';

/** Loads what needs no encryption: from the endpoint's sample in stub mode, else with a plain GET. */
export async function clearLoad<Data>(
  { api, session }: Environment,
  endpoint: Endpoint,
  save: (data: Data) => void,
): Promise<StoreOutcome> {
  const result = await api.getApiResult(endpoint);
  if (session.ended) return { ended: 'overtaken' };
  if (result?.kind !== 'ok' || !('data' in result)) return { ended: 'failed' };
  return written(endpoint.url, () => save(result.data as Data));
}
