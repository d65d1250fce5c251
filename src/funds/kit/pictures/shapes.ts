// Pictures are texts of SVG. Their colours are names that the theme fills in when they are drawn.

/** The colours of pictures: the segment's own in three strengths, and the neutral ones. */
export type Tone = 'strong' | 'middle' | 'soft' | 'white' | 'dark' | 'grey' | 'pale' | 'orange';

export interface Drawing {
  /** Width and height of the field that it is drawn on. */
  box: [number, number];
  content: string;
}

/** The text of a drawing with its colours filled in. */
export function svgText({ box, content }: Drawing, colors: Record<string, string>): string {
  const filled = content.replace(/\{(\w+)\}/g, (_, name: string) => colors[name] ?? 'none');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${box.join(' ')}">${filled}</svg>`;
}

const named = (tone: string) => (tone.startsWith('#') ? tone : `{${tone}}`);

export const area = (d: string, tone = 'strong') => `<path d="${d}" fill="${named(tone)}"/>`;

export const line = (d: string, tone = 'strong', width = 2) =>
  `<path d="${d}" fill="none" stroke="${named(tone)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const disc = (x: number, y: number, r: number, tone = 'strong') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${named(tone)}"/>`;

export const ring = (x: number, y: number, r: number, tone = 'strong', width = 2) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${named(tone)}" stroke-width="${width}"/>`;

export const block = (
  x: number,
  y: number,
  width: number,
  height: number,
  tone = 'strong',
  radius = 1.5,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${named(tone)}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, tone: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${named(tone)}"/>`;

export const placed = (drawing: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;
