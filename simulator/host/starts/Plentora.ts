import '../fonts.css';
import { customerNamed, customers } from '../../servers/finance/customers';
import type { StartChoice } from '../choice';

export const customerNames = Object.keys(customers);
export const segments = ['DF'];

/** The customer record as the host app hands it over. */
export function startProps({ customer, segment }: StartChoice): object {
  const { record } = customerNamed(customer);
  return { userdata: JSON.stringify({ ...record, userSegment: segment }) };
}
