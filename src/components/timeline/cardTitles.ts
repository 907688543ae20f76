import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';

/** "Pb&j sandwich": what the log is called, written like a sentence. */
export function getCardTitle({ note, title }: Pick<UiEntry, 'note' | 'title'>): string {
  const text = title || note || '';
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** "Pb&j sandwich at 12:30 PM" */
export const getCardTitleWithTime = (entry: Pick<UiEntry, 'note' | 'timestamp' | 'title'>): string =>
  `${getCardTitle(entry)} at ${timeInterval(entry.timestamp)}`;
