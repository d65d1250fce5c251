import { useState } from 'react';
import { fieldsOver, type InputConfig } from './inputConfig';

/** What of a form is typed in or picked. */
type TextIn<Form> = {
  [Name in keyof Form]-?: string extends Form[Name] ? Name : never;
}[keyof Form];

/** The texts of a form. Those of a record that it opens with are right as long as they aren't changed. */
export function useFields<Name extends string, Form extends Partial<Record<Name, string>>>(
  configs: Record<Name, InputConfig>,
  open: () => Form,
) {
  const [opened] = useState(open);
  const [form, setForm] = useState(opened);
  const fields = fieldsOver(configs, opened);

  function edit(name: TextIn<Form> | Name) {
    return (text: string) => setForm(entered => ({ ...entered, [name]: text }));
  }

  /** What a field gets. */
  function field(name: Name) {
    return { config: fields[name], value: form[name], onChangeText: edit(name) };
  }
  return { opened, form, setForm, fields, edit, field };
}
