import type { JsonRecord } from '../../../common/reading';
import type { Endpoint } from '../gateway/endpoints';
import type { Environment } from './environment';
import { readWhole, type StoreOutcome } from './secureLoad';

interface ClearCall<Records> {
  /** Takes all that the store keeps from a reply, and throws when any of it doesn't fit. */
  read: (data: JsonRecord) => Records;
  save: (records: Records) => void;
}

/** Loads what needs no encryption: from the endpoint's sample in stub mode, else with a plain GET. */
export async function clearLoad<Records>(
  { api, session }: Environment,
  endpoint: Endpoint,
  { read, save }: ClearCall<Records>,
): Promise<StoreOutcome> {
  const result = await api.getApiResult(endpoint);
  if (session.ended) return { ended: 'overtaken' };
  const brought = 'data' in result ? readWhole(endpoint.url, () => read(result.data)) : undefined;
  if (!brought) return { ended: 'failed' };
  save(brought.records);
  return { ended: 'done' };
}
