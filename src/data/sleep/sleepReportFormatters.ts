/*
 * Turns the minutes and percentages of a sleep report into text, with "--" for null; 49.6 percent
 * becomes "50%".
 */
import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';

export const sleepReportFormatters = {
  formatMinutes: (minutes: number | null): string =>
    minutes === null ? '--' : formattedDurationForMinutes(minutes, { formatZeroDuration: true }) || '0 min',
  formatPercent: (percent: number | null): string => (percent === null ? '--' : `${Math.round(percent)}%`),
};
