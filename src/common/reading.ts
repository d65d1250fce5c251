/**
 * What servers and host apps send is unknown until it has been read. These give what a screen can rely on: texts that
 * are texts, lists that are lists.
 */
export type JsonRecord = Record<string, unknown>;

export function recordOf(value: unknown): JsonRecord | undefined {
  const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
  return isRecord ? (value as JsonRecord) : undefined;
}

/** A record that comes as JSON text or as itself, as host apps hand over their start data. */
export function readRecord(data: unknown): JsonRecord | undefined {
  if (typeof data !== 'string') return recordOf(data);
  try {
    return recordOf(JSON.parse(data));
  } catch {
    return undefined;
  }
}

/** A text or a number as text, anything else as the empty text. */
export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

/** The named fields of a record as texts. */
export function textsOf<Name extends string>(
  value: unknown,
  ...names: Name[]
): Record<Name, string> {
  const record = recordOf(value) ?? {};
  const texts = names.map(name => [name, textOf(record[name])]);
  return Object.fromEntries(texts);
}

/** A list with each entry read; nothing when the value is no list. */
export function listOf<Entry>(
  value: unknown,
  read: (entry: unknown) => Entry,
): Entry[] | undefined {
  return Array.isArray(value) ? value.map(read) : undefined;
}

/** The records of a list, each read; what is no record is left out. Nothing when the value is no list. */
export function recordsOf<Entry>(
  value: unknown,
  read: (record: JsonRecord) => Entry,
): Entry[] | undefined {
  return listOf(value, recordOf)
    ?.filter(record => record !== undefined)
    .map(read);
}

/** The value when it is one of these words, else nothing. */
export function wordOf<Word extends string>(value: unknown, ...words: Word[]): Word | undefined {
  return words.find(word => word === value);
}

/** A text or a number as text; nothing for anything else. */
export function someText(value: unknown): string | undefined {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

/** A text or a number as it came; nothing for anything else. */
export function figureOf(value: unknown): string | number | undefined {
  return typeof value === 'string' || typeof value === 'number' ? value : undefined;
}

/** A number, also one that is written as text; nothing for anything else. */
export function numberOf(value: unknown): number | undefined {
  const text = textOf(value).trim();
  const number = Number(text);
  return text !== '' && Number.isFinite(number) ? number : undefined;
}

/** The texts of a list; nothing when the value is no list. */
export const textList = (value: unknown) => listOf(value, textOf);

type FieldReaders = Record<string, (value: unknown) => unknown>;
type Missing<Fields extends FieldReaders> = {
  [Name in keyof Fields]: undefined extends ReturnType<Fields[Name]> ? Name : never;
}[keyof Fields];
type Flat<Fields> = { [Name in keyof Fields]: Fields[Name] };
type RecordWith<Fields extends FieldReaders> = Flat<
  { [Name in Exclude<keyof Fields, Missing<Fields>>]: ReturnType<Fields[Name]> } & {
    [Name in Missing<Fields>]?: ReturnType<Fields[Name]>;
  }
>;

/**
 * Makes a reader of records from a table of their fields. A named field of a wrong kind is left out, or empty where
 * its reader says so; all others stay as they came, because they are only passed on.
 */
export function recordReader<Fields extends FieldReaders>(fields: Fields) {
  return (value: unknown): RecordWith<Fields> => {
    const record: JsonRecord = { ...recordOf(value) };
    for (const [name, read] of Object.entries(fields)) {
      const field = read(record[name]);
      if (field === undefined) delete record[name];
      else record[name] = field;
    }
    return record as RecordWith<Fields>;
  };
}

type Whole<Fields extends FieldReaders> = {
  [Name in keyof Fields]: NonNullable<ReturnType<Fields[Name]>>;
};

/** The same for records that are worth nothing without one of the named fields. */
export function wholeReader<Fields extends FieldReaders>(fields: Fields) {
  const read = recordReader(fields);
  return (value: unknown): Whole<Fields> | undefined => {
    const record: JsonRecord = read(value);
    const isWhole = Object.keys(fields).every(name => record[name] !== undefined);
    return isWhole ? (record as Whole<Fields>) : undefined;
  };
}
