import { memo, useEffect, useRef } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet } from 'react-native';

import { DayItem, type DayItemProps } from '@/components/calendar/DayItem';
import { DAY_ITEM_SIZE_WITH_SPACING } from '@/components/calendar/dayItemSizes';
import { Layout } from '@/constants/Layout';
import { maybeSyncMoreDayStatsInThePast } from '@/data/dayStats/maybeSyncDayStats';
import { useHabitHistoryStore } from '@/data/habit-targets/useHabitHistoryStore';
import type { SliderDay } from '@/data/selected-day/SliderDay';
import { useDaySliderSelectedDayShared } from '@/data/selected-day/useDaySliderSelectedDayShared';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { useDayView } from '@/data/selected-day/useDayView';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { logger } from '@/lib/instrumentation/logger';
import { useRestingScroll } from '@/platform/useRestingScroll';

import { useShowScoresOnce } from '../_data/useShowScoresOnce';
import { CalendarTypeToggle } from './CalendarTypeToggle';

const STEP = DAY_ITEM_SIZE_WITH_SPACING;
/** Brings the first and the last cell to the middle of the screen. */
const INSET = (Layout.screen.width - STEP) / 2;
/** The newest day, which stands in the middle at first, and those left of it. */
const FIRST_DAYS = 1 + Math.ceil(INSET / STEP);

const getDay = ({ day }: SliderDay) => day;
const getItemLayout = (_days: unknown, index: number) => ({
  length: STEP,
  offset: INSET + STEP * index,
  index,
});

function growIntoThePast(): void {
  useDaySliderStore.getState().addSliderDays();
  syncInBackground('day_stats', maybeSyncMoreDayStatsInThePast());
}

/** The days side by side, today at the right end. The one in the middle of the screen is selected. */
export const DaySliderComponent = memo(function DaySliderComponent({
  isOnboardingGated = false,
}: Pick<DayItemProps, 'isOnboardingGated'>) {
  const days = useDaySliderStore((state) => state.sliderDays);
  const indexToNavigate = useDaySliderStore((state) => state.indexToNavigate);
  const { selectedDayShared } = useDaySliderSelectedDayShared();
  const list = useRef<FlatList<SliderDay>>(null);

  const selectDayAt = (offset: number) => {
    const index = Math.round(offset / STEP);
    const day = days[index]?.day;
    if (day) selectedDayShared.set(day);
    else
      logger.warn(`Invalid index or undefined day at index: ${index}`, { offset, index, days: days.length });
  };
  const glideTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: true });
  const { scrollProps, expect } = useRestingScroll({ step: STEP, glideTo, onRest: selectDayAt });

  const serve = useRef((_index: number) => {});
  useEffect(() => {
    serve.current = (index) => {
      const offset = index * STEP;
      expect(offset);
      glideTo(offset);
      // The highlight does not wait for the strip to arrive.
      selectDayAt(offset);
    };
  });
  useEffect(() => {
    if (indexToNavigate >= 0) serve.current(indexToNavigate);
  }, [indexToNavigate, days]);

  const { shouldShowScore, showScore } = useDayView();
  useShowScoresOnce(showScore);
  const oldestDay = days.at(-1)?.day;
  useEffect(() => {
    if (oldestDay) useHabitHistoryStore.getState().setEarliestDateToLoad(oldestDay);
  }, [oldestDay]);

  const renderItem = ({ item }: ListRenderItemInfo<SliderDay>) => (
    <DayItem
      isOnboardingGated={isOnboardingGated}
      item={item}
      selectedDay={selectedDayShared}
      shouldShowScore={shouldShowScore}
      variant="light"
    />
  );
  return (
    <FlatList
      {...scrollProps}
      ListHeaderComponent={CalendarTypeToggle}
      contentContainerStyle={styles.content}
      data={days}
      extraData={`${shouldShowScore} ${isOnboardingGated}`}
      getItemLayout={getItemLayout}
      horizontal
      initialNumToRender={FIRST_DAYS}
      inverted
      keyboardShouldPersistTaps="handled"
      keyExtractor={getDay}
      onEndReached={growIntoThePast}
      onEndReachedThreshold={0.5}
      ref={list}
      renderItem={renderItem}
      showsHorizontalScrollIndicator={false}
      windowSize={5}
    />
  );
});

// The list is mirrored: its left is on the right of the screen. There the menu takes the place of one day.
const styles = StyleSheet.create({ content: { paddingLeft: INSET - STEP, paddingRight: INSET } });
