/*
 * Turns the figures of a log into labelled items for a summary, with the wording left to the
 * helpers of entryTexts.
 */
import { formatEntryDuration, formattedHeartRateForEntry, getEntryMinutes } from '@/data/entries/entryTexts';
import type { UiEntry } from '@/data/entries/UiEntry';

import type { InfoItem } from './InfoSummary';

export function getDurationItem(entry: UiEntry): InfoItem {
  // Exactly 0 minutes shows as two dashes, while 45 goes on to formatEntryDuration.
  const minutes = getEntryMinutes(entry);
  return { label: 'Duration', value: minutes === 0 ? '--' : formatEntryDuration(minutes) };
}

interface HeartRate {
  avg: number | null;
  max: number | null;
}

/**
 * Unlike the maximum, the average keeps its place when it is null, and the formatter receives that
 * null.
 */
export const getAverageHeartRateItem = ({ avg }: HeartRate): InfoItem => ({
  label: 'Avg. HR',
  value: formattedHeartRateForEntry(avg),
});

/** None where nothing was measured. */
export const getMaxHeartRateItems = ({ max }: HeartRate): InfoItem[] =>
  max ? [{ label: 'Max HR', value: formattedHeartRateForEntry(max) }] : [];
