import { storage } from '@/lib/storage/storage';

import type { ChartSourceData } from './ChartSourceData';

const KEY = 'LAST_GLUCOSE_CHART';

/** Several parts of Today ask for it in the first frame, and it is long. */
let read: { text?: string; source: ChartSourceData | null } = { source: null };

/** Keeps what today's chart shows, so that the next start can draw it before the database is open. */
export const rememberChart = (source: ChartSourceData): void => storage.set(KEY, JSON.stringify(source));

/** What is remembered of a window that reaches the present. Any other window has to wait for the database. */
export function getRememberedChart(start: number, end: number): ChartSourceData | null {
  if (end < Date.now()) return null;
  try {
    const text = storage.getString(KEY) ?? 'null';
    if (text !== read.text) read = { text, source: JSON.parse(text) as ChartSourceData | null };
    const { source } = read;
    return source && source.range[1] > start ? { ...source, range: [start, end] } : null;
  } catch {
    return null;
  }
}
