import { formatEntryDuration, getEntryMinutes } from './entryTexts';

/** The kinds of log whose end the member sets. */
export const hasDuration = (type: string): boolean => type === 'EXERCISE' || type === 'LIFESTYLE';

/** How long an exercise or lifestyle log lasts; other logs tell nothing. */
export function formattedDurationForExercise(
  type: string,
  start: number,
  end?: number | null,
  withLeadingComma = false,
): string {
  if (!hasDuration(type) || !end) return '';
  const duration = formatEntryDuration(getEntryMinutes({ timestamp: start, endTimestamp: end }));
  return duration && (withLeadingComma ? `, ${duration}` : duration);
}
