export interface ThemeColors {
  primaryColor: string;
  secondaryColor: string;
}

const themesColors: Record<string, ThemeColors> = {
  DF: { primaryColor: '#e77817', secondaryColor: '#003366' },
  PB: { primaryColor: '#97291e', secondaryColor: '#962926' },
  WM: { primaryColor: '#000000', secondaryColor: '#962926' },
  Wealth: { primaryColor: '#000000', secondaryColor: '#962926' },
  GPC: { primaryColor: '#b6985a', secondaryColor: '#000000' },
  NRI: { primaryColor: '#e77817', secondaryColor: '#003366' },
};

/** The segment in force, set once at the start, and the colours of all segments. */
export const globalParams = { custSegment: 'DF', default_theme: 'DF', themesColors };

/** The colours of a customer segment; a segment that has none looks like "DF". */
export function getThemeColors(segment: string): ThemeColors {
  const known = Object.hasOwn(themesColors, segment) ? themesColors[segment] : undefined;
  return known ?? (themesColors[globalParams.default_theme] as ThemeColors);
}
