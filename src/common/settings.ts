/**
 * The names that a program's settings must have. The values stand in a file that is chosen when the
 * program is built; the build stops at a name without a value of its kind.
 */
export type SettingNames = Readonly<Record<string, 'text' | 'number'>>;

export type SettingsOf<Names extends SettingNames> = {
  readonly [Name in keyof Names]: Names[Name] extends 'number' ? number : string;
};

/** What is wrong with the values, a line a name; nothing when the program can be built with them. */
export function settingFaults(names: SettingNames, values: Record<string, unknown>): string[] {
  const faults = Object.entries(names).flatMap(([name, kind]) => {
    const value = values[name];
    if (value === undefined || value === '') return [`${name} has no value`];
    if (kind === 'number' && !Number.isFinite(value)) return [`${name} must be a number`];
    if (kind === 'text' && typeof value !== 'string') return [`${name} must be a text`];
    return [];
  });
  const unknown = Object.keys(values).filter(name => !(name in names));
  return [...faults, ...unknown.map(name => `${name} is not a setting of this program`)];
}
