import { useMemo } from 'react';

import { observeRecords } from '@/data/observeRecords';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { usePullOfRange } from '@/data/sync/usePullOfRange';
import { useObservedState } from '@/data/useObservedState';

import { maybeSyncSteps } from './maybeSyncSteps';
import { getStepsInRangeQuery } from './stepsQueries';

/** The steps of one short span. */
export interface UiStep {
  value: number;
  kind: string | null;
  time: number;
}

const startPull = (from: Date, to: Date) => syncInBackground('steps', maybeSyncSteps(from, to));

/** Pulls the range and follows its steps, oldest first. */
export function useStepsInRange(from: number, to: number) {
  usePullOfRange(startPull, from, to);
  const steps = useMemo(
    () =>
      observeRecords(getStepsInRangeQuery(from, to), (rows) =>
        rows.map(({ kind, timestamp, value }): UiStep => ({ kind, time: timestamp, value })),
      ),
    [from, to],
  );
  return useObservedState(steps, 'Error fetching steps: ');
}
