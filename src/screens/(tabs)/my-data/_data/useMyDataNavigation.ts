/*
 * Gives the press handlers for the section actions of My Data. Each one reports its event first
 * and then opens its screen.
 */
import { useMemo } from 'react';

import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

/** The ways from the overview to what lies behind its sections. */
export function useMyDataNavigation() {
  const navigation = useInstrumentedNavigation();
  const navigateToHabits = useNavigateToHabits();
  // The object stays the same while both navigation functions do. `useMyDataSections` has it among
  // its dependencies, so a new object at each render would rebuild all sections.
  return useMemo(() => {
    // Wraps an action so that it cannot run without its event; 'See Habits' is captured as "Trends
    // - See Habits pressed".
    const to = (event: string, open: () => void) => () => {
      posthogCapture(`Trends - ${event} pressed`);
      open();
    };
    return {
      onSearchAllLogsPress: to('Search All Logs', () => {
        // Set before navigating, so that the mark comes ahead of the work of opening the
        // catalogue.
        performanceMark(PERFORMANCE_MARK.NAVIGATE_ACTIVITY_CATALOG_ALL);
        navigation.navigate('ActivityCatalogue');
      }),
      onSeeLabs: to('See All Labs', () => navigation.navigate('LabResultsSummary')),
      onSeeHabits: to('See Habits', () => navigateToHabits()),
      onSeeNutrition: to('See Nutrition', () => navigation.push('MyNutritionBreakdown')),
      onSeeRecommendations: to('See All Recommendations', () => navigation.navigate('RecommendationsList')),
      onSeeHealthScores: to('See Health Scores', () => navigation.navigate('HealthScoresDetail')),
    };
  }, [navigateToHabits, navigation]);
}

export type MyDataNavigation = ReturnType<typeof useMyDataNavigation>;
