import { memo } from 'react';

import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useGetDataForVerticalTimeline } from '@/data/timeline/useGetDataForVerticalTimeline';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { SuggestedMealCard } from './SuggestedMealCard';
import { TimelineLoading } from './TimelineLoading';
import { VerticalTimelineComponent } from './VerticalTimelineComponent';

const NONE: readonly FoodLogWithFoodItems[] = [];

/** The timeline of a "yyyy-MM-dd" day. It begins when the page around it is on screen. */
export const Timeline = memo(function Timeline({ date }: { date: string }) {
  return useIsDrawn() ? <DayTimeline date={date} /> : null;
});

/** The day before stays until the new one has been read. */
function DayTimeline({ date }: { date: string }) {
  const { data, pull } = useGetDataForVerticalTimeline(date);
  if (!data) return <TimelineLoading />;
  return (
    <>
      <SuggestedMealCard date={data.date} loggedMeals={data.foodLogsWithFoodItems ?? NONE} />
      <VerticalTimelineComponent data={data} pull={pull} />
    </>
  );
}
