import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

import { DEFAULT_DURATION, isTrendsDuration, type TrendsDuration } from './trendsDuration';

/** The period that the member looked at last; all of My Data shows the same one. */
export function useTrendsSelectedDuration(): [TrendsDuration, (duration: TrendsDuration) => void] {
  const [stored, setStored] = usePersistedString('trendsSelectedDuration', DEFAULT_DURATION);
  return [isTrendsDuration(stored) ? stored : DEFAULT_DURATION, setStored];
}
