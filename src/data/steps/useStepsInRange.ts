import { useMemo } from 'react';

import { observeRecords } from '@/data/observeRecords';
import { useDailyPull } from '@/data/sync/useDailyPull';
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

/** Today's come with the daily pull. Who looks at them before it has come through need not wait for it. */
const pullSteps = (from: Date, to: Date) => maybeSyncSteps(from, to, !useDailyPull.getState().hasArrived);

/** Pulls the range and follows its steps, oldest first. */
export function useStepsInRange(from: number, to: number) {
  const pull = usePull('steps', pullSteps, from, to);
  const steps = useMemo(
    () =>
      observeRecords(getStepsInRangeQuery(from, to), (rows) =>
        rows.map(({ kind, timestamp, value }): UiStep => ({ kind, time: timestamp, value })),
      ),
    [from, to],
  );
  return whenPulled(useObservedState(steps, 'Error fetching steps: '), pull);
}
