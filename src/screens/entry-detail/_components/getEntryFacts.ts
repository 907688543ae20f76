/*
 * Turns an entry into pairs of name and value for display. It first lists the candidates in their
 * display order, with a false or undefined value where something is not known, and then drops
 * those.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';

import { formatEntryDuration, formattedHeartRateForEntry } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

type Fact = readonly [name: string, value: string | false | undefined];

/** What is known of a log, as names and values. */
export function getEntryFacts({
  endTimestamp,
  payload,
  timestamp,
}: UiEntry): [name: string, value: string][] {
  // The empty object lets a log without payload or metrics pass: both names are then undefined and
  // their facts fall away.
  const { heartRate, steps } = payload?.metricStats ?? {};
  const facts: Fact[] = [
    ['Duration', !!endTimestamp && formatEntryDuration(differenceInMinutes(endTimestamp, timestamp))],
    ['Start', formatDate(timestamp, DEVICE_TIME_FORMAT)],
    ['Finish', !!endTimestamp && formatDate(endTimestamp, DEVICE_TIME_FORMAT)],
    ['Bonus', !!payload?.isStrenuous && 'Strenuous exercise'],
    ['Steps', steps?.cumulativeSum?.toLocaleString()],
    ['Avg Heart Rate', !!heartRate?.discreteAverage && formattedHeartRateForEntry(heartRate.discreteAverage)],
    ['Max Heart Rate', !!heartRate?.discreteMax && formattedHeartRateForEntry(heartRate.discreteMax)],
  ];
  // Falsy values are dropped, so a log with nothing but a start gives the single pair for Start.
  // An average heart rate of 0 counts as unknown, while 0 steps stays, because it has already
  // become the text "0".
  return facts.flatMap(([name, value]) => (value ? [[name, value]] : []));
}
