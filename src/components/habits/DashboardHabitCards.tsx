/*
 * Builds the habit cards of a day from attainment data. The outermost component reads the day's
 * habits, the list below it loads the history of all their metrics in one call, and each card adds
 * its own streak, trend lines and formatted texts before handing everything to a purely visual
 * component. The list can also be used alone with attainments from elsewhere. Memoized components
 * and shared empty values keep unchanged cards from rendering again.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { formatTarget } from '@/data/habit-targets/formatTarget';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitProgressForDay, useHabitStreakValueForDay } from '@/data/habit-targets/habitHistoryHooks';
import { isLimitTarget, isTargetComplete, isWeeklyTarget } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { useTrendLinesForMetric } from '@/data/habit-targets/useTrendLinesForMetric';
import { useValueComponents } from '@/data/habit-targets/valueComponents';
import { getMetricForType } from '@/data/trends/metricKeys';
import { useMetricHistoryForDate } from '@/data/trends/useMetricHistoryForDate';
import { useTheme } from '@/design-system/theme/useTheme';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { DashboardTargetCardPresentation } from './DashboardTargetCardPresentation';
import { getHabitMetricPrimaryColor } from './getHabitMetricPrimaryColor';
import type { DatesAndValues } from './TrendsHomeBarChart';

/**
 * A single shared object, because a fresh one on each render would defeat the card's memo, which
 * compares props by identity.
 */
const NO_HISTORY: DatesAndValues = { timestamps: [], values: [] };
/**
 * Shared for the same reason: a new empty array each time would recompute the metrics list below.
 */
const NO_HABITS: HabitAttainment[] = [];

interface DashboardTargetCardProps {
  target: SupportedTargetMetricType;
  targetValue: number;
  metricValue: number;
  history: DatesAndValues;
  date: string;
}

/**
 * Lets undefined through, so that an empty history, whose first and last timestamps don't exist,
 * yields no start or end day.
 */
const dayOf = (timestamp?: number) => (timestamp === undefined ? undefined : formatDate(timestamp));

const DashboardTargetCard = memo(function DashboardTargetCard({
  target,
  targetValue,
  metricValue,
  history,
  date,
}: DashboardTargetCardProps) {
  const navigation = useNavigation();
  const theme = useTheme();
  const { timestamps } = history;
  const trend = getMetricForType(target);
  // The lines cover the days from the first to the last timestamp, which relies on the history
  // being in time order.
  const chartTrendLines = useTrendLinesForMetric({
    metric: target,
    startDate: dayOf(timestamps.at(0)),
    endDate: dayOf(timestamps.at(-1)),
  });

  // Metrics with a matching trend open the trend screen; the others fall back to the habit's
  // progress for this day.
  const open = () =>
    trend
      ? navigation.navigate('TrendDetails', { metric: trend, source: 'habit-loop-card' })
      : navigation.navigate('HabitProgressDetails', { date, target });

  // One object feeds both the completion check and the shown value, so the two are judged from the
  // same numbers.
  const attainment = { metric: target, actual: metricValue, goal: targetValue };
  // Two hooks are called inside these props. They must run on every render in the same order, so
  // neither may move behind a condition. Weekly targets get no chart even when they have history.
  return (
    <DashboardTargetCardPresentation
      chartTrendLines={chartTrendLines}
      goalDescription={formatTarget(target, targetValue)}
      id={`dashboardTargetCard[${target}]`}
      isTargetMet={isTargetComplete(attainment)}
      metricHistory={history}
      metricName={METRIC_NAME_MAPPING[target]}
      onPress={open}
      shouldInvertHighlight={isLimitTarget(target)}
      shouldShowHistory={timestamps.length > 0 && !isWeeklyTarget(target)}
      streakValue={useHabitStreakValueForDay(date, target)}
      tint={getHabitMetricPrimaryColor(target, theme)}
      valueComponents={useValueComponents(getShownActual(attainment), target, {
        context: 'GENERIC_METRIC_VALUE',
      })}
    />
  );
});

interface DashboardTargetCardsProps {
  date: string;
  attainments: readonly HabitAttainment[];
  style?: StyleProp<ViewStyle>;
}

/** A card for each of these habits of a "yyyy-MM-dd" day. */
export function DashboardTargetCards({ date, attainments, style }: DashboardTargetCardsProps) {
  // Keeps the same array while the attainments are unchanged, so the history hook doesn't see a
  // new list on each render.
  const metrics = useMemo(() => attainments.map(({ metric }) => metric), [attainments]);
  // Looked up by metric below; a metric without history falls back to the empty one. The metric is
  // also the React key, so it may occur only once in the attainments.
  const history = useMetricHistoryForDate(metrics, date);
  return (
    <View style={style}>
      {attainments.map(({ metric, goal, actual }) => (
        <DashboardTargetCard
          date={date}
          history={history[metric] ?? NO_HISTORY}
          key={metric}
          metricValue={actual}
          target={metric}
          targetValue={goal}
        />
      ))}
    </View>
  );
}

interface DashboardHabitCardsProps {
  date: string;
  style?: StyleProp<ViewStyle>;
}

/** The day's habit loops. */
export const DashboardHabitCards = memo(function DashboardHabitCards({
  date,
  style,
}: DashboardHabitCardsProps) {
  // Without progress data the list is empty and only the styled container is rendered.
  return (
    <DashboardTargetCards attainments={useHabitProgressForDay(date) ?? NO_HABITS} date={date} style={style} />
  );
});
