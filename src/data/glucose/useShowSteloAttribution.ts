import { useMemo } from 'react';

import { FAKE_DATA_VALUE } from './chartConstants';
import type { ChartGlucosePoint } from './ChartGlucosePoint';

type Point = Pick<ChartGlucosePoint, 'value' | 'sourceIsSteloStreaming'>;

/** Whether all glucose of a chart was streamed by a Stelo sensor. */
export const useShowSteloAttribution = (points?: readonly Point[] | null): boolean =>
  useMemo(() => {
    const measured = points?.filter(({ value }) => value !== FAKE_DATA_VALUE) ?? [];
    return measured.length > 0 && measured.every(({ sourceIsSteloStreaming }) => sourceIsSteloStreaming);
  }, [points]);
