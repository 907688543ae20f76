/*
 * Makes the row that leads to a day's review, or null while the member is too new. Its id and time
 * come from the day on view, its date from the day to be reviewed; the vertical list compares that
 * date with its own to place the row.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { useMemo } from 'react';

import { useMemberUsage } from '@/data/user/useMemberUsage';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import type { DayReviewPayload, TimelineItem } from './TimelineItem';

export type DayReviewTimelineItem = TimelineItem<DayReviewPayload>;

/** Nights pass too, for they carry the day of waking. */
export const isDayReviewTimelineItem = (item?: object | null): item is DayReviewPayload =>
  !!item && 'date' in item && item.date !== null && item.date !== undefined;

/** Reviews begin on the second day with the app. Today shows the one of yesterday. */
export function useGetDayReviewTimelineItem(
  timeInDay: number,
  clientDate?: string,
): DayReviewTimelineItem | null {
  const { daysFromFirstDayOfUsage } = useMemberUsage();
  const today = useTodaysDateStr();
  // Any moment of one day gives the same end, so the memo below holds while the time moves within
  // the day.
  const dayEnd = endOfDay(timeInDay).getTime();
  return useMemo(() => {
    if (daysFromFirstDayOfUsage < 2) return null;
    const day = formatDate(dayEnd);
    // If today is 2025-11-03, this gives 2025-11-02. Without a client date the day on view is
    // used.
    const date = clientDate === today ? shiftClientDate(clientDate, -1) : clientDate;
    return { id: `day_review_${day}`, timestamp: dayEnd, item: { date: date ?? day } };
  }, [daysFromFirstDayOfUsage, dayEnd, clientDate, today]);
}
