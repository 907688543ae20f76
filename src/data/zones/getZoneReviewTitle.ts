/*
 * Picks the verdict by a fixed order of precedence: a score first, then a wait for glucose, then
 * hard exercise, and last a missing score.
 */
import type { UiZone, UiZoneStats } from './UiZone';
import { formatZoneScore, labelForZone } from './zoneScore';

/** The verdict over a zone in one or two words, or none. */
export function getZoneReviewTitle(
  zone: Pick<UiZone, 'stats'>,
  stats: Pick<UiZoneStats, 'score' | 'mayUpdate'>,
  hasStrenuousExercise: boolean,
  hasFood: boolean,
  canExpectGlucose = true,
): string | undefined {
  // Zero is a score too, hence the comparison with undefined.
  if (stats.score !== undefined) return labelForZone(formatZoneScore(zone));
  if (canExpectGlucose && stats.mayUpdate) return hasFood ? 'Score Pending' : undefined;
  if (hasStrenuousExercise) return 'Strenuous activity';
  return canExpectGlucose ? 'Score Unavailable' : undefined;
}
