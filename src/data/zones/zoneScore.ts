/*
 * Turns a zone's score and logs into what is shown: a figure, a label for that figure, and a
 * status that tells whether a score is there, awaited or withheld. The label takes the formatted
 * figure. The status depends on the current time and on entries that come newest first.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';

import type { UiEntry } from '@/data/entries/UiEntry';
import { isAnyFoodLogType } from '@/data/logs/logTypes';

import type { UiZone } from './UiZone';

export const ZoneStatus = {
  ScoreAvailable: 'scoreAvailable',
  ScorePendingZoneEnd: 'scorePendingZoneEnd',
  ScorePendingGlucose: 'scorePendingGlucose',
  ScoreWithheldNoFood: 'scoreWithheldNoFood',
  ScoreWithheldStrenuousActivity: 'scoreWithheldStrenuousActivity',
  ScoreWithheldDataGaps: 'scoreWithheldDataGaps',
  Unknown: 'unknown',
} as const;
export type ZoneStatus = (typeof ZoneStatus)[keyof typeof ZoneStatus];

/** For so long after the zone's newest log a score that is missing may still come. */
export const MINUTES_FOR_ENTRY_TO_METABOLIZE = 120;

/** The score to show, from 1 to 10. */
export function formatZoneScore({ stats: { score, scoreVersion = 1 } }: Pick<UiZone, 'stats'>): number {
  // Scores of version 1 are divided by ten, so 94 gives 9, 95 gives 10 and 4 is raised to 1. Other
  // versions are shown as they are, and a 0 stays 0.
  if (scoreVersion !== 1) return score ?? 1;
  return Math.max(Math.round((score ?? 1) / 10), 1);
}

/**
 * Expects the displayed figure: 8 is a stable response, but the undivided 80 has no label, and
 * neither has 7.5.
 */
export function labelForZone(displayedScore: number): string {
  if (!Number.isInteger(displayedScore) || displayedScore < 0 || displayedScore > 10) return 'No score';
  if (displayedScore <= 3) return 'Big spike';
  if (displayedScore <= 5) return 'Moderate spike';
  return displayedScore <= 7 ? 'Gentle rise' : 'Stable response';
}

type Kind = Pick<UiEntry, 'type' | 'payload'>;
const isFood = ({ type }: Kind) => isAnyFoodLogType(type);
const isExercise = ({ type }: Kind) => type === 'EXERCISE';

export const someEntriesAreFood = (entries: readonly Kind[]): boolean => entries.some(isFood);
/**
 * True for an empty list as well, as is the check for exercise below.
 */
export const allEntriesAreFood = (entries: readonly Kind[]): boolean => entries.every(isFood);
export const allEntriesAreExercise = (entries: readonly Kind[]): boolean => entries.every(isExercise);
export const someEntriesAreStrenuousExercise = (entries: readonly Kind[]): boolean =>
  entries.some((entry) => isExercise(entry) && !!entry.payload?.isStrenuous);

/**
 * A zone without logs counts as withheld too.
 */
export const zoneScoreIsWithheld = (zone: Pick<UiZone, 'entries'>): boolean =>
  !someEntriesAreFood(zone.entries);

export function getZoneStatus({ entries, stats }: Pick<UiZone, 'entries' | 'stats'>): ZoneStatus {
  const [newest] = entries;
  // The order of the checks decides: hard exercise withholds even a score of 80 that is already
  // there.
  if (someEntriesAreStrenuousExercise(entries)) return ZoneStatus.ScoreWithheldStrenuousActivity;
  if (!newest || !someEntriesAreFood(entries)) return ZoneStatus.ScoreWithheldNoFood;
  // Tests the type, since a score of 0 is available too.
  if (typeof stats.score === 'number') return ZoneStatus.ScoreAvailable;
  // Whole minutes count, so 119 minutes and 59 seconds still wait. The newest log may be of any
  // type: a later note prolongs the wait.
  if (differenceInMinutes(Date.now(), newest.timestamp) < MINUTES_FOR_ENTRY_TO_METABOLIZE)
    return ZoneStatus.ScorePendingZoneEnd;
  return stats.mayUpdate ? ZoneStatus.ScorePendingGlucose : ZoneStatus.ScoreWithheldDataGaps;
}
