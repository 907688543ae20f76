import { memo } from 'react';

import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { isTargetComplete } from '@/data/habit-targets/habitMetrics';
import { Control } from '@/design-system/press/Control';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import type { DayCellProps } from './DayCell';
import { DayHabitLoopItem } from './DayHabitLoopItem';
import { DayScoreItem } from './DayScoreItem';
import { pressDay } from './pressDay';

export interface DayItemProps extends DayCellProps {
  /** In place of its habits. */
  shouldShowScore: boolean;
  /** Habits open only once the member is set up. */
  isOnboardingGated?: boolean;
}

/** What a screen reader says of the day beside its name. */
function useContent({ item: { day, dayStat }, isOnboardingGated, shouldShowScore }: DayItemProps): string {
  const habits = useHabitProgressForDay(shouldShowScore || isOnboardingGated ? null : day);
  if (habits?.length) return `, ${habits.filter(isTargetComplete).length} of ${habits.length} habits met`;
  return shouldShowScore && typeof dayStat?.dayScore === 'number' ? `, score ${dayStat.dayScore}` : '';
}

/** A day of the strip or of the month. Choosing another one renders no cell. */
export const DayItem = memo(function DayItem(props: DayItemProps) {
  const { shouldShowScore, ...cell } = props;
  const { day } = cell.item;
  const Content = shouldShowScore ? DayScoreItem : DayHabitLoopItem;
  return (
    <Control
      accessibilityLabel={formatDate(parseDate(day), 'EEEE, MMMM d') + useContent(props)}
      elementId="calendar.day"
      onPress={() => pressDay(day, cell.selectedDay)}>
      <Content {...cell} />
    </Control>
  );
});
