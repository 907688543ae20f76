import { HOUR_MS, MINUTE_MS } from '@/lib/dateHelper/units';
import { calculateNetCarbs, getTotalMacros } from '@/lib/macros/macroArithmetic';

import type { LateFoodLog, SleepReportLateFood } from './SleepReport';

export const PRE_SLEEP_FOOD_WINDOW_MS = 3 * HOUR_MS;

/** What was eaten in the last three hours before sleep. Without a list the meals are not known yet. */
export function getLateFood(asleepAt: number, logs?: readonly LateFoodLog[]): SleepReportLateFood {
  const [latestLog = null] = logs?.toSorted((one, other) => other.timestamp - one.timestamp) ?? [];
  const known = logs?.flatMap(({ macros }) => macros ?? []) ?? [];
  const totalMacros = known.length ? getTotalMacros(known) : null;
  return {
    status: logs ? (latestLog ? 'late' : 'clear') : 'unknown',
    minutesBeforeSleep: latestLog && (asleepAt - latestLog.timestamp) / MINUTE_MS,
    windowStart: asleepAt - PRE_SLEEP_FOOD_WINDOW_MS,
    latestLog,
    logs: logs ?? [],
    netCarbs: totalMacros && calculateNetCarbs(totalMacros),
    totalMacros,
  };
}
