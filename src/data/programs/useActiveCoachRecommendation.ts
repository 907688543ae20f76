/*
 * Joins the recommendations with the member's habits and program to find the one to show, and
 * compares its update time with a stored one to tell whether it is new.
 */
import { useCallback, useMemo } from 'react';

import type { HabitTarget } from '@/data/habit-targets/habitMetrics';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useRecommendations } from '@/data/recommendations/useRecommendations';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

import { findCoachRecommendation, isFromCoach } from './findCoachRecommendation';
import { useActiveProgram } from './useActiveProgram';

/**
 * One shared array, since a new one at each render would make the memo below compute again.
 */
const NO_HABITS: HabitTarget[] = [];

/** What the coach recommends about the program, and whether the member has seen it. */
export function useActiveCoachRecommendation() {
  const { data: recommendations } = useRecommendations();
  const isAnyOpen = recommendations.some(isFromCoach);
  // The habits serve only to tell what is met already, so they are asked for only when a coach's
  // recommendation is active.
  const { data: habits = NO_HABITS, isPending } = useHabits({ includeAll: true, enabled: isAnyOpen });
  const { data: program, isPending: isProgramPending } = useActiveProgram();
  const programType = program?.programType;
  const recommendation = useMemo(
    // What is met already would show for a moment.
    () =>
      isPending || isProgramPending
        ? undefined
        : findCoachRecommendation(recommendations, { habits, programType }),
    [habits, isPending, isProgramPending, programType, recommendations],
  );
  // One time is kept for all recommendations, not one for each.
  const [lastViewed, setLastViewed] = usePersistedNumber('lastViewedCoachRecommendationTimestamp');
  const updatedAt = recommendation?.updatedAt;
  // Stores the recommendation's own update time, not the present, so a later update makes it
  // unseen again. With nothing to show, the stored time stays as it is.
  const markAsViewed = useCallback(() => {
    if (updatedAt !== undefined) setLastViewed(updatedAt);
  }, [setLastViewed, updatedAt]);
  return {
    recommendation,
    hasUnseenRecommendation: updatedAt !== undefined && updatedAt > (lastViewed ?? 0),
    markAsViewed,
  };
}
