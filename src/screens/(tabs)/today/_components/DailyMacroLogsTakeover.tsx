import { DailyFoodLogsComponent } from '@/components/daily-food-logs/DailyFoodLogsComponent';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';

/** The selected day's meals, over the day. */
export const DailyMacroLogsTakeover = ({ date }: { date: string }) => (
  <DailyFoodLogsComponent {...useFoodLogsOfDay(date)} date={date} />
);
