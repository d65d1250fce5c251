import { useState } from 'react';
import { type FieldRule, faultsOf, fieldsAbove } from './checkedForm';

type Marks<Name extends string> = Partial<Record<Name, 'missing' | 'wrong'>>;

/**
 * The fields of a page and what is wrong with them. A field that the customer has passed is marked
 * quietly, so that nothing moves while he types; the button of the page has every fault written below its
 * field. A mark goes with the next change, or as soon as the value has become good.
 */
export function useCheckedForm<Values extends { [Name in keyof Values]?: string }>(
  start: Values,
  rules: readonly FieldRule<keyof Values & string>[],
) {
  type Name = keyof Values & string;
  const [{ values, marks }, setForm] = useState({ values: start, marks: {} as Marks<Name> });

  /** Changes by what the form is now: an answer may come while the customer types. */
  function change(next: Partial<Values> | ((current: Values) => Partial<Values>)) {
    setForm(current => {
      const changed = typeof next === 'function' ? next(current.values) : next;
      const kept = Object.entries(current.marks).filter(([field]) => !(field in changed));
      return {
        values: { ...current.values, ...changed },
        marks: Object.fromEntries(kept) as Marks<Name>,
      };
    });
  }

  function mark(fields: Name[], as: 'missing' | 'wrong') {
    const faults = faultsOf(values, rules, fields);
    const found = Object.fromEntries(faults.map(({ field }) => [field, as])) as Marks<Name>;
    setForm(current => ({
      ...current,
      marks: as === 'wrong' ? { ...current.marks, ...found } : { ...found, ...current.marks },
    }));
    return faults[0]?.fault;
  }

  /** What stands below a marked field. */
  function errorOf(field: Name): string | undefined {
    const [fault] = marks[field] ? faultsOf(values, rules, [field]) : [];
    return fault && (fault.note ?? (marks[field] === 'wrong' ? fault.fault : ''));
  }

  return {
    values,
    change,
    errorOf,
    /** What a text field needs to show its value and to take another. */
    input: (field: Name) => ({
      value: values[field],
      error: errorOf(field),
      onChangeText: (text: string) => change({ [field]: text } as Partial<Values>),
    }),
    /** Marks what is missing above the field that the customer has come to; in all fields without one. */
    checkAbove: (reached?: Name) => void mark(fieldsAbove(rules, reached), 'missing'),
    /** Marks everything that is wrong and gives the first fault. */
    check: () => mark(fieldsAbove(rules), 'wrong'),
  };
}
