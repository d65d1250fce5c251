import type { SchemeRecord } from '../core/records';
import { isSearchable } from './useSchemeSearch';

/** The funds with this text in their name. A text too short to search for leaves them all. */
export function fundsNamed(text: string, funds: SchemeRecord[]): SchemeRecord[] {
  if (!isSearchable(text)) return funds;
  const wanted = text.toLowerCase();
  return funds.filter(fund => fund.SCM_SCHEME_NAME.toLowerCase().includes(wanted));
}
