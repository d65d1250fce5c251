export interface ScoreChange {
  text: string;
  way?: 'up' | 'down';
}

/** How the score moved since the last update; nothing when the bank doesn't say. */
export function scoreChange(impact = ''): ScoreChange | undefined {
  if (impact.toUpperCase() === 'NA') return { text: 'Financial score in your hands' };
  const points = Number.parseInt(impact, 10);
  if (Number.isNaN(points)) return undefined;
  if (points === 0) return { text: 'Congrats! You’ve maintained your score.' };
  const unit = Math.abs(points) > 1 ? 'points' : 'point';
  if (points > 0) return { way: 'up', text: `Congrats! Score up by ${impact} ${unit}.` };
  return { way: 'down', text: `Score down by ${-points} ${unit}.` };
}
