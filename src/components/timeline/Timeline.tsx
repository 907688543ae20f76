import { memo } from 'react';

import { useGetDataForVerticalTimeline } from '@/data/timeline/useGetDataForVerticalTimeline';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { TimelineLoading } from './TimelineLoading';
import { VerticalTimelineComponent } from './VerticalTimelineComponent';

/** The timeline of a "yyyy-MM-dd" day. It begins when the page around it is on screen. */
export const Timeline = memo(function Timeline({ date }: { date: string }) {
  return useIsDrawn() ? <DayTimeline date={date} /> : null;
});

/** The day before stays until the new one has been read. */
function DayTimeline({ date }: { date: string }) {
  const { data, isPulling } = useGetDataForVerticalTimeline(date);
  return data ? <VerticalTimelineComponent data={data} isPulling={isPulling} /> : <TimelineLoading />;
}
