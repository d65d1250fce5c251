import { useLayoutEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { Platform } from './platform';

/** What the shown screens ask for. The latest holds. */
const asked: Pick<StatusBarProps, 'barStyle' | 'backgroundColor'>[] = [];

/** Android draws the clock in white unless asked for dark content, iOS in black unless asked for light. */
function draw() {
  const style = asked.at(-1)?.barStyle ?? 'dark-content';
  const isLight = style === 'light-content' || (style === 'default' && Platform.OS === 'android');
  const color = asked.findLast(({ backgroundColor }) => backgroundColor)?.backgroundColor;
  document.documentElement.dataset.statusBar = isLight ? 'light' : 'dark';
  document.documentElement.style.setProperty('--status-bar', String(color ?? '#000'));
}

/** Of a bar that lies over the program only the colour of its clock can be chosen, else also its own. */
export function StatusBar({ barStyle = 'default', backgroundColor }: StatusBarProps) {
  useLayoutEffect(() => {
    const mine = { barStyle, backgroundColor };
    asked.push(mine);
    draw();
    return () => {
      asked.splice(asked.indexOf(mine), 1);
      draw();
    };
  }, [barStyle, backgroundColor]);
  return null;
}
