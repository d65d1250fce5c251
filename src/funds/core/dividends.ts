import { type Flag, isSet } from '../../common/flags';

const dividendOptions = [
  { id: 0, label: 'Payout', value: 'P' },
  { id: 1, label: 'Reinvest', value: 'R' },
];

export type DividendOption = (typeof dividendOptions)[number];

export interface PayingFund {
  IsDividend?: Flag;
  DividendOption?: string;
}

/** What can become of dividends. A fund without any has the same options, of which nobody is asked. */
export function dividendChoices({ IsDividend, DividendOption }: PayingFund): DividendOption[] {
  const only = dividendOptions.filter(({ value }) => value === DividendOption);
  return isSet(IsDividend) && only.length > 0 ? only : dividendOptions;
}
