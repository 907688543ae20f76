/*
 * Works out the bounds of chart axes, from points for the levels and from a start and end for the
 * time. The functions keep no state and change none of their arguments. Those for levels loop over
 * the points once and have a fixed answer for an empty list. Those for time move the ends of a
 * range outwards, in the unit of the range itself.
 */
import type { NearestMinutes } from 'date-fns';
import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';

import {
  FAKE_DATA_VALUE,
  TARGET_GLUCOSE_RANGE_FROM,
  TARGET_GLUCOSE_RANGE_TO,
  ZONE_OFFSET,
} from '@/data/glucose/chartConstants';
import { MAX_GLUCOSE_LINE, MIN_GLUCOSE_LINE } from '@/data/glucose/glucoseDisplayRange';

type Points = readonly { value: number }[];
type TimeRange = readonly [start: number, end: number];

const MARGIN = 10;
const LEAST_TOP = TARGET_GLUCOSE_RANGE_TO + MARGIN;
const HIGHEST_BOTTOM = TARGET_GLUCOSE_RANGE_FROM - MARGIN;
const MAX_DOMAIN_WITHOUT_POINTS = 180;

/** The levels between which a glucose chart draws: a little more than its points need, within the bounds. */
export function calculateDynamicYValues(
  points: Points,
  { upperBound, lowerBound } = { upperBound: MAX_GLUCOSE_LINE, lowerBound: MIN_GLUCOSE_LINE },
) {
  // Zero means that no value has been taken yet, for the top as for the bottom.
  let top = 0;
  let bottom = 0;
  for (const { value } of points) {
    // Against the top with its margin: the final one lies up to ten above the highest value.
    if (!top || value > top) top = value + MARGIN;
    // Values of 100, 95 and 85 give a bottom of 90, then still 90, then 75. The placeholder value
    // is skipped, or it would pull the bottom down to itself.
    if (value !== FAKE_DATA_VALUE && (!bottom || value < bottom)) bottom = value - MARGIN;
  }
  // The outermost call has the last word: the bottom never lies under lowerBound, while LEAST_TOP
  // holds even against a smaller upperBound.
  return {
    minYDataValue: Math.max(Math.min(bottom || HIGHEST_BOTTOM, HIGHEST_BOTTOM), lowerBound),
    maxYDataValue: Math.max(Math.min(top || LEAST_TOP, upperBound), LEAST_TOP),
  };
}

export function getMetricsMaxDomain(points?: Points | null, atLeastTarget = true): number {
  if (!points?.length) return MAX_DOMAIN_WITHOUT_POINTS;
  // Only the result that is held to the target is rounded; with atLeastTarget false, 182.4 stays
  // 182.4.
  const largest = points.reduce((max, { value }) => Math.max(max, value), -Infinity);
  return atLeastTarget ? Math.max(Math.round(largest), TARGET_GLUCOSE_RANGE_TO) : largest;
}

/**
 * The 0 for no points goes with the 180 of the maximum, so an empty chart still has a domain with
 * some height.
 */
export const getMetricsMinDomain = (points?: Points | null): number =>
  points?.length ? points.reduce((min, { value }) => Math.min(min, value), Infinity) : 0;

interface PadOptions {
  roundToNearestMins?: NearestMinutes;
  padStartOnly?: boolean;
}

export function padTimeRangeByMillis(
  [start, end]: TimeRange,
  millis: number,
  { roundToNearestMins: nearestTo, padStartOnly = false }: PadOptions = {},
): [start: number, end: number] {
  // Rounding comes after padding and goes to the nearest step: 10:07 less five minutes is 10:02,
  // which steps of five turn into 10:00. With padStartOnly the end is still rounded.
  const round = (time: number) => (nearestTo ? roundToNearestMinutes(time, { nearestTo }).getTime() : time);
  return [round(start - millis), round(padStartOnly ? end : end + millis)];
}

/** Widens the range by a share of itself, half an hour at least. */
export function padTimeRangeByPercent(
  [start, end]: TimeRange,
  fraction: number,
  minimumPad = ZONE_OFFSET,
): [start: number, end: number] {
  // The pad goes on at both ends. A fraction of 0.1 adds an hour to each end of ten hours, but of
  // two hours it is 12 minutes, so the minimum applies.
  const pad = Math.max(fraction * (end - start), minimumPad);
  return [start - pad, end + pad];
}
