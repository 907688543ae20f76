import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useCallback } from 'react';

import type { HealthKind } from './HealthKind';
import { useReadWhenShown } from './useReadWhenShown';

/** What today's records add up to, for a kind that can be counted. */
export function useGetCountFromHealthApp<Raw>(raw: HealthKind<never, Raw>['raw']): number | undefined {
  const read = useCallback(async () => {
    if (!raw?.countFn) return undefined;
    const now = new Date();
    return raw.countFn(await raw.rawDataFn(startOfDay(now), endOfDay(now)));
  }, [raw]);
  return useReadWhenShown(read);
}
