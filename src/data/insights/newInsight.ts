import { HOUR_MS } from '@/lib/dateHelper/units';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

export const NEW_INSIGHT_REFERENCE_TIMESTAMP_KEY = 'newInsightReferenceTimestamp';

/** When the newest insight became active that the member has opened. */
export const useNewestInsightTimestampWhenBadgeLastCleared = () =>
  usePersistedNumber(NEW_INSIGHT_REFERENCE_TIMESTAMP_KEY);

/** Whether it came after the last one opened; to a member who never opened one, whether it is of the last 24 hours. */
export const isNewInsight = (activeAt: number, lastOpened: number | null): boolean =>
  lastOpened ? activeAt > lastOpened : activeAt >= Date.now() - 24 * HOUR_MS;
