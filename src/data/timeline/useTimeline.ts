import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import { MINUTE_MS } from '@/lib/dateHelper/units';
import { createMemberStore } from '@/lib/memberStore';

import { isDayReviewTimelineItem } from './dayReviewTimelineItem';
import type { TimelineItem } from './TimelineItem';

interface Selection {
  /** -1 while nothing is selected. */
  selectedItemIndex: number;
  selectedItemId: string | undefined;
  /** "yyyy-MM-dd" */
  date: string | undefined;
  /** By time, the latest last. */
  items: readonly TimelineItem[];
}

interface TimelineStore extends Selection {
  setItems(items: readonly TimelineItem[], date: string): void;
  /** Selects a card, which can be felt. An index without a card changes nothing. */
  updateSelectedItemIndex(index: number): void;
  /** Selects the first card near that time, if there is one. */
  updateSelectedItemIndexBasedOnTime(time: Date): void;
}

const NOTHING: Selection = { selectedItemIndex: -1, selectedItemId: undefined, date: undefined, items: [] };

const REACH = 20 * MINUTE_MS;
const REACH_OF_NIGHTS = 60 * MINUTE_MS;

/** The first item, not the nearest, within whose reach the time lies; -1 without one. */
export const findItemIndexAt = (items: readonly TimelineItem[], time: Date): number =>
  items.findIndex(
    ({ item, timestamp }) =>
      Math.abs(time.getTime() - timestamp) <= (isDayReviewTimelineItem(item) ? REACH_OF_NIGHTS : REACH),
  );

/** The moment that is selected on Today: the chart and the row of cards below it both follow it and both move it. */
export const useTimeline = createMemberStore<TimelineStore>('timeline', (set, get) => ({
  ...NOTHING,
  setItems(items, date) {
    const hasNewCount = items.length !== get().items.length;
    set({ items, date });
    if (hasNewCount) get().updateSelectedItemIndex(items.length - 1);
  },
  updateSelectedItemIndex(index) {
    const item = get().items[index];
    if (!item) return;
    set({ selectedItemIndex: index, selectedItemId: item.id });
    void impactAsync(ImpactFeedbackStyle.Light);
  },
  updateSelectedItemIndexBasedOnTime: (time) =>
    get().updateSelectedItemIndex(findItemIndexAt(get().items, time)),
}));
