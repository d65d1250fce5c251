import type { DropdownItem } from '../../core/dropdownItem';
import type { InputConfig } from '../../kit/fields/inputConfig';

/** How often a payment is made again, and how often in all. */
export interface Series {
  frequency: string;
  instalments: string;
}

const periods = ['Monthly', 'Quarterly', 'Half Yearly', 'Yearly'];

/** The frequencies by the codes that a service has for them, from monthly to yearly. */
export function frequencyItems(codes: readonly string[]): DropdownItem[] {
  return codes.map((name, index) => ({ id: index + 1, name, label: periods[index] ?? '' }));
}

/** By the codes of the rent server. */
export const frequencies = frequencyItems(['MN', 'QT', 'HY', 'YR']);

export const instalmentsField = {
  label: 'Installments',
  regexp: /^[0-9]*$/,
  isRequired: true,
  maxLength: 20,
  keyBoardType: 'number-pad',
  errorMsg: 'Enter no of installments',
} satisfies InputConfig;
