import { memo } from 'react';

import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { isTargetComplete } from '@/data/habit-targets/habitMetrics';
import { type CalendarMode, useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { Control } from '@/design-system/press/Control';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import type { DayCellProps } from './DayCell';
import { DayChallengeAdherenceItem } from './DayChallengeAdherenceItem';
import { DayHabitLoopItem } from './DayHabitLoopItem';
import { DayScoreItem } from './DayScoreItem';
import { pressDay } from './pressDay';

export interface DayItemProps extends DayCellProps {
  /** In place of its habits. */
  shouldShowScore: boolean;
  /** A challenge shows in place of both. */
  mode?: CalendarMode;
  /** Habits open only once the member is set up. */
  isOnboardingGated?: boolean;
}

const outcome = (isMet?: boolean) => (isMet === undefined ? '' : isMet ? ', goal met' : ', goal not met');

/** What a screen reader says of the day beside its name. */
function useContent({ item: { day, dayStat }, isOnboardingGated, mode, shouldShowScore }: DayItemProps) {
  const isOfChallenge = mode === 'challengeAdherence';
  const isMet = useCalendarStore((state) => state.challengeAdherenceData[day]);
  const habits = useHabitProgressForDay(isOfChallenge || shouldShowScore || isOnboardingGated ? null : day);
  if (isOfChallenge) return outcome(isMet);
  if (habits?.length) return `, ${habits.filter(isTargetComplete).length} of ${habits.length} habits met`;
  return shouldShowScore && typeof dayStat?.dayScore === 'number' ? `, score ${dayStat.dayScore}` : '';
}

const CELLS = { challenge: DayChallengeAdherenceItem, score: DayScoreItem, habits: DayHabitLoopItem };

/** A day of the strip or of the month. Choosing another one renders no cell. */
export const DayItem = memo(function DayItem(props: DayItemProps) {
  const { mode, shouldShowScore, ...cell } = props;
  const { day } = cell.item;
  const Content = CELLS[mode === 'challengeAdherence' ? 'challenge' : shouldShowScore ? 'score' : 'habits'];
  return (
    <Control
      accessibilityLabel={formatDate(parseDate(day), 'EEEE, MMMM d') + useContent(props)}
      elementId="calendar.day"
      onPress={() => pressDay(day, cell.selectedDay)}>
      <Content {...cell} />
    </Control>
  );
});
