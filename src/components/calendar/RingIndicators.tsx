import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { useStreakIndicatorsForDay, useStreakType } from '@/data/habit-targets/habitHistoryHooks';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { RING_STROKE_WIDTH } from './HabitDayRings';

type Metric = SupportedTargetMetricType;

/** From the top and from the outer edge of its half. */
const DOT_OFFSETS = [
  [0, 7.5],
  [4.5, 3.5],
  [10.5, 1.5],
] as const;

/** A dot for each habit that begins on the day, or that ends with it. */
function MetricChangeIndicators({ metrics, side }: { metrics: readonly Metric[]; side: 'left' | 'right' }) {
  const theme = useTheme();
  return DOT_OFFSETS.map(([top, edge], index) => {
    const metric = metrics[index];
    return (
      metric && (
        <View
          key={metric}
          style={[
            styles.dot,
            { backgroundColor: getHabitMetricPrimaryColor(metric, theme), top, [side]: edge },
          ]}
        />
      )
    );
  });
}

/** Joins a day to the one before it while the habit's streak lasts. */
function StreakBackground({ day, metric }: { day: string; metric: Metric }) {
  const theme = useTheme();
  const type = useStreakType(metric, day);
  const backgroundColor =
    type && type !== 'start' ? getHabitMetricPrimaryColor(metric, theme) + HexOpacity.percent75 : undefined;
  return <View style={[styles.streak, { backgroundColor }]} />;
}

/** What lies behind a day's rings: its streaks, and the habits that come and go. */
export const RingIndicators = memo(function RingIndicators({ day }: { day: string }) {
  const { metrics, nextMetrics, newMetrics, droppedMetrics } = useStreakIndicatorsForDay(day);
  const nextDay = shiftClientDate(day, 1);
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.halves]}>
      <View style={styles.half}>
        <MetricChangeIndicators metrics={newMetrics} side="left" />
        {metrics.map((metric) => (
          <StreakBackground day={day} key={metric} metric={metric} />
        ))}
      </View>
      <View style={styles.half}>
        <MetricChangeIndicators metrics={droppedMetrics} side="right" />
        {nextMetrics.map((metric) => (
          <StreakBackground day={nextDay} key={metric} metric={metric} />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  halves: { flexDirection: 'row' },
  half: { flex: 1, justifyContent: 'center' },
  dot: { borderRadius: 2.5, height: 5, position: 'absolute', width: 5 },
  streak: { height: RING_STROKE_WIDTH, marginTop: 2 },
});
