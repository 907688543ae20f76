import { useEffect } from 'react';

import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

import { useShouldDisplayGlucoseChart } from './useShouldDisplayGlucoseChart';

/** The days of a member with glucose begin with their scores. What the member chooses later stays. */
export function useShowScoresOnce(showScore: () => void): void {
  const { shouldDisplay } = useShouldDisplayGlucoseChart(useDaySliderStore((state) => state.selectedDay));
  const [isDone, setIsDone] = usePersistedBoolean('automaticHabitsScoreToggleExecuted');
  useEffect(() => {
    if (!shouldDisplay || isDone) return;
    showScore();
    setIsDone(true);
  });
}
