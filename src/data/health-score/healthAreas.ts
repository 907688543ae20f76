/*
 * Picks out and orders the areas of a score for display. Splitting sorts first and filters after,
 * so both groups run from worst to best.
 */
import type { LabHealthCategoryScore, SimplifiedHealthArea } from './healthScoreRecords';

type Areas = readonly LabHealthCategoryScore[] | null;

export const findCriticalAreas = (areas: Areas = []): LabHealthCategoryScore[] =>
  (areas ?? []).filter(({ hasCriticalOutlier }) => hasCriticalOutlier);

/**
 * `toSorted` makes a copy, so the list passed in keeps its order.
 */
export const sortAreasByScoreWorstToBest = <Area extends { score: number }>(areas: readonly Area[]): Area[] =>
  areas.toSorted((one, other) => one.score - other.score);

/** The areas to work on first, and the others. */
export function separatePriorityAreas(
  areas: Areas = [],
  topPriorities: readonly SimplifiedHealthArea[] | null = [],
) {
  // Without top priorities this is false for each area, and all of them land in `otherAreas`.
  const isPriority = ({ area }: LabHealthCategoryScore) =>
    !!topPriorities?.some((priority) => priority.area === area);
  const sorted = sortAreasByScoreWorstToBest(areas ?? []);
  return {
    priorityAreas: sorted.filter(isPriority),
    otherAreas: sorted.filter((area) => !isPriority(area)),
  };
}
