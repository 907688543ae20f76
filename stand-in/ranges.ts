import { addDays, startOfDay } from './sample/calendar';
import type { LookupDirection } from './types';

interface Range {
  fromDate: string;
  toDate: string;
}

/** From the first midnight up to the last. Days are those of the member's time zone. */
export const daysUntil = ({ fromDate, toDate }: Range, zone: string) => {
  const [from, to] = [startOfDay(fromDate, zone), startOfDay(toDate, zone)];
  return (time: number) => from <= time && time < to;
};

/** Both days belong to it. */
export const wholeDays = ({ fromDate, toDate }: Range, zone: string) =>
  daysUntil({ fromDate, toDate: addDays(toDate, 1) }, zone);

/**
 * Forwards means whatever has changed since the first day, also rows of earlier days: otherwise the app would never
 * hear of a meal entered late.
 */
export function changedOrWithin<T extends { updatedAt: number }>(
  rows: T[],
  input: Range & { lookupDirection: LookupDirection },
  zone: string,
  isWithin: (row: T) => boolean,
): T[] {
  const since = startOfDay(input.fromDate, zone);
  return rows.filter(input.lookupDirection === 'FORWARDS' ? ({ updatedAt }) => updatedAt >= since : isWithin);
}
