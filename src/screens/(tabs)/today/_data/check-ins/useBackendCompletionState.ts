import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { useCheckInsCompletionStatusForClientDate } from '@/data/check-ins/useCheckInsCompletionStatusForClientDate';

/** How many check-ins wait for an answer at the moment, and whether the day has all that it asks for. */
export function useBackendCompletionState(
  today: string,
  checkIns: readonly ConfiguredCheckIn[],
  now: number,
) {
  const { data: states, isLoading } = useCheckInsCompletionStatusForClientDate(today);
  if (isLoading || !states.length) return { totalDueCount: 0, dailyRegimenComplete: false };
  return {
    totalDueCount: checkIns.filter(({ activeAt, isComplete }) => !isComplete && activeAt < now).length,
    dailyRegimenComplete: states.every(
      ({ amountRequired, amountResponded }) => (amountResponded ?? 0) >= (amountRequired ?? 0),
    ),
  };
}
