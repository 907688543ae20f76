import type { UiEntry } from '@/data/entries/UiEntry';
import { MINUTE_MS } from '@/lib/dateHelper/units';

export const WAKE_ENTRY_ID_SUFFIX = '-WAKE';

/** The entry that shows the moment of waking on a glucose chart. A night without a length has none. */
export function createWakeLogFromOriginalSleepEntry(sleep: UiEntry): UiEntry | null {
  const { endTimestamp, payload, timestamp } = sleep;
  if (!endTimestamp || endTimestamp === timestamp) return null;
  const night = payload?.sleepMetadata;
  return {
    ...sleep,
    id: `${sleep.id}${WAKE_ENTRY_ID_SUFFIX}`,
    timestamp: endTimestamp,
    payload: {
      ...payload,
      isWake: true,
      wentToBedAt: timestamp,
      outOfBedAt: endTimestamp,
      fellAsleepAt: night?.fellAsleepAt ?? null,
      wokeUpAt: night?.wokeUpAt ?? null,
      totalMinutesAsleep: night?.asleepDuration ?? Math.trunc((endTimestamp - timestamp) / MINUTE_MS),
    },
  };
}

export const isWakeLog = (entry: Pick<UiEntry, 'payload'>): boolean => !!entry.payload?.isWake;

export const getOriginalSleepLogId = (id: string): string => id.replace(WAKE_ENTRY_ID_SUFFIX, '');

/** Leads a wake entry back to its sleep log and to bedtime. */
export const getSleepLogWithCorrectIdAndTimestamps = (entry: UiEntry): UiEntry => ({
  ...entry,
  id: getOriginalSleepLogId(entry.id),
  timestamp: entry.payload?.wentToBedAt ?? entry.timestamp,
});
