import type { HostParams } from '../../../src/funds/core/hostParams';
import { fundsCustomer, fundsCustomers } from '../../servers/funds/customers';
import type { StartChoice } from '../choice';

export const customerNames = Object.keys(fundsCustomers);

export const segments = ['QORVIRWC', 'QORVIRPC', 'DUDOREZE', 'QORVIRPB', 'QORVRNRI'];

/** The start record as the host app hands it over. `target` is a deep link. */
export function startProps({ customer, segment, from, target }: StartChoice): object {
  const { host } = fundsCustomer(customer);
  const record: HostParams = {
    ...host,
    Platform: from === 'KALVO' ? 'Kalvoret' : 'Harlune',
    Segment: segments.includes(segment) ? segment : host.Segment,
    DeepLinking: target,
  };
  return { zelmarquinParams: JSON.stringify(record) };
}
