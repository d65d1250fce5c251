/** Lowest first. A score belongs to the highest band whose bound it exceeds. */
export const scoreBands = [
  { word: 'Bad', above: Number.NEGATIVE_INFINITY, color: '#E5533D' },
  { word: 'Fair', above: 700, color: '#F2A65A' },
  { word: 'Good', above: 780, color: '#B7D24C' },
  { word: 'Excellent', above: 850, color: '#5BBF2D' },
] as const;

/** The position of the band; nothing for what is no score. */
export function scoreBand(score: number | string | null | undefined): number | undefined {
  const points = Number(score ?? Number.NaN);
  if (Number.isNaN(points)) return undefined;
  return scoreBands.findLastIndex(band => points > band.above);
}
