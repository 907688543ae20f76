import type { ScoredDay } from '@/data/dayStats/dayScoreStreaks';
import { storage } from '@/lib/storage/storage';

const KEY = 'LAST_DAY_SCORES';
/** More than the strip shows at once. */
const NUMBER_OF_DAYS = 14;

/** Keeps the newest days, so that the next start can show them before the database is open. */
export function rememberScores(days: readonly ScoredDay[]): void {
  const scores = days
    .slice(-NUMBER_OF_DAYS)
    .map(({ clientDateStr, dayScore, hoursOfData }) => ({ clientDateStr, dayScore, hoursOfData }));
  if (scores.length) storage.set(KEY, JSON.stringify(scores));
  else storage.remove(KEY);
}

export function getRememberedScores(): ScoredDay[] {
  try {
    return JSON.parse(storage.getString(KEY) ?? '[]') as ScoredDay[];
  } catch {
    return [];
  }
}
