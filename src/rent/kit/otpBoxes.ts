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
  const typed = text.length > 1 ? without(digits[box] ?? '', text) : text;
  // The phone fills in what it reads in a message, whatever stands there. A customer pastes it to what stands there.
  const whole = [text, typed].find(one => one.length === digits.length);
  if (whole) return { digits: [...whole], focus: digits.length - 1 };
  const back = Math.max(box - 1, 0);
  if (!text) {
    return { digits: digits.map((old, at) => (at === box ? '' : old)), focus: back, emptied: box };
  }
  // Several digits fill the boxes that follow.
  const isBack = emptied !== undefined && box === Math.max(emptied - 1, 0);
  const place = isBack ? emptied : box;
  // Without its end it would be another password.
  if (place + typed.length > digits.length) return { digits, focus: box, emptied };
  return {
    digits: digits.map((old, at) => typed[at - place] ?? old),
    focus: Math.min(place + typed.length, digits.length - 1),
  };
}

/** A full box takes a new digit in place of its own, on either side of that. */
function without(own: string, text: string): string {
  if (text.startsWith(own)) return text.slice(own.length);
  return text.endsWith(own) ? text.slice(0, -own.length) : text;
}
