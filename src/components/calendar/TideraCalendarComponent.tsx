/*
 * Shows one month as a heading with arrows, a row of weekday letters and a row for each week.
 * Arrows and flings set the selected month in the calendar store, and the weeks to draw come back
 * from there. Taps on days are left to the day cells, which share the `selectedDay` value passed
 * down through the weeks. Selecting a day thus needs no render of the month.
 */
import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import { memo, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useSetEarliestHabitHistoryDateToLoad } from '@/data/habit-targets/habitHistoryHooks';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import type { CalendarWeek } from '@/data/selected-day/generateWeeksForMonth';
import { type CalendarMode, useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDayView } from '@/data/selected-day/useDayView';
import { ChevronLeftButton } from '@/design-system/buttons/ChevronLeftButton';
import { ChevronRightButton } from '@/design-system/buttons/ChevronRightButton';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { Headline } from '@/design-system/typography/Headline';
import { formatDate, getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';

import { DayItem } from './DayItem';
import { DAY_ITEM_SIZE_WITH_SPACING } from './dayItemSizes';
import { HorizontalSwipeGestureHandler } from './HorizontalSwipeGestureHandler';

const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

interface CalendarProps {
  /** The day that is highlighted. A tap on another one moves it. */
  selectedDay: SharedValue<string>;
}

function WeeksMarker() {
  const styles = createStyles(useTheme());
  // Letters such as S and T occur twice, so the index has to be the key.
  return (
    <View aria-hidden style={[styles.week, styles.weekdays]}>
      {WEEKDAYS.map((name, index) => (
        <Caption2 allowFontScaling={false} color="secondary" fontSize={11} key={index} style={styles.slot}>
          {name}
        </Caption2>
      ))}
    </View>
  );
}

/**
 * `look` holds what is the same for the whole month and goes on to each day. The memo works
 * because `selectedDay` is a shared value whose identity does not change with the selection.
 */
const WeekComponent = memo(function WeekComponent({
  week,
  ...look
}: CalendarProps & {
  week: CalendarWeek;
  mode: CalendarMode;
  shouldShowScore: boolean;
  isOnboardingGated: boolean;
}) {
  const styles = createStyles(useTheme());
  // Places without a day get an empty slot of a cell's width, which keeps the other days under
  // their weekdays.
  return (
    <View style={styles.week}>
      {week.days.map((item, index) =>
        item ? (
          <DayItem {...look} item={item} key={item.day} labelOnTop="monthDay" />
        ) : (
          <View key={index} style={styles.slot} />
        ),
      )}
    </View>
  );
});

/** The months that can be seen: all up to this one, or for a challenge those that it touches. */
function useReachableMonths(selectedMonth: Date) {
  // Null means no range: either another mode, or a challenge whose range is not set.
  const range = useCalendarStore((state) =>
    state.mode === 'challengeAdherence' ? state.challengeDateRange : null,
  );
  const [previous, next] = [addMonths(selectedMonth, -1), addMonths(selectedMonth, 1)];
  const last = startOfMonth(parseDate(range?.endDate ?? getTodaysDateFormatted()));
  // Whole months are compared, so a challenge from 20 March to 10 May lets April go back to March
  // and on to May, but May no further. This counts on `selectedMonth` being the first of its
  // month; a later day would put `next` past `last` too early. Without a range there is no
  // earliest month, and today's month is the last.
  return {
    previous: !range || previous >= startOfMonth(parseDate(range.startDate)) ? previous : undefined,
    next: next <= last ? next : undefined,
  };
}

const ARROW = { size: 36 };

/** The month stays as it is while its sheet leaves. */
function useMonthOnView() {
  const state = useCalendarStore();
  const shown = useRef(state);
  // While hidden, the ref keeps the last state seen open, so mode, weeks and month stay consistent
  // with each other. Before the first opening it holds the state from mounting.
  if (state.isVisible) shown.current = state;
  return shown.current;
}

/** A month with its days in weeks. A fling or an arrow shows the month before or after it. */
export function TideraCalendarComponent({ selectedDay }: CalendarProps) {
  const styles = createStyles(useTheme());
  const { mode, olderScores, selectedMonth, weeks, setSelectedMonth } = useMonthOnView();
  const { previous, next } = useReachableMonths(selectedMonth);
  const { shouldShowScore } = useDayView();
  const { isGated } = useOnboardingNotCompletedGate();
  const setEarliestDateToLoad = useSetEarliestHabitHistoryDateToLoad();
  // Tells the habit history which month is on view, each time that changes, so that its days can
  // have their habits.
  useEffect(() => setEarliestDateToLoad(formatDate(selectedMonth)), [selectedMonth, setEarliestDateToLoad]);
  // Makes a handler for a month. Without a month the handler does nothing, which matters for
  // flings: the arrows are disabled at either end of the range, but a fling still arrives there.
  const show = (month?: Date) => () => {
    if (month) void setSelectedMonth(month);
  };
  // A stroke to the left leads to the next month, as if pages were turned. An empty `weeks` shows
  // the loading indicator. The failure notice appears only where scores are on view, and its retry
  // sets the month that is already selected.
  return (
    <HorizontalSwipeGestureHandler onSwipedLeft={show(next)} onSwipedRight={show(previous)}>
      <View style={styles.heading}>
        <ChevronLeftButton
          accessibilityLabel="Previous month"
          buttonId="calendar.backButton"
          disabled={!previous}
          onPress={show(previous)}
          iconProps={ARROW}
        />
        <Headline accessibilityRole="header" color="primary" fontSize={19} fontWeight="600">
          {formatDate(selectedMonth, 'MMMM yyyy')}
        </Headline>
        <ChevronRightButton
          accessibilityLabel="Next month"
          buttonId="calendar.nextButton"
          disabled={!next}
          onPress={show(next)}
          iconProps={ARROW}
        />
      </View>
      <WeeksMarker />
      <SeparatorWithoutMargin />
      {weeks.length ? (
        weeks.map((week) => (
          <WeekComponent
            isOnboardingGated={isGated}
            key={week.startDate}
            mode={mode}
            selectedDay={selectedDay}
            shouldShowScore={shouldShowScore}
            week={week}
          />
        ))
      ) : (
        <LoadingIndicator />
      )}
      {olderScores === 'failed' && shouldShowScore && mode === 'dayScore' && (
        <LoadFailure failure="Some scores could not be loaded" isSmall refetch={show(selectedMonth)} />
      )}
    </HorizontalSwipeGestureHandler>
  );
}

/**
 * `slot` has the width of a day cell, so letters and gaps line up with the days. `weekdays` must
 * follow `week` in the style array for its zero margin to win.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
  },
  week: { alignSelf: 'center', flexDirection: 'row', marginTop: 6 },
  weekdays: { marginTop: 0, paddingVertical: 10 },
  slot: { textAlign: 'center', width: DAY_ITEM_SIZE_WITH_SPACING },
}));
