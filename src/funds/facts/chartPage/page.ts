// The page in which the web views of the facts of a fund draw their charts. It stands by itself: all it knows is what
// is posted to it.
import { BarChart, LineChart, PieChart, ScatterChart } from 'echarts/charts';
import { DataZoomSliderComponent, GridComponent, TooltipComponent } from 'echarts/components';
import { init, use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import type { ChartWidgetMessage } from '../charts/message';
import { legendOf } from './looks';
import { plainOption } from './plainChart';
import { drawTimeSeries } from './timeChart';

use([BarChart, LineChart, PieChart, ScatterChart]);
use([DataZoomSliderComponent, GridComponent, TooltipComponent, SVGRenderer]);

const ranges = document.createElement('nav');
const place = document.createElement('main');
const legend = document.createElement('footer');
document.body.append(ranges, place, legend);

let chart: ReturnType<typeof init> | undefined;

/** Draws what a message describes, in place of what was there. */
function draw({ config, type }: ChartWidgetMessage) {
  chart?.dispose();
  ranges.replaceChildren();
  legend.replaceChildren(...legendOf(config).map(legendEntry));
  chart = init(place);
  if (type === 'chart') chart.setOption(plainOption(config));
  else drawTimeSeries(chart, ranges, config);
  chart.resize();
}

function legendEntry({ name, color }: ReturnType<typeof legendOf>[number]) {
  const entry = document.createElement('span');
  entry.textContent = name;
  entry.style.setProperty('--color', color ?? '');
  return entry;
}

const receive = ({ data }: MessageEvent) => draw(JSON.parse(data));

// Android posts to the document, iOS to the window.
document.addEventListener('message', event => receive(event as MessageEvent));
window.addEventListener('message', receive);
window.addEventListener('resize', () => chart?.resize());
