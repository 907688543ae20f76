import { useMemo } from 'react';

import { useValuesForMetrics } from '@/data/day-metrics/useValuesForMetrics';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import {
  ALL_TARGETS,
  getComparableValue,
  isWeeklyTarget,
  RECOMMENDED_TARGET_MAPPING,
} from '@/data/habit-targets/habitMetrics';
import type { TargetPerMetric } from '@/data/habit-targets/TargetPerMetric';
import { useWeeklyGoalProgressForDay } from '@/data/habit-targets/useWeeklyGoalProgressForDay';
import { useTheme } from '@/design-system/theme/useTheme';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import type { RingColors } from './rings/Ring';

/** What a member sees of a metric while choosing habits. */
export interface HabitRingState {
  metricType: SupportedTargetMetricType;
  /** The habit is chosen. */
  isActive: boolean;
  /** Its place in the order in which members see habits. */
  sequence: number;
  colors: RingColors;
  /** Today's, or that of the running week for a habit that counts by the week. */
  metricValue: number;
  /** The chosen one, or the one that it would begin with. */
  targetValue: number;
}

export type HabitRingStates = Record<SupportedTargetMetricType, HabitRingState>;

interface Targets {
  configurations: TargetPerMetric;
  recommendations: TargetPerMetric;
}

/** Energy balance is not offered, but members can have it. It comes before the others. */
const METRICS: readonly SupportedTargetMetricType[] = ['energy_balance', ...ALL_TARGETS];

/** Of every metric, as habits can be chosen from. */
export function useHabitRingStates({ configurations, recommendations }: Targets): HabitRingStates {
  const today = useTodaysDateStr();
  const valuesOfDay = useValuesForMetrics(METRICS, today);
  const { data: valuesOfWeek } = useWeeklyGoalProgressForDay(today, true);
  const { ringColors } = useTheme().colors;
  return useMemo(
    () =>
      Object.fromEntries(
        METRICS.map((metricType, sequence): [string, HabitRingState] => {
          const chosen = configurations[metricType];
          const actual = (isWeeklyTarget(metricType) ? valuesOfWeek : valuesOfDay)?.[metricType] ?? 0;
          return [
            metricType,
            {
              metricType,
              isActive: typeof chosen === 'number',
              sequence,
              colors: ringColors[metricType] ?? ringColors.default,
              metricValue: getComparableValue({ metric: metricType, actual }),
              targetValue: chosen ?? recommendations[metricType] ?? RECOMMENDED_TARGET_MAPPING[metricType],
            },
          ];
        }),
      ) as HabitRingStates,
    [valuesOfDay, valuesOfWeek, configurations, recommendations, ringColors],
  );
}
