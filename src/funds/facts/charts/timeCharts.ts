import { decimalRound } from '../../core/amounts';
import type { NavRecord, RollingAlphaRecord } from '../../core/fundCard';
import { instantOf } from '../instants';
import type { ChartConfig, ChartPoint, ChartSeries, RangeButton } from './message';

const credits = { enabled: false } as const;
const off = { enabled: false };
const day = 24 * 60 * 60 * 1000;

const growthRanges: RangeButton[] = [
  { type: 'month', count: 1, text: '1m' },
  { type: 'week', count: 13, text: '3m' },
  { type: 'week', count: 26, text: '6m' },
  { type: 'ytd', text: 'YTD' },
  { type: 'week', count: 52, text: '1y' },
  { type: 'week', count: 261, text: '5y' },
  { type: 'all', text: 'All' },
];

/** How the prices of a fund have moved, and those of its benchmark meanwhile. */
export function growthLines(benchmark: NavRecord[] = [], fund: NavRecord[] = []): ChartConfig {
  const start = instantOf(fund[0]?.priceDate ?? '');
  const meanwhile = benchmark.filter(({ priceDate }) => !(instantOf(priceDate) < start));
  return {
    chart: { type: 'spline' },
    title: { text: '' },
    credits,
    legend: { enabled: true, borderWidth: 0 },
    exporting: off,
    rangeSelector: {
      enabled: true,
      inputEnabled: false,
      inputDateFormat: '%Y-%m-%e',
      selected: 4,
      buttons: growthRanges,
    },
    navigator: { maskInside: false, margin: 12 },
    scrollbar: { height: 1 },
    xAxis: { type: 'datetime', range: 180 * day },
    yAxis: { startOnTick: false, labels: { align: 'high' }, gridLineDashStyle: 'Dash' },
    tooltip: {
      useHTML: true,
      valueDecimals: 2,
      xDateFormat: '%A, %b %d, %Y',
      pointFormat:
        '<span style="color:#666;">{series.name}</span>:<br/>{point.y}(<b>{point.change}</b>%)<br/>',
    },
    plotOptions: {
      line: { marker: off },
      spline: { marker: off },
      series: {
        compare: 'percent',
        connectNulls: true,
        turboThreshold: 3_000_000,
        dataLabels: off,
      },
    },
    series: [
      pricesOf(meanwhile, nameOf(benchmark), '#bbb'),
      pricesOf(fund, nameOf(fund), '#8C3125'),
    ],
  };
}

const nameOf = ([first]: NavRecord[]) => first?.instrumentName || '-';

const pricesOf = (records: NavRecord[], name: string, color: string): ChartSeries => ({
  name,
  data: records.map(({ priceDate, price }): ChartPoint => [instantOf(priceDate), price ?? null]),
  color,
  lineWidth: 1,
  fillOpacity: 0.6,
});

const alphaRanges: RangeButton[] = [
  ...[1, 2, 3, 5].map(count => ({ type: 'year', count, text: `${count}Y` }) as const),
  { type: 'all', text: 'All' },
];

/** The alpha of a fund over windows of so many months, between the best and the worst of its category. */
export function rollingAlphaLines(records: RollingAlphaRecord[], months: number): ChartConfig {
  const ofPeriod = records.filter(({ period }) => period === months);
  const valuesOf = (field: 'alpha' | 'categoryMax' | 'categoryMin') =>
    ofPeriod.map((record): ChartPoint => {
      const value = record[field];
      return [instantOf(record.datetime), value === undefined ? null : decimalRound(value)];
    });
  const dashed = { dashStyle: 'shortdash', lineWidth: 1 } as const;
  return {
    chart: { type: 'spline' },
    credits,
    exporting: off,
    rangeSelector: {
      inputEnabled: false,
      selected: 2,
      buttons: alphaRanges,
      buttonTheme: { states: { select: { style: { color: '#97291E' } } } },
    },
    navigator: { marginTop: 20, height: 25 },
    scrollbar: off,
    xAxis: { range: 180 * day },
    yAxis: { labels: off },
    plotOptions: {
      area: {
        marker: { enabled: true },
        fillColor: {
          linearGradient: { x1: 0, y1: 1, x2: 0, y2: 0 },
          stops: [
            [0, 'rgba(151, 41, 30, 1)'],
            [1, 'rgba(151, 41, 30, 0)'],
          ],
        },
      },
    },
    series: [
      { name: 'Max(Category)', data: valuesOf('categoryMax'), color: '#800000', ...dashed },
      { name: 'Alpha', data: valuesOf('alpha'), color: '#FFFF00', ...dashed },
      {
        name: 'Min(Category)',
        data: valuesOf('categoryMin'),
        type: 'area',
        color: '#9400D3',
        lineWidth: 1,
      },
    ],
  };
}
