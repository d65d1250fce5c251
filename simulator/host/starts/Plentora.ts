import { customerNamed, customers } from '../../servers/finance/customers';
import type { StartChoice } from '../choice';

/** The last one comes with a record that the program can't read. */
export const customerNames = [...Object.keys(customers), 'unreadable'];
export const segments = ['DF'];

/** The customer record as the host app hands it over. */
export function startProps({ customer, segment }: StartChoice): object {
  if (customer === 'unreadable') return { userdata: '{"userId":["ASHA01"]}' };
  const { record } = customerNamed(customer);
  return { userdata: JSON.stringify({ ...record, userSegment: segment }) };
}
