import type { EChartsCoreOption, EChartsType } from 'echarts/core';
import type { ChartConfig, ChartSeries, RangeButton } from '../charts/message';
import { dateText, filled } from './formats';
import { colors, smallText, textStyle, tooltipOf } from './looks';
import { changesFrom, rangeStart } from './ranges';

/** Draws a time series with the buttons for its stretches of time. */
export function drawTimeSeries(chart: EChartsType, ranges: HTMLElement, config: ChartConfig) {
  const times = config.series.flatMap(({ data }) => data.map(point => Object(point)[0] as number));
  const first = times.reduce((least, time) => Math.min(least, time), Number.POSITIVE_INFINITY);
  const last = times.reduce((most, time) => Math.max(most, time), 0);
  const { rangeSelector, xAxis } = config;

  function show(button?: RangeButton) {
    const startValue = button
      ? rangeStart(button, first, last)
      : Math.max(first, last - (xAxis?.range ?? last));
    chart.dispatchAction({ type: 'dataZoom', startValue, endValue: last });
    mark(ranges, button);
  }

  chart.setOption(timeOption(config));
  chart.on('datazoom', event => {
    const [window] = (chart.getOption() as { dataZoom: { startValue: number }[] }).dataZoom;
    chart.setOption({
      series: config.series.map(one => ({ data: shown(one, config, window?.startValue) })),
    });
    // Moved by hand: what shows is none of the stretches.
    if (!('startValue' in Object(event))) mark(ranges);
  });
  const buttons = rangeSelector?.enabled === false ? [] : (rangeSelector?.buttons ?? []);
  for (const button of buttons) ranges.append(buttonFor(button, () => show(button)));
  ranges.style.setProperty('--chosen', rangeSelector?.buttonTheme?.states.select.style.color ?? '');
  if (times.length > 0) show(buttons[rangeSelector?.selected ?? -1]);
}

function buttonFor({ text }: RangeButton, onPress: () => void): HTMLElement {
  const button = document.createElement('button');
  button.textContent = text;
  button.onclick = onPress;
  return button;
}

function mark(ranges: HTMLElement, chosen?: RangeButton) {
  for (const button of ranges.children) {
    button.setAttribute('aria-pressed', String(button.textContent === chosen?.text));
  }
}

const isCompared = ({ plotOptions }: ChartConfig) => plotOptions?.series?.compare === 'percent';

const shown = ({ data }: ChartSeries, config: ChartConfig, start = 0) =>
  isCompared(config) ? changesFrom(start, data) : data;

function timeOption(config: ChartConfig): EChartsCoreOption {
  const { navigator, yAxis, plotOptions } = config;
  const height = navigator?.height ?? 40;
  return {
    color: colors,
    textStyle,
    grid: { left: 8, right: 8, top: 12, bottom: height + 20, containLabel: true },
    xAxis: { type: 'time', axisLabel: { ...smallText, hideOverlap: true } },
    yAxis: {
      type: 'value',
      scale: true,
      position: 'right',
      axisLabel: {
        ...textStyle,
        show: yAxis?.labels?.enabled !== false,
        formatter: isCompared(config) ? '{value}%' : undefined,
      },
      splitLine: { lineStyle: { type: yAxis?.gridLineDashStyle ? 'dashed' : 'solid' } },
    },
    dataZoom: [{ ...slider, height }],
    tooltip: { ...tooltipOf(config), trigger: 'axis', formatter: tooltipText(config) },
    series: config.series.map(one => ({
      type: 'line',
      name: one.name,
      data: shown(one, config),
      smooth: true,
      connectNulls: plotOptions?.series?.connectNulls,
      showSymbol: one.type === 'area' && plotOptions?.area?.marker.enabled,
      lineStyle: {
        width: one.lineWidth,
        type: one.dashStyle ? [4, 2] : 'solid',
        ...(isPale(one.color) && edge),
      },
      itemStyle: { color: one.color },
      areaStyle: one.type === 'area' ? { color: gradient(config) } : undefined,
    })),
  };
}

/** On white a yellow line needs an edge to be seen. */
const edge = { width: 2.5, shadowColor: '#333333', shadowBlur: 1.5 };

function isPale(color = ''): boolean {
  const [red = 0, green = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map(part =>
    Number.parseInt(part, 16),
  );
  return red + green > 440;
}

const shadow = { lineStyle: { color: '#999999' }, areaStyle: { color: '#cccccc' } };

/** The whole time, small, with a window that the customer can move. */
const slider = {
  type: 'slider',
  bottom: 4,
  left: 12,
  right: 12,
  showDetail: false,
  brushSelect: false,
  borderColor: '#cccccc',
  fillerColor: 'rgba(0, 0, 0, 0.08)',
  handleStyle: { borderColor: '#666666' },
  moveHandleStyle: { color: '#999999' },
  dataBackground: shadow,
  selectedDataBackground: shadow,
  emphasis: { handleStyle: { borderColor: '#333333' }, moveHandleStyle: { color: '#666666' } },
};

function gradient({ plotOptions }: ChartConfig) {
  const fill = plotOptions?.area?.fillColor;
  if (!fill) return undefined;
  const { x1: x, y1: y, x2, y2 } = fill.linearGradient;
  const colorStops = fill.stops.map(([offset, color]) => ({ offset, color }));
  return { type: 'linear', x, y, x2, y2, colorStops };
}

interface Touched {
  seriesIndex: number;
  dataIndex: number;
  value: [time: number, value: number];
}

const usualPoint =
  '<span style="color:{series.color}">&#9679;</span> {series.name}: <b>{point.y}</b><br/>';

/** The day, and what each series says of it. */
function tooltipText({ tooltip, series }: ChartConfig) {
  const { pointFormat = usualPoint, xDateFormat = '%A, %b %d, %Y', valueDecimals } = tooltip ?? {};
  return (touched: Touched[]) => {
    const lines = touched.map(({ seriesIndex, dataIndex, value: [, change] }) => {
      const one = series[seriesIndex];
      const y = Object(one?.data[dataIndex])[1];
      return filled(pointFormat, { series: one, point: { y, change } }, valueDecimals);
    });
    const day = dateText(xDateFormat, touched[0]?.value[0] ?? 0);
    return `<small>${day}</small><br/>${lines.join('')}`;
  };
}
