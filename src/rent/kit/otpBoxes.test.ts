import { expect, test } from 'vitest';
import { edited, emptyBoxes } from './otpBoxes';

type Edit = [box: number, text: string];

test.each<[string, Edit[], string, number]>([
  [
    'typed one by one',
    [
      [0, '4'],
      [1, '8'],
      [2, '2'],
    ],
    '482',
    3,
  ],
  [
    'replaced behind the old digit',
    [
      [0, '4'],
      [1, '8'],
      [0, '47'],
    ],
    '78',
    1,
  ],
  [
    'replaced before the old digit',
    [
      [0, '4'],
      [1, '8'],
      [0, '74'],
    ],
    '78',
    1,
  ],
  [
    'replaced by the same digit',
    [
      [0, '4'],
      [0, '44'],
    ],
    '4',
    1,
  ],
  [
    'deleted',
    [
      [0, '4'],
      [1, '8'],
      [1, ''],
    ],
    '4',
    0,
  ],
  [
    'deleted and typed anew',
    [
      [0, '4'],
      [1, '8'],
      [1, ''],
      [0, '49'],
    ],
    '49',
    2,
  ],
  [
    'deleted, and another replaced',
    [
      [0, '4'],
      [1, '8'],
      [2, '2'],
      [2, ''],
      [0, '94'],
    ],
    '98',
    1,
  ],
  ['pasted', [[0, '482913']], '482913', 5],
  [
    'filled in by the phone',
    [
      [0, '482913'],
      [3, '591204'],
    ],
    '591204',
    5,
  ],
  [
    'pasted behind a digit',
    [
      [0, '4'],
      [1, '8'],
      [1, '8482913'],
    ],
    '482913',
    5,
  ],
  [
    'pasted before a digit',
    [
      [0, '4'],
      [1, '8'],
      [1, '4829138'],
    ],
    '482913',
    5,
  ],
  ['of a longer number', [[0, '4829131']], '', 0],
  [
    'full, the last one replaced',
    [
      [0, '482913'],
      [5, '37'],
    ],
    '482917',
    5,
  ],
])('digits %s stand in their boxes', (_, edits, digits, focus) => {
  const boxes = edits.reduce((all, [box, text]) => edited(all, box, text), emptyBoxes);
  expect(boxes.digits.join('')).toBe(digits);
  expect(boxes.focus).toBe(focus);
});
