import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

const DAY_VIEW_KEY = 'todayHeroSwipeIndex';
const SCORE = 0;
const HABITS = 1;

/** Whether days show their scores or their habits, in the strip and in the month. */
export function useDayView() {
  const [view, setView] = usePersistedNumber(DAY_VIEW_KEY, HABITS);
  return {
    shouldShowScore: view === SCORE,
    showScore: () => setView(SCORE),
    showHabits: () => setView(HABITS),
  };
}
