import { timeFormat } from 'd3-time-format';
import { startOfDay } from 'date-fns/startOfDay';

import { uses24HourClock } from '@/platform/locale';

/** "all" writes each moment in the unit that it begins, "no-time" only days, months and years, any other only times. */
export type AxisTimeFormat = 'all' | 'no-time' | 'time';

const is24HourClock = uses24HourClock();

function patternOf(time: Date, format: AxisTimeFormat): string {
  // In some places the clock skips midnight once a year.
  const isMidnight = time.getTime() === startOfDay(time).getTime();
  if (format === 'no-time' && !isMidnight) return '';
  if (time.getMilliseconds()) return '.%L';
  if (time.getSeconds()) return ':%S';
  if (time.getMinutes()) return is24HourClock ? '%H:%M' : '%-I:%M';
  if (!isMidnight || (format !== 'all' && format !== 'no-time')) return is24HourClock ? '%H:%M' : '%-I %p';
  if (time.getDate() !== 1) return time.getDay() === 0 ? '%b %e' : '%a %e';
  return time.getMonth() === 0 ? '%Y' : '%b';
}

export const formatAxisTime = (time: Date, format: AxisTimeFormat): string =>
  timeFormat(patternOf(time, format))(time);
