import { expect, test } from 'vitest';
import { historicalColumns, riskReturnBubbles } from './plainCharts';
import { growthLines, rollingAlphaLines } from './timeCharts';

const nav = (priceDate: string, price: number, instrumentName = 'Fund') => ({
  priceDate,
  price,
  instrumentName,
});

test('the benchmark starts with the fund, and a missing one leaves its place empty', () => {
  const index = ['2024-03-04', '2024-03-05', '2024-03-06'].map(day => nav(day, 10, 'Index'));
  const fund = [nav('2024-03-05T00:00:00', 20)];
  const [start, next] = [Date.UTC(2024, 2, 5), Date.UTC(2024, 2, 6)];
  const series = (benchmark?: typeof index, own?: typeof fund) =>
    growthLines(benchmark, own).series.map(({ name, data }) => [name, data]);
  expect(series(index, fund)).toEqual([
    [
      'Index',
      [
        [start, 10],
        [next, 10],
      ],
    ],
    ['Fund', [[start, 20]]],
  ]);
  expect(series(undefined, fund)[0]).toEqual(['-', []]);
  expect(series(index, undefined)[0]?.[1]).toHaveLength(3);
});

test('rolling alpha shows one window, with its values rounded as they are written', () => {
  const record = { period: 3, datetime: '2024-03-05', categoryMax: 8.345, categoryMin: -1.005 };
  const { series } = rollingAlphaLines(
    [
      { ...record, alpha: 1.005 },
      { ...record, period: 12 },
    ],
    3,
  );
  const time = Date.UTC(2024, 2, 5);
  expect(series.map(({ data }) => data)).toEqual([[[time, 8.35]], [[time, 1.01]], [[time, -1]]]);
});

test('a period without a return has no column', () => {
  const fundDetails = { name: 'Fund', ytd: '4.2', oneMonth: null, threeMonths: -1 };
  expect(historicalColumns({ fundDetails }).series).toMatchObject([
    { name: 'Fund', data: [4.2, null, -1] },
    { name: '', data: [] },
  ]);
});

test('the matrix shows the fund in a colour of its own among the peers of a period', () => {
  const peer = { fundName: 'Peer', period: 12, risk: 9, return: 14, aum: 300 };
  const records = [
    { ...peer, fundId: 7 },
    { ...peer, fundId: 8 },
    { ...peer, fundId: 7, period: 36 },
  ];
  expect(riskReturnBubbles(records, 12, 7).series[0]?.data).toMatchObject([
    { fundId: 7, x: 9, y: 14, z: 300, color: '#fd7e14' },
    { fundId: 8, color: 'rgba(240,240,240,0.6)' },
  ]);
});
