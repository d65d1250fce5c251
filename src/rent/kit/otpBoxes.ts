export interface OtpBoxes {
  digits: string[];
  /** The box that the next digit goes to, or may replace. */
  focus: number;
  /** A box that was just emptied: the next digit belongs there, though the focus has gone back. */
  emptied?: number;
}

export const emptyBoxes: OtpBoxes = { digits: ['', '', '', '', '', ''], focus: 0 };

/** What a new text in one box makes of all six. */
export function edited({ digits, emptied }: OtpBoxes, box: number, text: string): OtpBoxes {
  // The phone fills in what it reads in a message, whatever stands there.
  if (text.length === digits.length) return { digits: [...text], focus: digits.length - 1 };
  const back = Math.max(box - 1, 0);
  if (!text) {
    return { digits: digits.map((old, at) => (at === box ? '' : old)), focus: back, emptied: box };
  }
  // A full box takes a new digit in place of its own, and several digits fill those that follow.
  const typed = text.length > 1 ? text.replace(digits[box] ?? '', '') : text;
  const isBack = emptied !== undefined && box === Math.max(emptied - 1, 0);
  const place = isBack ? emptied : box;
  // Without its end it would be another password.
  if (place + typed.length > digits.length) return { digits, focus: box, emptied };
  return {
    digits: digits.map((old, at) => typed[at - place] ?? old),
    focus: Math.min(place + typed.length, digits.length - 1),
  };
}
