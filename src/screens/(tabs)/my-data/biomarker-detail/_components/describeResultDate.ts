/*
 * Builds the line about when a result was taken, with the visit type in front if it has one.
 */
import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { formatNaturalTimeAgo } from '@/lib/dateHelper/dateTexts';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

/** "Expanded Panel • Dec 8, 2026 (15 days ago)" */
export function describeResultDate({ timestamp, visitTypeLabel }: EnrichedBiomarkerResult): string {
  // Milliseconds, from which both the date and the age are derived.
  const time = Date.parse(timestamp);
  const date = `${formatDate(time, ABBREV_MONTH_DAY_YEAR_FORMAT)} (${formatNaturalTimeAgo(time)})`;
  return visitTypeLabel ? `${visitTypeLabel} • ${date}` : date;
}
