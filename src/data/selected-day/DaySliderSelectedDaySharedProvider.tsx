/*
 * Shares the selected day with the components below through a context, as a value that animations
 * can read and write. Changes flow one way, from the shared value to the store.
 */
import { type ReactNode, useMemo } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { DaySliderSelectedDaySharedContext } from './useDaySliderSelectedDayShared';
import { useDaySliderStore } from './useDaySliderStore';

/** Holds the selected day for the animation thread, and lets the store follow it. */
export function DaySliderSelectedDaySharedProvider({ children }: { children: ReactNode }) {
  const selectedDayShared = useSharedValue(getTodaysDateFormatted());
  // Taken without subscribing, so changes in the store don't render the provider again.
  const { setSelectedDay } = useDaySliderStore.getState();
  useAnimatedReaction(
    () => selectedDayShared.value,
    (day, before) => {
      // The reaction runs on the UI thread, so the setter of the store has to be scheduled on the
      // React Native thread.
      if (day !== before) scheduleOnRN(setSelectedDay, day);
    },
  );
  const value = useMemo(() => ({ selectedDayShared }), [selectedDayShared]);
  return <DaySliderSelectedDaySharedContext value={value}>{children}</DaySliderSelectedDaySharedContext>;
}
