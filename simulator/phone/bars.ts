import { Dimensions, UIManager } from 'react-native-web';
import { start } from './start';

/** Where the bars lie outside the program, its window is smaller, and places in it count from below the upper one. */
export function installBars() {
  const { os, bars } = start.choice;
  if (os !== 'android' || bars !== 'outside') return;
  document.documentElement.dataset.bars = bars;
  /** Each start has another. */
  const screen = () => document.getElementById('screen') as HTMLElement;
  const above = screen().clientTop;
  const shrink = ({ window }: { window: { width: number; height: number } }) => {
    window.width = screen().clientWidth;
    window.height = screen().clientHeight;
  };
  shrink({ window: Dimensions.get('window') });
  Dimensions.addEventListener('change', shrink);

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
