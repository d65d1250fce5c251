/** What a field must fulfil. A field may have several rules; it shows the first that it breaks. */
export interface FieldRule<Name> {
  field: Name;
  accepts: { test: (value: string) => boolean };
  /** What the customer is told. */
  fault: string;
  /** Stands below the field as soon as it is marked, in place of the fault. */
  note?: string;
}

type Values<Name extends string> = Partial<Record<Name, string>>;

/** What is wrong with the named fields, in the order of the rules. */
export function faultsOf<Name extends string>(
  values: Values<Name>,
  rules: readonly FieldRule<Name>[],
  fields: readonly Name[],
): FieldRule<Name>[] {
  return rules.filter(
    ({ field, accepts }) => fields.includes(field) && !accepts.test(values[field] ?? ''),
  );
}

/** The fields that a customer has passed when he comes to this one; all without one. */
export function fieldsAbove<Name>(rules: readonly FieldRule<Name>[], reached?: Name): Name[] {
  const fields = [...new Set(rules.map(({ field }) => field))];
  const index = reached === undefined ? -1 : fields.indexOf(reached);
  return index < 0 ? fields : fields.slice(0, index);
}
