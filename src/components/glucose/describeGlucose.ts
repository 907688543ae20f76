/*
 * Puts the last, lowest and highest reading of a chart into one text. Raw values are compared,
 * while the words come from glucoseDisplayValue with the given bounds.
 */
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { glucoseDisplayValue } from '@/data/glucose/glucoseDisplayValue';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

interface Bounds {
  lowerBound: number;
  upperBound: number;
}

/** A chart in words, for those who hear it. */
export function describeGlucose(points: readonly ChartGlucosePoint[], { lowerBound, upperBound }: Bounds) {
  const say = (point: ChartGlucosePoint) => glucoseDisplayValue(point, lowerBound, upperBound);
  // Points that would be shown as a dash have no value to tell.
  const readings = points.filter((point) => say(point) !== '—');
  // Takes the list as ordered by time. An empty one ends here.
  const last = readings.at(-1);
  if (!last) return 'Glucose chart without readings';
  let [lowest, highest] = [last, last];
  for (const reading of readings) {
    if (reading.value < lowest.value) lowest = reading;
    if (reading.value > highest.value) highest = reading;
  }
  const time = formatDate(last.timestamp, DEVICE_TIME_FORMAT);
  return `Glucose chart. ${say(last)} mg/dL at ${time}. Lowest ${say(lowest)}, highest ${say(highest)}.`;
}
