import type { ChartConfig, ChartPointRecord } from '../charts/message';

/** What plain charts and time series have in common. */
export const textStyle = {
  fontFamily: 'Helvetica, Arial, sans-serif',
  fontSize: 12,
  color: '#666666',
};

export const smallText = { ...textStyle, fontSize: 11 };

/** For parts that come without a colour. */
export const colors = [
  '#97291E',
  '#E0893B',
  '#20446C',
  '#6C9E2E',
  '#2A8C8C',
  '#C6A250',
  '#7B5EA7',
  '#D46A6A',
  '#5B8DB8',
  '#8C8C8C',
];

/** What the colours of a chart stand for, as far as it has names for them and wants a legend. */
export function legendOf({ chart, legend, series }: ChartConfig) {
  if (legend?.enabled === false) return [];
  const parts = chart.type === 'pie' ? (series[0]?.data ?? []) : series;
  return parts
    .map((part, index) => {
      const { name, color = colors[index % colors.length] } = Object(part) as ChartPointRecord;
      return { name: String(name ?? ''), color };
    })
    .filter(({ name }) => name);
}

export const tooltipOf = ({ tooltip }: ChartConfig) => ({
  confine: true,
  backgroundColor: tooltip?.backgroundColor ?? '#ffffff',
  borderColor: tooltip?.borderColor ?? '#cccccc',
  textStyle: { ...textStyle, color: '#333333' },
});
