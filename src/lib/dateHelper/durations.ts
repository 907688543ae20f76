/*
 * Splits a length of time into hours and minutes, as one text or as parts with units. Both ways
 * share one split, but the text rounds to the nearest minute while the parts drop a minute that is
 * not full.
 */
import { MINUTE_MS } from './units';

interface TimeParts {
  hours: number;
  minutes: number;
}

interface DurationComponent {
  value: number;
  unit: 'h' | 'm';
}

export function getTimePartsFromMinutes(minutes: number): TimeParts {
  // Rounding comes before the split, so 59.5 becomes 60 and then 1 hour and 0 minutes, not 60
  // minutes.
  const whole = Math.round(minutes);
  return { hours: Math.floor(whole / 60), minutes: whole % 60 };
}

interface DurationOptions {
  /** "1:05" in place of "1 hr 5 min". */
  useColonFormat?: boolean;
  /** Without it, no time at all is an empty text. */
  formatZeroDuration?: boolean;
}

export function formattedDurationForMinutes(
  duration: number,
  { useColonFormat = false, formatZeroDuration = false }: DurationOptions = {},
): string {
  const { hours, minutes } = getTimePartsFromMinutes(duration);
  if (useColonFormat) return `${hours}:${String(minutes).padStart(2, '0')}`;
  if (formatZeroDuration && duration === 0) return '0 min';
  return [hours > 0 && `${hours} hr`, minutes > 0 && `${minutes} min`].filter(Boolean).join(' ');
}

export function getDisplayDurationComponents(milliseconds: number): DurationComponent[] {
  // Cut off first, so 59,999 ms is 0 minutes and not 1.
  const { hours, minutes } = getTimePartsFromMinutes(Math.trunc(milliseconds / MINUTE_MS));
  const components: DurationComponent[] = [];
  if (hours) components.push({ value: hours, unit: 'h' });
  // Keeps the list from being empty when there is no full minute.
  if (minutes || !hours) components.push({ value: minutes, unit: 'm' });
  return components;
}
