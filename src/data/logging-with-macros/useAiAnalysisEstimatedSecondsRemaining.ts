import { useEffect, useReducer } from 'react';

import { SECOND_MS } from '@/lib/dateHelper/units';

import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

/** Counts down to the expected end of the running analysis. Nothing once that has passed. */
export function useAiAnalysisEstimatedSecondsRemaining(): number | null {
  const target = useLoggingWithMacrosState(({ aiAnalysisTargetCompletionTime: time }) => time);
  const [, countDown] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    if (target === null) return;
    const timer = setInterval(countDown, SECOND_MS);
    return () => clearInterval(timer);
  }, [target]);
  const seconds = target === null ? 0 : Math.ceil((target - Date.now()) / SECOND_MS);
  return seconds > 0 ? seconds : null;
}
