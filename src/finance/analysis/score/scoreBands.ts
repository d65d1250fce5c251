/** The badges from the lowest to the highest, each with the best score that still earns it. */
export const tovrixBands = [
  { badge: 'Beginner_1', upTo: 20 },
  { badge: 'Mover_2', upTo: 40 },
  { badge: 'Moderate_3', upTo: 60 },
  { badge: 'Good_4', upTo: 70 },
  { badge: 'Very_Good_5', upTo: 80 },
  { badge: 'Excellent_6', upTo: 90 },
  { badge: 'Prime_7', upTo: 95 },
  { badge: 'Elite_8', upTo: 100 },
] as const;

export type Badge = (typeof tovrixBands)[number]['badge'];

/** The gauge begins at 1, also for a customer whose score is 0 or not known. */
export function shownScore(score?: number): number {
  return score || 1;
}

/** None for a score that lies off the scale. */
export function badgeOf(score: number): Badge | undefined {
  if (score < 0) return undefined;
  return tovrixBands.find(({ upTo }) => score <= upTo)?.badge;
}
