import type { AllocationRecord } from '../../core/records';

/** What part of a model portfolio an asset type has, in per cent. */
export function weightOf(rows: AllocationRecord[], assetType: string): number {
  const weights = rows
    .filter(row => row.asset_type === assetType)
    .map(row => Number(row.weightage));
  // Sums of decimals carry tiny errors.
  return Number(weights.reduce((sum, weight) => sum + weight, 0).toFixed(4)) || 0;
}
