import { type JsonRecord, numberOf, textOf } from '../../../common/reading';
import type { HistoricalPerformance, RiskReturnRecord, SectorRecord } from '../../core/fundCard';
import type { ChartConfig, ChartSeries } from './message';

const credits = { enabled: false } as const;
const off = { enabled: false };
const noTitle = { style: { fontSize: 0 } } as const;

/** One bar, of which each series is a part. */
export const allocationBar = (series: ChartSeries[]): ChartConfig => ({
  chart: { type: 'bar' },
  title: { text: null },
  credits,
  legend: off,
  xAxis: { visible: false, max: 1 },
  yAxis: { visible: false, max: 100 },
  tooltip: { headerFormat: null, pointFormat: '{series.name}: {point.percentage:.2f}%</b>' },
  plotOptions: { series: { stacking: 'normal', pointWidth: 80 } },
  series,
});

const periods = ['YTD', '1M', '3M', '6M', '1Y', '2Y', '3Y', '5Y', 'Inception'];

/** The returns of fund and index side by side, period by period. */
export const historicalColumns = ({
  fundDetails,
  indexDetails,
}: HistoricalPerformance): ChartConfig => ({
  chart: { type: 'column' },
  title: noTitle,
  credits,
  legend: { enabled: true },
  rangeSelector: off,
  navigator: off,
  scrollbar: off,
  exporting: off,
  xAxis: { categories: periods, tickWidth: 1 },
  yAxis: { labels: { enabled: true, format: '{value}%' }, title: noTitle },
  tooltip: {
    useHTML: true,
    split: false,
    headerFormat: '<span style="font-size:10px"></span><table>',
    pointFormat:
      '<tr><td style="color:{series.color};padding:0">{series.name}: </td><td style="padding:0"><b>{point.y:.1f}%</b></td></tr>',
    footerFormat: '</table>',
  },
  series: [returnsOf(fundDetails, '#97291E'), returnsOf(indexDetails, '#BBBBBB')],
});

/** The returns of a record come in the order of the periods. */
function returnsOf({ name, ...returns }: JsonRecord = {}, color: string): ChartSeries {
  const data = Object.values(returns).map(value => numberOf(value) ?? null);
  return { name: textOf(name), data, color, lineWidth: 1 };
}

export const sectorRing = (sectors: SectorRecord[]): ChartConfig => ({
  chart: { type: 'pie', plotBackgroundColor: null, plotBorderWidth: null, plotShadow: false },
  title: { text: null },
  credits,
  tooltip: { pointFormat: '{point.weight:.2f}%</b>' },
  accessibility: { point: { valueSuffix: '%' } },
  plotOptions: { pie: { allowPointSelect: true, cursor: 'pointer', dataLabels: off } },
  series: [
    {
      name: 'Sectors',
      colorByPoint: true,
      size: '100%',
      innerSize: '40%',
      data: sectors.map(sector => ({ ...sector, y: sector.percentage })),
    },
  ],
});

/** The fund among its peers: to the right the more risk, to the top the more return. */
export const riskReturnBubbles = (
  records: RiskReturnRecord[],
  months: number,
  fundId?: string | number,
): ChartConfig => ({
  chart: { type: 'bubble', zoomType: 'xy' },
  title: noTitle,
  credits,
  legend: off,
  xAxis: { visible: false, labels: off, tickWidth: 0 },
  yAxis: { softMin: 5, softMax: 60, gridLineWidth: 0, labels: off, title: noTitle },
  tooltip: {
    useHTML: true,
    backgroundColor: '#f8f9fa',
    borderColor: '#f8f9fa',
    headerFormat: '<span>{point.country}<span>',
    pointFormat:
      '<span>{point.fundName}</span><br/><span>Risk : <b>{point.x}%</b></span><br/><span>Return : <b>{point.y}%</b></span>',
  },
  plotOptions: { bubble: { minSize: 20 } },
  series: [
    {
      data: records
        .filter(({ period }) => period === months)
        .map(record => ({
          ...record,
          x: record.risk,
          y: record.return,
          z: record.aum,
          color: record.fundId === fundId ? '#fd7e14' : 'rgba(240,240,240,0.6)',
        })),
    },
  ],
});
