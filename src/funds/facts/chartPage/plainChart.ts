import type { EChartsCoreOption } from 'echarts/core';
import type { ChartConfig, ChartPoint, ChartPointRecord } from '../charts/message';
import { filled } from './formats';
import { colors, smallText, textStyle, tooltipOf } from './looks';

/** What the tooltip is about. */
interface Touched {
  seriesIndex: number;
  dataIndex: number;
  color: string;
  percent?: number;
}

/** The options of the drawing library for a chart that isn't a time series. */
export function plainOption(config: ChartConfig): EChartsCoreOption {
  const draw = drawings[config.chart.type] ?? columns;
  return { color: colors, textStyle, ...draw(config) };
}

const drawings: Partial<
  Record<ChartConfig['chart']['type'], (config: ChartConfig) => EChartsCoreOption>
> = {
  bar: stackedBar,
  pie: ring,
  bubble: bubbles,
};

const valueIn = (point: ChartPoint | undefined): number | null => {
  if (Array.isArray(point)) return point[1];
  return typeof point === 'object' ? (point?.y ?? null) : (point ?? null);
};

/** Tells about what the finger is on; over columns that is all of them at this place. */
function tooltip(config: ChartConfig, trigger: 'item' | 'axis' = 'item') {
  const { headerFormat = '{point.name}<br/>', pointFormat, footerFormat } = config.tooltip ?? {};
  const formatter = (touched: Touched | Touched[]) => {
    const rows = [touched].flat().map(({ seriesIndex, dataIndex, color, percent }) => {
      const series = config.series[seriesIndex];
      const point = series?.data[dataIndex];
      const values = typeof point === 'object' ? point : {};
      return {
        series: { ...series, color },
        point: { y: valueIn(point), percentage: percent ?? valueIn(point), ...values },
      };
    });
    const points = rows.map(row => filled(pointFormat, row));
    return filled(headerFormat, rows[0] ?? {}) + points.join('') + filled(footerFormat, {});
  };
  return { ...tooltipOf(config), trigger, formatter };
}

/** A part has its name in it when there is room. One below zero has none: the bar begins with the others. */
function stackedBar(config: ChartConfig): EChartsCoreOption {
  const total = config.yAxis?.max ?? 100;
  return {
    grid: { left: 0, right: 0, top: 0, bottom: 0 },
    xAxis: { type: 'value', show: false, min: 0, max: total },
    yAxis: { type: 'category', show: false, data: [''] },
    tooltip: tooltip(config),
    series: config.series.map(({ name = '', data }) => {
      const value = valueIn(data[0]) ?? 0;
      const letters = (value / total) * 45;
      return {
        type: 'bar',
        stack: 'all',
        name,
        data: [value],
        barWidth: config.plotOptions?.series?.pointWidth,
        itemStyle: { borderColor: '#ffffff', borderWidth: 1 },
        label: {
          show: letters > Math.max(name.length, 5),
          formatter: () => `${name}\n${value.toFixed(1)}%`,
          lineHeight: 16,
        },
      };
    }),
  };
}

function columns(config: ChartConfig): EChartsCoreOption {
  const { xAxis, yAxis, series } = config;
  return {
    grid: { left: 8, right: 8, top: 16, bottom: 8, containLabel: true },
    xAxis: {
      type: 'category',
      data: xAxis?.categories,
      axisTick: { show: xAxis?.tickWidth !== 0 },
      axisLabel: { ...smallText, interval: 0, rotate: 45 },
    },
    yAxis: {
      type: 'value',
      axisLabel: {
        ...textStyle,
        formatter: (value: number) => filled(yAxis?.labels?.format, { value }),
      },
    },
    tooltip: tooltip(config, 'axis'),
    series: series.map(({ name, data, color }) => ({
      type: 'bar',
      name,
      data: data.map(valueIn),
      itemStyle: { color },
      barGap: '10%',
    })),
  };
}

const shareOf = (size = '100%') => Number.parseFloat(size) / 100;

function ring(config: ChartConfig): EChartsCoreOption {
  const [parts] = config.series;
  const outer = 92 * shareOf(parts?.size);
  return {
    tooltip: tooltip(config),
    series: [
      {
        type: 'pie',
        radius: [`${outer * shareOf(parts?.innerSize ?? '0%')}%`, `${outer}%`],
        selectedMode: config.plotOptions?.pie?.allowPointSelect && 'single',
        label: { show: false },
        itemStyle: { borderColor: '#ffffff', borderWidth: 1 },
        data: parts?.data.map(point => ({ name: nameOf(point), value: valueIn(point) })),
      },
    ],
  };
}

const nameOf = (point: ChartPoint) => String((point as ChartPointRecord | null)?.name ?? '');

const LARGEST = 64;

/** How large each bubble is: its area tells its weight. */
function diametersOf(points: ChartPointRecord[], smallest: number): number[] {
  const weights = points.map(({ z }) => z ?? 0);
  const [least, most] = [Math.min(...weights), Math.max(...weights)];
  return weights.map(weight => {
    const share = most > least ? (weight - least) / (most - least) : 0;
    return smallest + Math.sqrt(share) * (LARGEST - smallest);
  });
}

/** The large ones lie below, so that none is hidden. */
function bubbles(given: ChartConfig): EChartsCoreOption {
  const sorted = given.series.map(({ data, ...one }) => ({
    ...one,
    data: [...(data as ChartPointRecord[])].sort((one, other) => (other.z ?? 0) - (one.z ?? 0)),
  }));
  const config = { ...given, series: sorted };
  const { xAxis, yAxis, plotOptions } = config;
  return {
    grid: { left: 36, right: 36, top: 36, bottom: 36 },
    xAxis: { type: 'value', show: xAxis?.visible !== false, scale: true },
    yAxis: {
      type: 'value',
      min: ({ min }: { min: number }) => Math.min(min, yAxis?.softMin ?? min),
      max: ({ max }: { max: number }) => Math.max(max, yAxis?.softMax ?? max),
      axisLabel: { show: yAxis?.labels?.enabled !== false },
      axisLine: { show: false },
      axisTick: { show: false },
      splitLine: { show: yAxis?.gridLineWidth !== 0 },
    },
    tooltip: tooltip(config),
    series: sorted.map(({ data }) => {
      const diameters = diametersOf(data, plotOptions?.bubble?.minSize ?? 8);
      return {
        type: 'scatter',
        symbolSize: (_: unknown, { dataIndex }: Touched) => diameters[dataIndex],
        data: data.map(({ x, y, color }) => ({
          value: [x, y],
          itemStyle: { color, borderColor: '#999999' },
        })),
      };
    }),
  };
}
