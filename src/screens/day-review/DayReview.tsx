/*
 * Shows the review of one day and lets the member step to another. The `date` string is the state
 * the rest hangs on: it feeds the three data hooks, the assistant and the date row, and a step or
 * a pick replaces it. The reordering state is shared between the header, which switches the mode,
 * and the renderer, which moves the sections. In that mode the date row is dimmed and takes no
 * touches, so it cannot change the day while the order is being edited.
 */
import { useRoute } from '@react-navigation/native';
import { isFuture } from 'date-fns/isFuture';
import { isValid } from 'date-fns/isValid';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useShowAssistant } from '@/data/assistant/useShowAssistant';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { DateSelector } from '@/design-system/inputs/DateSelector';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { formatDate, getTodaysDateFormatted, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { DayReviewRenderer } from './_components/DayReviewRenderer';
import { DayReviewSkeleton } from './_components/DayReviewSkeleton';
import { ShareTooltip } from './_components/ShareTooltip';
import { useDayReviewHeader } from './_components/useDayReviewHeader';
import { useGetDayReviewHabitsData } from './_data/useGetDayReviewHabitsData';
import { useGetDayReviewMetricsData } from './_data/useGetDayReviewMetricsData';
import { useGetDayReviewNutritionData } from './_data/useGetDayReviewNutritionData';
import { useDayReviewReordering } from './_order/useDayReviewReordering';

/**
 * Used both for the row itself and for the padding above the content, so the two must change
 * together or the row covers the first section.
 */
const DATE_ROW_HEIGHT = 56;

/** A link can carry any text. */
function readDay(text?: string): string {
  // A missing or empty text, one that gives no valid date and a day still to come end alike in
  // yesterday. A good one is formatted again, so that the state holds the app's own form and not
  // the link's spelling.
  const day = text ? parseDate(text) : undefined;
  return day && isValid(day) && !isFuture(day)
    ? formatDate(day)
    : shiftClientDate(getTodaysDateFormatted(), -1);
}

/** One day looked back upon, by default yesterday. */
export function DayReview() {
  const { params } = useRoute<RouteOf<'DayReview'>>();
  const styles = createStyles(useTheme());
  // Read once, when the screen mounts; later route params do not move the day.
  const [date, setDate] = useState(() => readDay(params?.date));
  const column = useRef<View>(null);
  const { headerHeight, scrollViewProps, ScrollFadeGradient } = useTransparentHeader();
  const reordering = useDayReviewReordering();
  const { isReorderMode } = reordering;
  // The header shares what `column` points at, so the date row and the tooltip, which lie outside
  // it, stay out of the picture.
  useDayReviewHeader(reordering, column);
  useShowAssistant({ screen: 'day-review', id: date, title: 'Day Review' });

  const metrics = useGetDayReviewMetricsData(date);
  const habitsData = useGetDayReviewHabitsData(date);
  const nutrition = useGetDayReviewNutritionData(date);

  const goBy = (days: number) => {
    setDate(shiftClientDate(date, days));
    posthogCapture(`Day Review - go to ${days < 0 ? 'previous' : 'next'} day`);
  };
  // With a header of 100 the content starts at 156 and the fade reaches down to 176.
  const top = headerHeight + DATE_ROW_HEIGHT;
  // After a step from Monday to Tuesday the metrics may still be Monday's; they stay in sight at
  // half opacity instead of giving way to the skeleton. No metrics at all count as another day
  // too.
  const isOfLastDay = metrics.value?.date !== date;
  return (
    <View style={styles.screen}>
      <TideraScrollView {...scrollViewProps} contentContainerStyle={[styles.content, { paddingTop: top }]}>
        <View
          collapsable={false}
          ref={column}
          style={[styles.column, isOfLastDay && !metrics.isLoading && styles.resting]}>
          {metrics.isLoading ? (
            <DayReviewSkeleton />
          ) : (
            <DayReviewRenderer
              date={date}
              habitsData={habitsData}
              isReorderMode={isReorderMode}
              metricsData={metrics.value}
              moveSection={reordering.moveSection}
              onReloadMetrics={metrics.onTryAgain}
              nutritionData={nutrition}
              sectionOrder={reordering.sections}
            />
          )}
        </View>
      </TideraScrollView>
      <ScrollFadeGradient height={top + 20} />
      <View
        pointerEvents={isReorderMode ? 'none' : 'box-none'}
        style={[styles.dateRow, { top: headerHeight }, isReorderMode && styles.resting]}>
        <View style={styles.date}>
          <DateSelector
            date={date}
            onGoToNextDay={() => goBy(1)}
            onGoToPreviousDay={() => goBy(-1)}
            onSelectDateFromPicker={(day) => {
              setDate(formatDate(day));
              posthogCapture('Day Review - selected date');
            }}
          />
        </View>
      </View>
      <ShareTooltip isReorderMode={isReorderMode} top={headerHeight} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  content: { paddingBottom: spacing.l },
  // What is shared has a ground of its own.
  column: { backgroundColor: colors.background.primary, paddingBottom: spacing.m },
  dateRow: {
    alignItems: 'center',
    height: DATE_ROW_HEIGHT,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
    zIndex: 2,
  },
  // The sections scroll by under it.
  date: { backgroundColor: colors.background.secondary, borderRadius: borderRadii.lg },
  resting: { opacity: 0.5 },
}));
