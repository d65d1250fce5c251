import type { Option } from './records';
import { RailData } from './session';

/** The name of a code; nothing when the list lacks it. */
export function nameOf(options: Option[], code?: string): string | undefined {
  return options.find(option => option.code === code)?.name;
}

/** The name of a quota code, empty when the master data lacks it. */
export function getQuotaName(code: string): string {
  return nameOf(RailData.quotas, code) ?? '';
}

/** The name of a country code, the code itself when the master data lacks it. */
export function getCountryName(code: string): string {
  return nameOf(RailData.countries, code) ?? code;
}

/** "NEW DELHI" as "New Delhi" */
export function titleCase(text: string): string {
  return text
    .toLowerCase()
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}
