import { useMemo } from 'react';

import { observeRecords } from '@/data/observeRecords';
import { usePull } from '@/data/sync/usePull';
import { whenPulled } from '@/data/sync/whenPulled';
import { useObservedState } from '@/data/useObservedState';

import { maybeSyncSteps } from './maybeSyncSteps';
import { getStepsInRangeQuery } from './stepsQueries';

/** The steps of one short span. */
export interface UiStep {
  value: number;
  kind: string | null;
  time: number;
}

/** Pulls the range and follows its steps, oldest first. */
export function useStepsInRange(from: number, to: number) {
  const pull = usePull('steps', maybeSyncSteps, from, to);
  const steps = useMemo(
    () =>
      observeRecords(getStepsInRangeQuery(from, to), (rows) =>
        rows.map(({ kind, timestamp, value }): UiStep => ({ kind, time: timestamp, value })),
      ),
    [from, to],
  );
  return whenPulled(useObservedState(steps, 'Error fetching steps: '), pull);
}
