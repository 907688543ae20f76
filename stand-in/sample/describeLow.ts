import { clockIn } from './calendar';
import type { Reading } from './glucoseCurve';

/** In mg/dL. What lies below it is low. */
const LOWEST_IN_TARGET = 70;

export const isLow = (reading?: Reading): reading is Reading => !!reading && reading.value < LOWEST_IN_TARGET;

const lower = (one: Reading, other: Reading) => (other.value < one.value ? other : one);

/** Names the lowest of these readings if it is low, and says when to tell a doctor. `when` writes its time. */
export function describeLow(
  readings: readonly Reading[],
  zone: string,
  when = (time: number) => `at ${clockIn(time, zone)}`,
): string | undefined {
  const [first, ...others] = readings;
  const lowest = first && others.reduce(lower, first);
  if (!isLow(lowest)) return undefined;
  // Somebody who is low now must not look for the cause in the sensor.
  const cause = isLow(readings.at(-1)) ? '' : ' Lying on the sensor can cause such a value, too.';
  return `The lowest point was ${lowest.value} mg/dL ${when(lowest.time)}, which is low.${cause} Tell your doctor if you felt it, if it happens again, or if you take insulin or pills that cause lows.`;
}

/** In mg/dL. From here on exercise can do harm, and a walk is no advice any more. */
const VERY_HIGH = 250;

/** What a value that is far too high asks for, if there is one. */
export const describeHigh = (readings: readonly Reading[]): string | undefined =>
  readings.some(({ value }) => value >= VERY_HIGH)
    ? `From ${VERY_HIGH} mg/dL on, glucose is very high: tell your doctor about it. While it is that high, drink water and do not work out. If you vomit or breathe fast, call 911.`
    : undefined;
