import type { AmountRing } from './budgetRings';

/** Beyond so many turns: the shades of inflows, outflows and savings, from the beginning of the last turn to its end. */
const bands: [beyond: number, ...shades: string[]][] = [
  [1, '#FB8313 #FB8313 #FB8313', '#F1461D #F1461D #F1461D', '#22A36A #22A36A #22A36A'],
  [1.2, '#FFC535 #FFC535 #F78012', '#FF925A #FF925A #F1461D', '#55D079 #55D079 #22A36A'],
  [1.4, '#FFC535 #FFC535 #F37E10', '#FF925A #FF925A #F1451C', '#55D079 #55D079 #21A26A'],
  [1.6, '#FFC535 #FFAC28 #EF7B0E', '#FF925A #FC814D #F1451C', '#55D079 #4FCB77 #21A26A'],
  [1.8, '#FF9F22 #FB8313 #EB780D', '#F97140 #F1461D #F1441C', '#4AC676 #22A36A #20A169'],
  [2, '#FB8313 #FB8313 #FB8313', '#F1461D #F1461D #F1461D', '#22A36A #22A36A #22A36A'],
  [2.09, '#FF9F22 #FB8313 #E7750B', '#F97140 #F1461D #F1441C', '#4AC676 #22A36A #20A169'],
  [2.2, '#FF9F22 #FF9F22 #E3720A', '#F97140 #F97140 #F1441C', '#4AC676 #4AC676 #20A169'],
  [2.4, '#FF9F22 #FF9F22 #DF6F08', '#F97140 #F97140 #F1431B', '#4AC676 #4AC676 #1E9F69'],
  [2.6, '#FF9F22 #FF9F22 #DB6D06', '#F97140 #F97140 #F1431B', '#4AC676 #4AC676 #1E9F69'],
  [2.8, '#FF931B #FB8313 #D76A05', '#F66032 #F1461D #F0431B', '#44C174 #22A36A #1D9E69'],
  [2.9, '#FF931B #FB8313 #D66905', '#F66032 #F1461D #F0431B', '#44C174 #22A36A #1D9E69'],
  [3.2, '#FF931B #FF931B #D66904', '#F66032 #F66032 #F0421A', '#44C174 #44C174 #1B9D68'],
  [3.4, '#FF931B #FF931B #D56904', '#F66032 #F66032 #F0411A', '#44C174 #44C174 #1A9C68'],
  [3.6, '#FF931B #FF931B #D56804', '#F66032 #F66032 #F04019', '#44C174 #44C174 #199B68'],
  [3.8, '#FF931B #FB8313 #D46803', '#F66032 #F1461D #F04019', '#44C174 #22A36A #189A67'],
  [4, '#D36703 #D36703 #D36703', '#F03F18 #F03F18 #F03F18', '#179967 #179967 #179967'],
];

/** A ring that has gone round is darker with each part of a turn. `place` counts from the outside. */
export function deepened(ring: AmountRing, place: number): AmountRing {
  const [, ...shades] = bands.findLast(([beyond]) => ring.turns > beyond) ?? [];
  const colors = shades[place]?.split(' ');
  return colors ? { ...ring, colors } : ring;
}
