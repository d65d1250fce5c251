// What a chart widget posts to the chart page. The page draws what it is told and knows no funds.

/** A value, a value at a time, or a record whose further fields the tooltip may name. */
export type ChartPoint = number | null | [time: number, value: number | null] | ChartPointRecord;

export interface ChartPointRecord {
  name?: unknown;
  x?: number;
  y?: number;
  /** The size of a bubble. */
  z?: number;
  color?: string;
}

export interface ChartSeries {
  name?: string;
  data: ChartPoint[];
  /** Another kind than the chart's. */
  type?: 'area';
  color?: string;
  dashStyle?: 'shortdash';
  lineWidth?: number;
  fillOpacity?: number;
  colorByPoint?: boolean;
  size?: string;
  innerSize?: string;
}

/** A button that shows a stretch of time: so many of a unit, the year to date, or everything. */
export interface RangeButton {
  type: 'month' | 'week' | 'year' | 'ytd' | 'all';
  count?: number;
  text: string;
}

interface LinearGradient {
  linearGradient: { x1: number; y1: number; x2: number; y2: number };
  stops: [place: number, color: string][];
}

interface Switch {
  enabled: boolean;
}

interface ChartTitle {
  text?: string | null;
  /** A size of 0 hides it. */
  style?: { fontSize: 0 };
}

interface Axis {
  visible?: boolean;
  type?: 'datetime';
  categories?: string[];
  max?: number;
  /** Reached at least. */
  softMin?: number;
  softMax?: number;
  /** Milliseconds that show at first when no button is selected. */
  range?: number;
  tickWidth?: number;
  startOnTick?: boolean;
  gridLineWidth?: number;
  gridLineDashStyle?: 'Dash';
  title?: ChartTitle;
  labels?: { enabled?: boolean; align?: 'high'; format?: string };
}

/**
 * Format texts may hold markup, and name properties in braces: `{point.y:.1f}` is the point's value with one decimal.
 */
export interface ChartTooltip {
  useHTML?: boolean;
  split?: boolean;
  valueDecimals?: number;
  /** "%A, %b %d, %Y" is "Tuesday, Mar 05, 2024". */
  xDateFormat?: string;
  headerFormat?: string | null;
  pointFormat?: string;
  footerFormat?: string;
  backgroundColor?: string;
  borderColor?: string;
}

export interface ChartConfig {
  chart: {
    type: 'bar' | 'column' | 'pie' | 'bubble' | 'spline';
    zoomType?: 'xy';
    plotBackgroundColor?: null;
    plotBorderWidth?: null;
    plotShadow?: false;
  };
  credits: { enabled: false };
  title?: ChartTitle;
  legend?: Switch & { borderWidth?: number };
  exporting?: Switch;
  accessibility?: { point: { valueSuffix: string } };
  rangeSelector?: {
    enabled?: boolean;
    inputEnabled?: boolean;
    inputDateFormat?: string;
    /** The place of a button, counted from 0. */
    selected?: number;
    buttons?: RangeButton[];
    buttonTheme?: { states: { select: { style: { color: string } } } };
  };
  /** The small chart below, on which the stretch of time is moved. */
  navigator?: {
    enabled?: boolean;
    maskInside?: boolean;
    margin?: number;
    marginTop?: number;
    height?: number;
  };
  scrollbar?: { enabled?: boolean; height?: number };
  xAxis?: Axis;
  yAxis?: Axis;
  tooltip?: ChartTooltip;
  plotOptions?: {
    series?: {
      stacking?: 'normal';
      pointWidth?: number;
      /** Values show as changes from the first one in sight. */
      compare?: 'percent';
      connectNulls?: boolean;
      turboThreshold?: number;
      dataLabels?: Switch;
    };
    line?: { marker: Switch };
    spline?: { marker: Switch };
    area?: { marker: Switch; fillColor: LinearGradient };
    pie?: { allowPointSelect: boolean; cursor: 'pointer'; dataLabels: Switch };
    bubble?: { minSize: number };
  };
  series: ChartSeries[];
}

export interface ChartWidgetMessage {
  config: ChartConfig;
  /** A time series has none: it comes with its stretches of time. */
  type?: 'chart';
}
