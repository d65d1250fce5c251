import type { DropdownItem } from '../core/dropdownItem';

export interface DropdownOption extends Partial<DropdownItem> {
  label: string;
  /** The type code of an account; `name` is its number then. */
  accType?: string;
}

export interface DropdownConfig {
  placeholder?: string;
  /** The screen that shows the list: some have texts of their own. */
  screen?: string;
}

const accountScreens = ['Enroll', 'RentCollect'];

export function rowText(option: DropdownOption, all: DropdownOption[], screen = ''): string {
  const { accType, name } = option;
  return accountScreens.includes(screen) ? `${accType} | ${name}` : labelAmong(option, all);
}

/** What the box shows once a row was picked. */
export function chosenText(option: DropdownOption, all: DropdownOption[], screen = ''): string {
  return accountScreens.includes(screen) ? (option.name ?? '') : labelAmong(option, all);
}

/**
 * Of two landlords with one name each shows his UPI address too, or, where only the accounts differ, his account. One of whom
 * the customer rents two flats has the same in both.
 */
export function labelAmong(option: DropdownOption, all: DropdownOption[]): string {
  const { id, name, label, accountNo } = option;
  const alike = all.filter(other => other.label === label);
  if (alike.length < 2 || name === String(id)) return label;
  const differs = alike.some(other => other.name === name && other.accountNo !== accountNo);
  const mark = (differs && accountNo) || name;
  return mark ? `${label} (${mark})` : label;
}

/** The only item, or the one whose `id` or `name` this is. */
export function firstChoice(items: DropdownItem[], value?: string): DropdownItem | undefined {
  if (items.length === 1) return items[0];
  return items.find(({ id }) => id === value) ?? items.find(({ name }) => name === value);
}

/** Screens often make their rows anew while the list is there. */
export function isSame(one: DropdownOption, other: DropdownOption | undefined): boolean {
  return one.id === other?.id && one.name === other?.name && one.label === other?.label;
}
