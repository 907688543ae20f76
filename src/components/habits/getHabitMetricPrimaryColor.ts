import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isLimitTarget } from '@/data/habit-targets/habitMetrics';
import type { Theme } from '@/design-system/theme/Theme';

/** The colour of a habit's labels, dots and streaks. */
export function getHabitMetricPrimaryColor(metric: SupportedTargetMetricType, { colors }: Theme): string {
  const [first, second] = colors.ringColors[metric] ?? colors.ringColors.default;
  return isLimitTarget(metric) ? first : second;
}
