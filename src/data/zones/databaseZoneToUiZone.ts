/*
 * Turns a row of the local zones and its logs into the zone that screens read. The row's type is
 * derived from the screen's figures, with some under their column names. The mapper names each
 * figure, then drops those that are null or undefined; empty logs are filtered out before they are
 * converted.
 */
import { databaseEntriesToUIEntries, type LogRow } from '@/data/entries/databaseEntryToUiEntry';

import type { UiZone, UiZoneStats } from './UiZone';

/** Where the local zones keep a figure under another name. */
interface RenamedColumns {
  glucoseDeltaScore: 'rawGds';
  glucoseAverageScore: 'rawAs';
  glucoseAreaUnderCurveScore: 'rawAucts';
  glucoseSlopeScore: 'rawDiffs';
}

/** What a screen needs of a row of the local zones. */
type ZoneRow = {
  /**
   * Swaps the renamed keys and keeps the others: `glucoseDeltaScore` is expected as `rawGds`,
   * `score` as `score`. A figure added to `UiZoneStats` widens this type by itself but must also
   * be listed in the mapper. As all figures are optional, the type check does not notice one left
   * out.
   */
  [K in keyof UiZoneStats as K extends keyof RenamedColumns ? RenamedColumns[K] : K]?: UiZoneStats[K] | null;
} & { pubId: string; rangeStart: number; rangeEnd: number; updatedAt?: number | null };

export const databaseZoneToUiZone = (
  row: ZoneRow,
  logs: readonly (LogRow | null | undefined)[] = [],
): UiZone => ({
  id: row.pubId,
  userId: null,
  range: [row.rangeStart, row.rangeEnd],
  stats: withoutEmpty({
    mayUpdate: row.mayUpdate,
    score: row.score,
    scoreVersion: row.scoreVersion,
    glucoseDelta: row.glucoseDelta,
    avg: row.avg,
    timeAboveRange: row.timeAboveRange,
    peak: row.peak,
    glucoseDeltaScore: row.rawGds,
    glucoseAverageScore: row.rawAs,
    glucoseAreaUnderCurveScore: row.rawAucts,
    glucoseSlopeScore: row.rawDiffs,
    sumProtein: row.sumProtein,
    sumFiber: row.sumFiber,
    sumCarbs: row.sumCarbs,
    sumMonounsaturatedFat: row.sumMonounsaturatedFat,
    sumTransFat: row.sumTransFat,
    sumPolyunsaturatedFat: row.sumPolyunsaturatedFat,
    proteinScoreImpact: row.proteinScoreImpact,
    fiberScoreImpact: row.fiberScoreImpact,
    carbsScoreImpact: row.carbsScoreImpact,
    healthyFatsScoreImpact: row.healthyFatsScoreImpact,
    unhealthyFatsScoreImpact: row.unhealthyFatsScoreImpact,
    macrosScore: row.macrosScore,
    microNutrientsImpact: row.microNutrientsImpact,
    highlyProcessedImpact: row.highlyProcessedImpact,
    seedOilsImpact: row.seedOilsImpact,
    attributesScore: row.attributesScore,
  }),
  entries: databaseEntriesToUIEntries(logs.filter((log) => !!log)),
  updatedAt: row.updatedAt ?? undefined,
});

function withoutEmpty<T extends object>(record: T) {
  const filled: { [K in keyof T]?: NonNullable<T[K]> } = {};
  for (const key in record) {
    const value = record[key];
    // Compares with null and undefined, not by truthiness, since 0 and false are real figures: `{
    // score: null, peak: 0, mayUpdate: false }` keeps `peak` and `mayUpdate`.
    if (value !== null && value !== undefined) filled[key] = value;
  }
  return filled;
}
