import type { KitColors } from '../../shell/kit/look';

/** The cab feature keeps its colour in every segment. */
export const cabColors: KitColors = { primary: '#97291e', secondary: '#97291e' };
