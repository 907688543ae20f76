/*
 * Collects the weight measurements of a program's goal from all loaded pages and averages the
 * recent ones, recomputing only when the data or program changes.
 */
import { useMemo } from 'react';

import { useGetGoalMeasurementsQuery } from '@/data/goals/useGoalMeasurements';
import type { ActiveProgram } from '@/data/programs/useActiveProgram';

import { trailingRecordedWeightAverage } from '../_utils/trailingRecordedWeightAverage';

/** What the member has weighed lately. Without a program nothing is read. */
export function useTrailingWeightAverage(program?: ActiveProgram) {
  const { data } = useGetGoalMeasurementsQuery(program?.goal ?? null);
  return useMemo(() => {
    // Undefined covers both no program and data not yet loaded, so callers need their own
    // fallback.
    if (!program || !data) return undefined;
    const groups = data.pages.flatMap(({ measurementsByType }) => measurementsByType);
    return trailingRecordedWeightAverage(
      groups.flatMap(({ measurements, type }) => (type === 'weight' ? measurements : [])),
    );
  }, [data, program]);
}
