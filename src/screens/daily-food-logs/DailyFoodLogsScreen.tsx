/*
 * Shows the food logs of the day named by the route: `date` picks the logs to load and goes on to
 * the content beside whatever the hook returns.
 */
import { useRoute } from '@react-navigation/native';

import { DailyFoodLogsContent } from '@/components/daily-food-logs/DailyFoodLogsContent';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import type { RouteOf } from '@/navigation/core/routes';

export function DailyFoodLogsScreen() {
  const { date } = useRoute<RouteOf<'DailyFoodLogs'>>().params;
  useNewScreenHeaderStyle('Daily Macros');
  return <DailyFoodLogsContent {...useFoodLogsOfDay(date)} date={date} />;
}
