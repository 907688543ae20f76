/*
 * Puts a next dose into words: the day comes from scheduledDate, the hour from scheduledAt in the
 * phone's time zone.
 */
import type { GLP1NextDose } from '@/data/glp1/glp1NextDose';
import { ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';

/** In the phone's own way: "9:00 AM". */
export const formatDoseTime = ({ scheduledAt }: GLP1NextDose): string =>
  new Date(scheduledAt).toLocaleTimeString(undefined, { hour: 'numeric', minute: '2-digit' });

/** "Mon, Mar 3 at 9:00 AM · Zepbound® 5 mg" */
export function describeDose(dose: GLP1NextDose): string {
  const day = formatDate(parseDate(dose.scheduledDate), ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT);
  const when = `${day} at ${formatDoseTime(dose)}`;
  // Without a medication label the separator is left out, too: "Mon, Mar 3 at 9:00 AM".
  return dose.medicationLabel ? `${when} · ${dose.medicationLabel}` : when;
}
