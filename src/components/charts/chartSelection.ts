import { type Dispatch, type SetStateAction, useMemo, useState } from 'react';

import { indexOfNearest } from './indexOfNearest';

type State<T> = [T, Dispatch<SetStateAction<T>>];

const NOTHING: readonly unknown[] = [];

/** The moment that is selected on a chart. It follows the active time, and is dropped when one of the reset values changes. */
export function useChartSelectedTime(
  activeTime: Date | null,
  resetValues: readonly unknown[] = [],
): State<Date | null> {
  const [selectedTime, setSelectedTime] = useState(activeTime);
  const [followed, setFollowed] = useState(activeTime);
  if (followed?.getTime() !== activeTime?.getTime()) {
    setFollowed(activeTime);
    setSelectedTime(activeTime);
  }
  const [resetBy, setResetBy] = useState(NOTHING);
  if (resetValues.some((value, index) => index >= resetBy.length || !Object.is(value, resetBy[index]))) {
    setResetBy(resetValues);
    setSelectedTime(null);
  }
  return [selectedTime, setSelectedTime];
}

/** The point nearest to the selected time, the earlier of two, and its place in the list. */
export const useChartSelectedDataPoint = <P extends { time: Date }>(
  selectedTime: Date | null,
  points: readonly P[],
): [point: P | null, index: number | null] =>
  useMemo(() => {
    const index = selectedTime && indexOfNearest(points, selectedTime.getTime());
    return [points[index ?? -1] ?? null, index];
  }, [selectedTime, points]);

/** A flag that the chart may change until its caller gives another one. */
export function useChartShowActiveTime(initial: boolean): State<boolean> {
  const [isShown, setIsShown] = useState(initial);
  const [followed, setFollowed] = useState(initial);
  if (followed !== initial) {
    setFollowed(initial);
    setIsShown(initial);
  }
  return [isShown, setIsShown];
}
