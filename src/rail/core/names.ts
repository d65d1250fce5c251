import { RailData } from './session';

/** The name of a quota code, empty when the master data lacks it. */
export function getQuotaName(code: string): string {
  return RailData.quotas.find(quota => quota.code === code)?.name ?? '';
}

/** The name of a country code, the code itself when the master data lacks it. */
export function getCountryName(code: string): string {
  return RailData.countries.find(country => country.code === code)?.name ?? code;
}

/** "NEW DELHI" as "New Delhi" */
export function titleCase(text: string): string {
  return text
    .toLowerCase()
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
}
