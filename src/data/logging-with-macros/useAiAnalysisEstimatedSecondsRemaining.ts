/*
 * Turns the store's target time into whole seconds, worked out afresh from the clock at every
 * tick, so late ticks add up to no error.
 */
import { useLayoutEffect, useState } from 'react';

import { SECOND_MS } from '@/lib/dateHelper/units';

import { useLoggingWithMacrosState } from './useLoggingWithMacrosState';

/**
 * Rounds up, so a started second counts whole and a past time gives 0 or less.
 */
const secondsUntil = (time: number) => Math.ceil((time - Date.now()) / SECOND_MS);

/** Counts down to the expected end of the running analysis. Nothing once that has passed. */
export function useAiAnalysisEstimatedSecondsRemaining(): number | null {
  const target = useLoggingWithMacrosState(({ aiAnalysisTargetCompletionTime: time }) => time);
  const [seconds, setSeconds] = useState(0);
  // A layout effect sets the count before the screen is painted with a new target.
  useLayoutEffect(() => {
    if (target === null) return setSeconds(0);
    const count = () => setSeconds(secondsUntil(target));
    count();
    const timer = setInterval(count, SECOND_MS);
    return () => clearInterval(timer);
  }, [target]);
  return seconds > 0 ? seconds : null;
}
