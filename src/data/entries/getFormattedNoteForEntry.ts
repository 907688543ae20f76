import { getHours } from 'date-fns/getHours';

import { isAnyFoodLogType } from '@/data/logs/logTypes';

import type { UiEntry } from './UiEntry';

/** The short label of a log: its title or note, else what it is by the time of day. */
export function getFormattedNoteForEntry(
  entry: Pick<UiEntry, 'note' | 'timestamp' | 'title' | 'type'>,
): string {
  const text = entry.title?.trim() || entry.note?.trim();
  if (text) return text;
  if (entry.type === 'NOTE') return 'Note';
  return `${partOfDay(getHours(entry.timestamp))} ${isAnyFoodLogType(entry.type) ? 'meal' : 'exercise'}`;
}

function partOfDay(hour: number): string {
  if (hour < 4 || hour >= 22) return 'Late-night';
  if (hour < 12) return 'Morning';
  return hour < 17 ? 'Afternoon' : 'Evening';
}
