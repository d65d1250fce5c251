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

/** Of two landlords with one name each shows his UPI address too. */
export function labelAmong({ id, name, label }: DropdownOption, all: DropdownOption[]): string {
  const isAlone = all.filter(other => other.label === label).length < 2;
  return isAlone || !name || name === String(id) ? label : `${label} (${name})`;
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
