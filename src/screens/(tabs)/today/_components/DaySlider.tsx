import { useScrollToTop } from '@react-navigation/native';
import { memo, useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { DAY_ITEM_SIZE } from '@/components/calendar/dayItemSizes';
import { useDayStatsInRange } from '@/data/dayStats/useDayStatsInRange';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { DaySliderComponent } from './DaySliderComponent';

/** After midnight the next return to the app shows the new today. */
function useNavigateToTodayIfDateChanged(today: string): void {
  useEffect(() => useDaySliderStore.getState().setTodaysDate(today), [today]);
}

/** A press on the Today tab while Today is on screen goes to today. */
function useSelectTodayIfTabPressed(today: string): void {
  const target = useRef({ scrollToTop: () => {} });
  useEffect(() => {
    target.current = { scrollToTop: () => useDaySliderStore.getState().setDateToNavigate(today) };
  }, [today]);
  useScrollToTop(target);
}

/** Keeps the strip's days supplied with their statistics. */
export const DaySlider = memo(function DaySlider() {
  const today = useTodaysDateStr();
  useSelectTodayIfTabPressed(today);
  useNavigateToTodayIfDateChanged(today);

  const first = useDaySliderStore((state) => state.derived.earliestDay);
  const last = useDaySliderStore((state) => state.todaysDate);
  const { error, isLoading, value } = useDayStatsInRange(parseDate(first), parseDate(last));
  const isRead = !isLoading && !error;
  // Before anything is drawn, so that no day shows first without its score. No days also count: whoever
  // signs in after another member must not see theirs.
  useLayoutEffect(() => {
    if (isRead) useDaySliderStore.getState().updateDaysWithStats(value ?? []);
  }, [isRead, value]);
  const { isGated } = useOnboardingNotCompletedGate();
  const hasScores = useDaySliderStore((state) => state.dayStatsMap.size > 0);
  return (
    <View style={styles.strip}>
      {isLoading && !hasScores ? <LoadingIndicator /> : <DaySliderComponent isOnboardingGated={isGated} />}
    </View>
  );
});

const styles = StyleSheet.create({
  // The label of a day with its circle; the room is there before the days are.
  strip: { justifyContent: 'center', marginVertical: 14, minHeight: DAY_ITEM_SIZE + 21 },
});
