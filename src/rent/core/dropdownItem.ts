/** An entry of every picker: `label` is shown, `name` is the value. */
export interface DropdownItem {
  id: string | number;
  name: string;
  label: string;
  /** Of a landlord. It tells apart who was added anew with another account. */
  accountNo?: string;
}

/** Month labels as they are, for a picker. */
export function getRentMonths(labels: string[]): DropdownItem[] {
  return labels.map((label, id) => ({ id, name: label, label }));
}
