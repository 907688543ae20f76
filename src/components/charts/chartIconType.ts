import type { ChartItem } from '@/data/glucose/ChartEntry';
import { isWakeLog } from '@/data/sleep/wakeEntry';

const ICON_TYPES = {
  FOOD: 'food',
  FOOD_WITH_MACROS: 'food',
  EXERCISE: 'exercise',
  SLEEP: 'sleep_start',
  GLUCOSE_ANOMALY: 'glucose_anomaly_ts',
  DAY_REVIEW: 'day_review',
  INSIGHT: 'insight',
  LIFESTYLE: 'lifestyle',
} as const;

export type ChartIconType = (typeof ICON_TYPES)[keyof typeof ICON_TYPES] | 'sleep_end' | 'note';

const byLogType = new Map<string, ChartIconType>(Object.entries(ICON_TYPES));

/** The icon of an item on a chart. Logs that have none of their own share that of the notes. */
export function chartIconType(entry: Pick<ChartItem, 'type' | 'payload'>): ChartIconType {
  const type = byLogType.get(entry.type) ?? 'note';
  return type === 'sleep_start' && isWakeLog(entry) ? 'sleep_end' : type;
}
