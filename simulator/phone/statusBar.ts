import { useLayoutEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { Platform } from './platform';

/** The styles that the shown screens ask for. The latest holds. */
const asked: { style: StatusBarProps['barStyle'] }[] = [];

/** Android draws the clock in white unless asked for dark content, iOS in black unless asked for light. */
function draw() {
  const style = asked.at(-1)?.style ?? 'dark-content';
  const isLight = style === 'light-content' || (style === 'default' && Platform.OS === 'android');
  document.documentElement.dataset.statusBar = isLight ? 'light' : 'dark';
}

/** The bar lies over the program, edge to edge: only the colour of its clock can be chosen. */
export function StatusBar({ barStyle = 'default' }: StatusBarProps) {
  useLayoutEffect(() => {
    const mine = { style: barStyle };
    asked.push(mine);
    draw();
    return () => {
      asked.splice(asked.indexOf(mine), 1);
      draw();
    };
  }, [barStyle]);
  return null;
}
