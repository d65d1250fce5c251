import { area, block, disc, line, oval, ring } from './shapes';

const coin = (x: number, y: number) =>
  disc(x, y, 7, 'strong') + ring(x, y, 4.6, 'white', 1) + line(`M${x} ${y - 2}v4`, 'white', 1.4);

const coinLayer = (x: number, y: number) =>
  area(`M${x} ${y}v4c0 2 3.6 3.4 8 3.4s8-1.4 8-3.4v-4z`, 'strong') +
  oval(x + 8, y, 8, 3.4, 'middle');

const house = (x: number, y: number, height: number, tone: 'strong' | 'middle') =>
  block(x, y, 9, height, tone, 1) + line(`M${x + 3} ${y + 4}h3M${x + 3} ${y + 8}h3`, 'white', 1.4);

const dialArc = (from: string, to: string) => `M${from}A16 16 0 0 1 ${to}`;

/** A needle between 0 (left, no risk) and 4 (right, the highest). */
const dial = (level: number) => {
  const angle = Math.PI * (1 - (level + 0.5) / 5);
  const tip = `${(24 + 11 * Math.cos(angle)).toFixed(1)} ${(32 - 11 * Math.sin(angle)).toFixed(1)}`;
  return (
    line(dialArc('8 32', '19 16.8'), 'soft', 5) +
    line(dialArc('19 16.8', '29 16.8'), 'middle', 5) +
    line(dialArc('29 16.8', '40 32'), 'strong', 5) +
    line(`M24 32 ${tip}`, 'dark', 2.4) +
    disc(24, 32, 3.2, 'dark')
  );
};

const sheet = (inside: string) =>
  area('M12 6h17l8 8v26a2 2 0 0 1-2 2H12a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2z', 'soft') +
  area('M29 6v8h8z', 'middle') +
  inside;

const speech = (inside: string) =>
  area(
    'M10 8h28a4 4 0 0 1 4 4v18a4 4 0 0 1-4 4H22l-8 7v-7h-4a4 4 0 0 1-4-4V12a4 4 0 0 1 4-4z',
    'soft',
  ) + inside;

