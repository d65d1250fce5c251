import type { AmountRing } from './budgetRings';

/** The shades of a ring beyond its first turn: "d" for where it ends, "l" for the way there. */
function shadesOf(dark: string, light: string): Record<string, string> {
  const named = (letter: string, colors: string) =>
    colors.split(/\s+/).map((color, index) => [letter + index, color]);
  return Object.fromEntries([...named('d', dark), ...named('l', light)]);
}

/** Of inflows, outflows and savings. */
const families = [
  shadesOf(
    `#FB8313 #F78012 #F37E10 #EF7B0E #EB780D #E7750B #E3720A #DF6F08
     #DB6D06 #D76A05 #D66905 #D66904 #D56904 #D56804 #D46803 #D36703`,
    '#FFC535 #FFAC28 #FF9F22 #FF931B',
  ),
  shadesOf(
    `#F1461D #F1461D #F1451C #F1451C #F1441C #F1441C #F1441C #F1431B
     #F1431B #F0431B #F0431B #F0421A #F0411A #F04019 #F04019 #F03F18`,
    '#FF925A #FC814D #F97140 #F66032',
  ),
  shadesOf(
    `#22A36A #22A36A #21A26A #21A26A #20A169 #20A169 #20A169 #1E9F69
     #1E9F69 #1D9E69 #1D9E69 #1B9D68 #1A9C68 #199B68 #189A67 #179967`,
    '#55D079 #4FCB77 #4AC676 #44C174',
  ),
];

/** Up to so many turns, the shades from the beginning of the last turn to its end. */
const bands: [upTo: number, shades: string][] = [
  [1.2, 'd0 d0 d0'],
  [1.4, 'l0 l0 d1'],
  [1.6, 'l0 l0 d2'],
  [1.8, 'l0 l1 d3'],
  [2, 'l2 d0 d4'],
  [2.09, 'd0 d0 d0'],
  [2.2, 'l2 d0 d5'],
  [2.4, 'l2 l2 d6'],
  [2.6, 'l2 l2 d7'],
  [2.8, 'l2 l2 d8'],
  [2.9, 'l3 d0 d9'],
  [3.2, 'l3 d0 d10'],
  [3.4, 'l3 l3 d11'],
  [3.6, 'l3 l3 d12'],
  [3.8, 'l3 l3 d13'],
  [4, 'l3 d0 d14'],
  [Number.POSITIVE_INFINITY, 'd15 d15 d15'],
];

/** A ring that has gone round is darker with each part of a turn. `place` counts from the outside. */
export function deepened(ring: AmountRing, place: number): AmountRing {
  const shades = families[place];
  const [, names] = bands.find(([upTo]) => ring.turns <= upTo) ?? [];
  if (ring.turns <= 1 || !shades || !names) return ring;
  return { ...ring, colors: names.split(' ').map(name => shades[name] ?? '') };
}
