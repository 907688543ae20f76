/*
 * Draws sample rings and one card for each sample metric, so that a member sees habit loops before
 * having any data. The samples are constants; only their times are worked out, back from the
 * moment of mounting. Cards and rings measure against a common goal of 100 per cent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DashboardTargetCardPresentation } from '@/components/habits/DashboardTargetCardPresentation';
import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { PreviewRings } from '@/components/habits/rings/PreviewRings';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { useTheme } from '@/design-system/theme/useTheme';
import { HOUR_MS } from '@/lib/dateHelper/units';

type Metric = 'total_fiber' | 'total_protein' | 'step_count';

interface Sample {
  metric: Metric;
  goal: string;
  /**
   * Today's amount, which has to agree with the goal and the last entry of the history: 28 of 40 g
   * is 70, 66 of 120 g is 55.
   */
  value: number;
  unit?: string;
  /**
   * Anything above 0 also marks today's target as met on the card.
   */
  streak: number;
  /** Per cent of the goal, today last. */
  history: number[];
}

/** A week as it could look. */
const SAMPLES: Sample[] = [
  {
    metric: 'total_fiber',
    goal: '40 g',
    value: 28,
    unit: 'g',
    streak: 0,
    history: [70, 80, 90, 100, 120, 110, 70],
  },
  {
    metric: 'total_protein',
    goal: '120 g',
    value: 66,
    unit: 'g',
    streak: 0,
    history: [70, 80, 70, 90, 100, 90, 55],
  },
  {
    metric: 'step_count',
    goal: '10,000',
    value: 10_724,
    streak: 4,
    history: [60, 80, 90, 110, 120, 105, 107],
  },
];

/**
 * Each history needs this many entries, as they are paired with the timestamps by position.
 */
const WEEK = 7;
const DAY_MS = 24 * HOUR_MS;
const GOAL = 100;

/** What habit loops look like, with made-up values. */
export function HabitDataPreview() {
  const theme = useTheme();
  // React calls Date.now once, for the first render, so the chart's times don't shift when the
  // component renders again.
  const [now] = useState(Date.now);
  // Oldest first: day 0 lies six days back, and day 6 is now.
  const timestamps = Array.from({ length: WEEK }, (_, day) => now - (WEEK - 1 - day) * DAY_MS);
  const ring = (metric: Metric, actual: number) => ({
    actual,
    goal: GOAL,
    isDiscrete: false,
    isReversed: false,
    ringColors: theme.colors.ringColors[metric],
  });
  // The goal line starts a day before the first point and ends a millisecond after the last, so it
  // spans them all.
  return (
    <>
      <View style={styles.rings}>
        <PreviewRings rings={[ring('total_fiber', 70), ring('total_protein', 55), ring('step_count', 110)]} />
      </View>
      {SAMPLES.map(({ goal, history, metric, streak, unit, value }) => (
        <DashboardTargetCardPresentation
          chartTrendLines={[{ start: now - WEEK * DAY_MS, end: now + 1, value: GOAL }]}
          goalDescription={goal}
          id={`dashboardTargetCardPreview.${metric}`}
          isTargetMet={streak > 0}
          key={metric}
          metricHistory={{ timestamps, values: history }}
          metricName={METRIC_NAME_MAPPING[metric]}
          shouldInvertHighlight={false}
          shouldShowHistory
          streakValue={streak}
          tint={getHabitMetricPrimaryColor(metric, theme)}
          valueComponents={[{ value, unit }]}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ rings: { alignItems: 'center', height: 130, justifyContent: 'center' } });
