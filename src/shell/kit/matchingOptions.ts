/** One entry of a list to choose from. */
export interface Option {
  code: string;
  name: string;
  /** Another name under which typing finds it. */
  searchKey?: string;
  /** Some lists are kept by this in place of the code. */
  id?: number;
}

/** The options that a typed text leaves, in their order. */
export function matchingOptions(options: Option[], typed: string, withCodes: boolean): Option[] {
  const wanted = typed.toLowerCase();
  return options.filter(({ code, name, searchKey }) =>
    [name, searchKey, withCodes ? code : undefined].some(value =>
      value?.toLowerCase().includes(wanted),
    ),
  );
}
