import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

interface DaySliderSelectedDayShared {
  /** The selected day for the animation thread. Writing it selects the day in the store too, a moment later. */
  selectedDayShared: SharedValue<string>;
}

export const DaySliderSelectedDaySharedContext = createContext<DaySliderSelectedDayShared | null>(null);
DaySliderSelectedDaySharedContext.displayName = 'DaySliderSelectedDaySharedContext';

export function useDaySliderSelectedDayShared(): DaySliderSelectedDayShared {
  const value = use(DaySliderSelectedDaySharedContext);
  if (!value) {
    throw new Error('useDaySliderSelectedDayShared must be used within a DaySliderSelectedDaySharedContext');
  }
  return value;
}
