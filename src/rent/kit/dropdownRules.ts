import type { DropdownItem } from '../core/dropdownItem';

export interface DropdownOption extends Partial<DropdownItem> {
  label: string;
  /** The type code of an account; `name` is its number then. */
  accType?: string;
}

export interface DropdownConfig {
  placeholder?: string;
  /** The screen that shows the list: some have texts and a width of their own. */
  screen?: string;
  isfullwidthAvailable?: boolean;
}

const accountScreens = ['Enroll', 'RentCollect'];

export function rowText({ accType, name, label }: DropdownOption, screen = ''): string {
  return accountScreens.includes(screen) ? `${accType} | ${name}` : label;
}

/** What the box shows once a row was picked. */
export function chosenText({ name, label }: DropdownOption, screen = ''): string {
  return accountScreens.includes(screen) ? (name ?? '') : label;
}

const margins: Record<string, number> = {
  Enroll: 40,
  RentList: 40,
  PropertyDetails: 40,
  Locker: 40,
  QuickPayUpi: 40,
  RentCollect: 80,
  RentVpa: 80,
};

export function listWidth({ isfullwidthAvailable, screen = '' }: DropdownConfig, width: number) {
  return width - (isfullwidthAvailable ? (margins[screen] ?? 60) : 225);
}