/** What pictures are made of, each on a field of 48 x 48. */
export const emblems = {
  bars:
    block(8, 28, 7, 12, 'middle') +
    block(20.5, 21, 7, 19, 'middle') +
    block(33, 13, 7, 27) +
    line('M8 19l9-7 6 4L35 6m-5-.5 5.5.2-.6 5.4', 'dark', 1.8),
  coins:
    coinLayer(8, 32) + coinLayer(8, 26) + coinLayer(8, 20) + coinLayer(25, 32) + coinLayer(25, 26),
  pie:
    disc(23, 25, 16, 'soft') +
    area('M23 25V9a16 16 0 0 1 13.9 24z', 'middle') +
    area('M27 21V5a16 16 0 0 1 16 16z', 'strong'),
  shield:
    area('M24 5l15 5v12c0 10-6.5 17-15 21-8.5-4-15-11-15-21V10z', 'soft') +
    area('M24 5v38c-8.5-4-15-11-15-21V10z', 'middle') +
    line('M17 24l5 5 10-11', 'strong', 3),
  balance:
    line('M24 8v30M15 40h18M9 14l15-3 15 3', 'dark', 2) +
    area('M3 27h12c0 4-2.5 6-6 6s-6-2-6-6z') +
    area('M33 27h12c0 4-2.5 6-6 6s-6-2-6-6z', 'middle') +
    line('M9 14 3.5 27M9 14l5.5 13M39 14l-5.5 13M39 14l5.5 13', 'dark', 1.2),
  plant:
    line('M24 31V15', 'strong', 2.4) +
    area('M24 19c0-7 5-11 13-11 0 8-5 12-13 11z') +
    area('M24 25c0-6-4-9-12-9 0 7 5 10 12 9z', 'middle') +
    area('M14 30h20l-2.5 11a2 2 0 0 1-2 1.5h-11a2 2 0 0 1-2-1.5z', 'dark') +
    block(12, 28, 24, 4, 'grey'),
  tax: sheet(
    line('M16 19h10M16 25h6', 'middle', 2) +
      disc(30, 32, 10, 'strong') +
      line('M26.5 36l7-8', 'white', 2) +
      disc(27, 29, 1.7, 'white') +
      disc(33, 35, 1.7, 'white'),
  ),
  largeBuilding:
    house(6, 24, 16, 'middle') + house(19, 8, 32, 'strong') + house(32, 18, 22, 'middle'),
  middleBuilding: house(12, 14, 26, 'strong') + house(25, 22, 18, 'middle'),
  smallBuilding:
    area('M24 14 9 26h4v14h22V26h4z', 'strong') +
    block(20, 29, 8, 11, 'white', 1) +
    area('M24 14 9 26h30z', 'middle'),
  severalBuildings:
    house(5, 12, 28, 'strong') +
    house(16, 22, 18, 'middle') +
    house(27, 17, 23, 'strong') +
    house(38, 28, 12, 'middle'),
  drop:
    area('M24 5c8 10 13 16 13 23a13 13 0 0 1-26 0c0-7 5-13 13-23z', 'middle') +
    area('M24 5c8 10 13 16 13 23a13 13 0 0 1-13 13z', 'strong') +
    line('M18 29a6.5 6.5 0 0 0 5 6', 'white', 2),
  bond: sheet(
    line('M16 18h9M16 24h15M16 30h8', 'middle', 2) +
      disc(31, 33, 5, 'strong') +
      area('M28 36l-1.5 8 4.5-2.5 4.5 2.5L34 36z', 'strong'),
  ),
  star:
    area('M24 5l5.7 12 13.3 1.7-9.7 9.2 2.5 13.1L24 34.7 12.2 41l2.5-13.1L5 18.7 18.3 17z') +
    area('M24 5v29.7L12.2 41l2.5-13.1L5 18.7 18.3 17z', 'middle'),
  growth: line('M8 8v32h32', 'grey', 2) + line('M13 33l8-9 6 5L39 13m-7 0h7v7', 'strong', 3),
  index:
    area('M8 40V28l8-7 8 5 8-9 8-6v29z', 'soft') +
    line('M8 28l8-7 8 5 8-9 8-6', 'strong', 2.6) +
    disc(16, 21, 2.4, 'dark') +
    disc(24, 26, 2.4, 'dark') +
    disc(32, 17, 2.4, 'dark'),
  megaphone:
    area('M8 19h8v12H8a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3z', 'middle') +
    area('M16 19 36 9v32L16 31z') +
    line('M41 20a7 7 0 0 1 0 10', 'dark', 2.4) +
    area('M10 31h6l2 9h-5z', 'dark'),
  bulb:
    disc(24, 20, 13, 'soft') +
    area('M24 7a13 13 0 0 1 7 24v3h-7z', 'middle') +
    line('M20 22l4 4 4-4m-4 4v8', 'strong', 2) +
    block(18.5, 34, 11, 3) +
    block(20, 38.5, 8, 3, 'dark'),
  calendar:
    block(7, 10, 34, 31, 'soft', 4) +
    area('M11 10h26a4 4 0 0 1 4 4v5H7v-5a4 4 0 0 1 4-4z') +
    line('M16 6v7M32 6v7', 'dark', 2.4) +
    block(13, 24, 5, 5, 'middle') +
    block(21.5, 24, 5, 5, 'strong') +
    block(30, 24, 5, 5, 'middle') +
    block(13, 32, 5, 5, 'middle') +
    block(21.5, 32, 5, 5, 'middle'),
  cart:
    line('M5 9h6l5 22h20', 'dark', 2.6) +
    area('M13 14h28l-4 13H16z', 'middle') +
    area('M27 14h14l-4 13H27z') +
    disc(19, 37, 3.2, 'dark') +
    disc(34, 37, 3.2, 'dark'),
  magnifier:
    disc(21, 20, 13, 'soft') +
    ring(21, 20, 13, 'strong', 3) +
    line('M31 30l10 10', 'dark', 4.5) +
    line('M15 20a6 6 0 0 1 6-6', 'white', 2.4),
  calculator:
    block(10, 5, 28, 38, 'middle', 4) +
    block(14, 10, 20, 8, 'white') +
    [15, 24, 33]
      .map(x => disc(x, 25, 2.3, 'white') + disc(x, 31, 2.3, 'white') + disc(x, 37, 2.3, 'strong'))
      .join(''),
  tailor:
    disc(24, 16, 8, 'middle') +
    area('M8 41c0-10 7-16 16-16s16 6 16 16z') +
    line('M18 34l4 4 8-8', 'white', 2.8),
  hand:
    area(
      'M6 30c6-4 10-4 14-1l6 1c3 0 3 4 0 4h-7 9l9-5c3-1 5 2 3 4l-11 8c-3 2-6 2-9 1L6 38z',
      'middle',
    ) +
    coin(18, 15) +
    coin(31, 19),
  swap: disc(24, 24, 19, 'soft') + line('M12 19h22l-6-6M36 29H14l6 6', 'strong', 3),
  exchange:
    disc(12, 24, 9, 'middle') +
    disc(36, 24, 9) +
    line('M9 10c9-6 21-6 29 1m0-7v7h-7', 'dark', 2.4) +
    line('M33 24h6m-3-3v6', 'white', 2),
  repeat:
    disc(24, 24, 19, 'soft') +
    line(
      'M34 17a12 12 0 0 0-21 4M14 31a12 12 0 0 0 21-4M34.5 10v7.5H27M13.5 38v-7.5H21',
      'strong',
      2.8,
    ),
  withdraw:
    block(6, 20, 36, 20, 'middle', 3) +
    disc(24, 30, 5.5, 'white') +
    line('M24 16V4m-5 5 5-5 5 5', 'strong', 3),
  fixed:
    block(8, 20, 32, 21, 'strong', 4) +
    line('M15 20v-5a9 9 0 0 1 18 0v5', 'middle', 4) +
    disc(24, 29, 3, 'white') +
    line('M24 30v5', 'white', 2.6),
  statement: sheet(
    line('M16 18h10', 'middle', 2) +
      block(15, 31, 4, 6, 'middle', 1) +
      block(22, 26, 4, 11, 'middle', 1) +
      block(29, 21, 4, 16, 'strong', 1),
  ),
  news:
    block(6, 9, 30, 31, 'soft', 2) +
    block(11, 14, 20, 8, 'middle') +
    line('M11 27h20M11 32h20M11 37h12', 'strong', 1.8) +
    area('M36 17h6v19a4 4 0 0 1-6 3z', 'strong'),
  income: speech(coin(17, 21) + line('M28 17h9M28 22h9M28 27h5', 'strong', 2)),
  saving:
    area(
      'M9 26c0-8 7-13 16-13 4 0 7 1 9 2l5-2v7c2 2 3 3 3 4h3v7h-4c-1 2-3 4-5 5v5h-6v-4H19v4h-6v-6c-3-2-4-5-4-9z',
      'middle',
    ) +
    disc(35, 23, 1.6, 'dark') +
    line('M19 18c3-1.5 7-1.5 10 0', 'white', 2.2) +
    coin(23, 7.5),
  reaction: speech(line('M12 27l7-7 5 4 11-10m-6 0h6v6', 'strong', 2.6)),
  loss: speech(line('M12 15l8 8 5-4 11 9m-6 0h6v-6', 'strong', 2.6)),
  age:
    area('M8 28h32v11a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3z', 'middle') +
    line('M8 32c4 4 7 4 11 0 3 4 7 4 10 0 4 4 7 4 11 0', 'white', 2) +
    line('M16 27v-8M24 27v-8M32 27v-8', 'strong', 3) +
    disc(16, 14, 2.2, 'orange') +
    disc(24, 14, 2.2, 'orange') +
    disc(32, 14, 2.2, 'orange'),
  goal:
    disc(23, 25, 18, 'soft') +
    ring(23, 25, 13.5, 'middle', 3.5) +
    disc(23, 25, 6) +
    line('M23 25 40 8m-5-2 .5 6.5L42 13', 'dark', 2.4),
  riskAverse: dial(0),
  conservative: dial(1),
  balanced: dial(2),
  growing: dial(3),
  aggressive: dial(4),
};

export type Emblem = keyof typeof emblems;
