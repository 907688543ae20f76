import type { ComponentProps } from 'react';

import { HorizontalSwipeGestureHandler } from '@/components/calendar/HorizontalSwipeGestureHandler';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

function moveBy(days: number): void {
  const { selectedDay, setDateToNavigate } = useDaySliderStore.getState();
  setDateToNavigate(shiftClientDate(selectedDay, days));
}
const goToNextDay = () => moveBy(1);
const goToPreviousDay = () => moveBy(-1);

/** A stroke to the left over its content shows the next day, one to the right the day before. */
export const HorizontalSwipeSelectedDayChanger = (
  props: Pick<ComponentProps<typeof HorizontalSwipeGestureHandler>, 'children' | 'style'>,
) => <HorizontalSwipeGestureHandler {...props} onSwipedLeft={goToNextDay} onSwipedRight={goToPreviousDay} />;
