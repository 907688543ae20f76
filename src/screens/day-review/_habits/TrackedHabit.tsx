/*
 * Shows one habit of the day as a card: its ring and value, its goal and week, a title with a
 * message, and a button where there is something to do. The attainment feeds nearly all of it,
 * while the streak is looked up by date and metric and goes into both the message and the
 * indicator. Pressing the body opens the metric's trend where one exists. The button sits outside
 * that pressable body, so that it keeps a press of its own.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { RingSingle } from '@/components/habits/rings/RingSingle';
import { StreakIndicator } from '@/components/habits/StreakIndicator';
import { type DatesAndValues, TrendsHomeBarChart } from '@/components/habits/TrendsHomeBarChart';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { useHabitStreakValueForDay } from '@/data/habit-targets/habitHistoryHooks';
import {
  getComparableValue,
  isDiscreteTarget,
  isLimitTarget,
  isTargetComplete,
  isWeeklyTarget,
} from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { useTrendLinesForMetric } from '@/data/habit-targets/useTrendLinesForMetric';
import { componentsToFlatString, useValueComponents } from '@/data/habit-targets/valueComponents';
import { getMetricForType } from '@/data/trends/metricKeys';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import { getMessageForTargetResult } from './getMessageForTargetResult';
import { HabitValue } from './HabitValue';
import { TrackedHabitCta } from './TrackedHabitCta';

interface TrackedHabitProps {
  /** "yyyy-MM-dd" */
  date: string;
  attainment: HabitAttainment;
  /**
   * Null where there is none; it is used for the wording of the message alone.
   */
  previousDayAttainment: HabitAttainment | null;
  /** The week that ends with the day. */
  history?: DatesAndValues;
}

/** One habit on the day, with its week and what to do about it. */
export function TrackedHabit({ date, attainment, previousDayAttainment, history }: TrackedHabitProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useInstrumentedNavigation();
  const { goal, metric } = attainment;
  // Read before the message is chosen, since the message depends on it.
  const streak = useHabitStreakValueForDay(date, metric);
  // Compares two date strings, so the date has to be in the same format as today's.
  const isToday = date === useTodaysDateStr();
  // The label and the type of the button may be missing. Both must be there for the button to
  // show.
  const { ctaLabel, ctaType, message, title } = getMessageForTargetResult({
    date,
    attainment,
    previousDayAttainment,
    streak,
    isToday,
  });
  // The goal is flattened to a plain string because it stands in one small line after "Goal:",
  // unlike the value, whose units are styled separately.
  const goalText = componentsToFlatString(
    useValueComponents(goal, metric, { context: 'TRACKED_HABIT_GOAL_VALUE' }),
  );
  const tint = getHabitMetricPrimaryColor(metric, theme);
  // Not every metric has a trend. Without one, the press handler and the accessibility hint are
  // both left undefined, so the card does not announce something it cannot open.
  const trendMetric = getMetricForType(metric);
  const open = trendMetric
    ? () => navigation.navigate('TrendDetails', { metric: trendMetric, source: 'day-review' })
    : undefined;
  // The background for a met goal is used in the dark theme only. The ring gets the comparable
  // value and the text the shown one, which come from separate helpers; keep them apart when
  // changing either.
  return (
    <RaisedCard style={[styles.card, theme.dark && isTargetComplete(attainment) && styles.met]}>
      <OpacityButton
        accessibilityHint={open && 'Opens its trend'}
        buttonId={`dayReview.habit_${metric}`}
        containerStyle={styles.press}
        onPress={open}
        style={styles.body}>
        <View style={styles.header}>
          <RingSingle
            actual={getComparableValue(attainment)}
            goal={goal}
            isDiscrete={isDiscreteTarget(metric)}
            isReversed={isLimitTarget(metric)}
            ringColors={theme.colors.ringColors[metric] ?? theme.colors.ringColors.default}
          />
          <View style={styles.name}>
            <Callout fontWeight="600" maxFontSizeMultiplier={1.1} numberOfLines={1} style={{ color: tint }}>
              {METRIC_NAME_MAPPING[metric]}
            </Callout>
            <View style={styles.value}>
              <HabitValue
                context="TRACKED_HABIT_METRIC_VALUE"
                isLarge
                metric={metric}
                value={getShownActual(attainment)}
              />
              <StreakIndicator streakValue={streak} />
            </View>
          </View>
          <View style={styles.week}>
            <Footnote color="secondary" maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.goal}>
              Goal: {goalText}
            </Footnote>
            {!!history?.timestamps.length && !isWeeklyTarget(metric) && (
              <Week history={history} metric={metric} tint={tint} />
            )}
          </View>
        </View>
        <View style={styles.divider} />
        <Headline allowFontScaling={false} numberOfLines={1}>
          {title}
        </Headline>
        <Callout color="secondary" maxFontSizeMultiplier={1.1} numberOfLines={3}>
          {message}
        </Callout>
      </OpacityButton>
      {ctaLabel && ctaType && (
        <TrackedHabitCta ctaLabel={ctaLabel} ctaType={ctaType} date={date} metricType={metric} />
      )}
    </RaisedCard>
  );
}

/**
 * The metric's type is taken from the attainment, so the two cannot drift apart.
 */
interface WeekProps extends Pick<HabitAttainment, 'metric'> {
  history: DatesAndValues;
  tint: string;
}

/**
 * A component of its own because it calls a hook for the trend lines, and hooks must not be called
 * conditionally. The card mounts it only when the history has timestamps and the metric is not a
 * weekly one.
 */
function Week({ history, metric, tint }: WeekProps) {
  const { timestamps } = history;
  // The first and last timestamps bound the trend lines, so the history has to run from the
  // earliest to the latest. The zeros are there for the type checker: the card does not render
  // this with an empty history.
  const trendLines = useTrendLinesForMetric({
    metric,
    startDate: formatDate(timestamps[0] ?? 0),
    endDate: formatDate(timestamps.at(-1) ?? 0),
  });
  // For a limit the highlight is inverted, as staying below the line is the success there.
  return (
    <TrendsHomeBarChart
      chartTint={tint}
      datesAndValues={history}
      shouldInvertHighlight={isLimitTarget(metric)}
      trendLines={trendLines}
    />
  );
}

/**
 * The opacity is appended to the colour as text, so the positive background must be a hex colour
 * without an alpha of its own. The week takes 30% of the header's width, and the name column fills
 * what the ring and the week leave.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: { alignItems: 'flex-start', borderRadius: borderRadii.lg, flex: 1, padding: spacing.m },
  met: { backgroundColor: colors.background.positive + HexOpacity.percent60 },
  press: { alignSelf: 'stretch', flex: 1 },
  body: { flex: 1, gap: spacing.s },
  header: { flexDirection: 'row', gap: spacing.sm },
  name: { flex: 1, gap: spacing.xs },
  value: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  week: { gap: spacing.s, width: '30%' },
  goal: { textAlign: 'right' },
  divider: { backgroundColor: colors.divider, height: 1, marginVertical: spacing.xs },
}));
