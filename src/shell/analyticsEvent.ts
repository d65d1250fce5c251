/** Category, action, label and value, as the host's analytics take them. */
export type AnalyticsEvent = readonly [
  category: string,
  action: string,
  label: string,
  value: string,
];

/** The events of one action, from a table of their names and labels. */
export function events<Name extends string>(
  category: string,
  action: string,
  labels: Record<Name, string>,
): Record<Name, AnalyticsEvent> {
  const rows = Object.entries<string>(labels).map(([name, label]) => [
    name,
    [category, action, label, '0'],
  ]);
  return Object.fromEntries(rows);
}
