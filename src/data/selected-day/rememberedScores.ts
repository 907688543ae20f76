import type { ScoredDay } from '@/data/dayStats/dayScoreStreaks';
import { rememberedJson } from '@/lib/storage/rememberedValues';

const [read, write] = rememberedJson<ScoredDay[]>('LAST_DAY_SCORES');
/** More than the strip shows at once. */
const NUMBER_OF_DAYS = 14;

/** Keeps the newest days, so that the next start can show them before the database is open. */
export function rememberScores(days: readonly ScoredDay[]): void {
  const scores = days
    .slice(-NUMBER_OF_DAYS)
    .map(({ clientDateStr, dayScore, hoursOfData }) => ({ clientDateStr, dayScore, hoursOfData }));
  write(scores);
}

export const getRememberedScores = (): ScoredDay[] => read() ?? [];
