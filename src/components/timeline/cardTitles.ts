import { timeInterval } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';
import { capitalise } from '@/lib/stringUtils';

/** "Pb&j sandwich": what the log is called, written like a sentence. */
export const getCardTitle = ({ note, title }: Pick<UiEntry, 'note' | 'title'>): string =>
  capitalise((title || note || '').toLowerCase());

/** "Pb&j sandwich at 12:30 PM" */
export const getCardTitleWithTime = (entry: Pick<UiEntry, 'note' | 'timestamp' | 'title'>): string =>
  `${getCardTitle(entry)} at ${timeInterval(entry.timestamp)}`;
