/*
 * Draws one metric's progress for a day as a large ring with the value inside and the goal below.
 * It looks the metric up among the day's habits and the other goals, then derives two things from
 * the match: the text to show and the progress to draw. Discrete targets get a ring that takes
 * actual and goal directly, the others one that fills up by a computed progress.
 */
import { StyleSheet, View } from 'react-native';

import { DiscreteRing } from '@/components/habits/rings/DiscreteRing';
import { Ring } from '@/components/habits/rings/Ring';
import { plainProgress } from '@/components/habits/rings/ringLayout';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { formatTarget } from '@/data/habit-targets/formatTarget';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { getComparableValue, isDiscreteTarget, PERIOD_MAPPING } from '@/data/habit-targets/habitMetrics';
import { useOtherGoals } from '@/data/habit-targets/useOtherGoals';
import { componentsToFlatString, useValueComponents } from '@/data/habit-targets/valueComponents';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import { Title3 } from '@/design-system/typography/Title3';

/**
 * Sizes both the ring and the box around it. The label fills that box absolutely, so it stays
 * centred in the ring only while the two match.
 */
const SIZE = 164;
const FILL_MS = 1000;

/** A habit's ring of the day, large, with its value in it. */
export function HabitDetailHeader({ target, date }: { target: SupportedTargetMetricType; date: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Habits come before other goals, so a metric found in both takes its numbers from the habit.
  // The fallback to an empty list covers a day whose progress is not there yet.
  const habits = [...(useHabitProgressForDay(date) ?? []), ...useOtherGoals(date)];
  // Without a match the header still renders, with 0 as both actual and goal.
  const habit = habits.find(({ metric }) => metric === target) ?? { metric: target, actual: 0, goal: 0 };
  const { actual, goal } = habit;
  // The text is built from the shown actual, while the continuous ring below uses the comparable
  // value. A change to one does not carry over to the other.
  const value = useValueComponents(getShownActual(habit), target, { context: 'GENERIC_METRIC_VALUE' });
  const ring = { ringColors: theme.colors.ringColors[target] ?? theme.colors.ringColors.default, size: SIZE };
  // A goal of 0 is passed to the discrete ring as 1, so that ring never gets an empty goal. The
  // continuous ring gets the goal unchanged through `plainProgress`.
  return (
    <View style={styles.header}>
      <View style={styles.ring}>
        {isDiscreteTarget(target) ? (
          <DiscreteRing {...ring} actual={actual} goal={goal || 1} />
        ) : (
          <Ring
            {...ring}
            durationMs={FILL_MS}
            progress={plainProgress({ actual: getComparableValue(habit), goal })}
          />
        )}
        <View style={[StyleSheet.absoluteFill, styles.label]}>
          <Title1 adjustsFontSizeToFit maxFontSizeMultiplier={1.1} numberOfLines={1}>
            {componentsToFlatString(value)}
          </Title1>
        </View>
      </View>
      <Title3>
        Goal: {formatTarget(target, goal)} per {PERIOD_MAPPING[target]}
      </Title3>
      <Body color="tertiary" style={styles.note}>
        We base personal habit recommendations on your wellness goals combined with past activity data
      </Body>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center' },
  ring: { height: SIZE, marginBottom: spacing.xl, width: SIZE },
  label: { alignItems: 'center', justifyContent: 'center', padding: spacing.l },
  note: { marginBottom: spacing.l, marginTop: spacing.m, textAlign: 'center' },
}));
