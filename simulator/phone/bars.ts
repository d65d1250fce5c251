import { Dimensions, UIManager } from 'react-native-web';
import { start } from './start';

const heightOf = (bar: string) => document.querySelector(bar)?.clientHeight ?? 0;

/** Where the bars lie outside the program, its window is lower, and places in it count from below the upper one. */
export function installBars() {
  const { os, bars } = start.choice;
  if (os !== 'android' || bars !== 'outside') return;
  document.documentElement.dataset.bars = bars;
  const above = heightOf('.status-bar');
  const shorten = ({ window }: { window: { height: number } }) => {
    window.height -= above + heightOf('.foot-bar');
  };
  shorten({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', shorten);

  const { measureInWindow } = UIManager;
  UIManager.measureInWindow = (view, tell) =>
    measureInWindow(view, (x, y, width, height) => tell(x, y - above, width, height));
  const pageY = {
    get(this: MouseEvent | Touch) {
      return this.clientY - above;
    },
  };
  for (const { prototype } of [MouseEvent, Touch]) Object.defineProperty(prototype, 'pageY', pageY);
}
