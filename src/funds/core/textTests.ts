/** Words of plain letters, with one blank between two of them. */
export const isAlphabetic = (text: string) => /^[A-Za-z]+(\s[A-Za-z]+)*$/.test(text);

export const hasWhiteSpace = (text: string) => /\s/.test(text);

/** Ends like the number of a tax account: five capitals, four digits and a capital. */
export const isValidPan = (text: string) => /[A-Z]{5}\d{4}[A-Z]$/.test(text);
