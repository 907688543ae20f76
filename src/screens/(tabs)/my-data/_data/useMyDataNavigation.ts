import { useMemo } from 'react';

import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { hasRoute } from '@/navigation/core/hasRoute';
import type { RouteName } from '@/navigation/core/routes';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

/** The ways from the overview to what lies behind its sections. One whose screen the app lacks is undefined. */
export function useMyDataNavigation() {
  const navigation = useInstrumentedNavigation();
  const navigateToHabits = useNavigateToHabits();
  return useMemo(() => {
    const to = (route: RouteName, event: string, open: () => void) =>
      hasRoute(route)
        ? () => {
            posthogCapture(`Trends - ${event} pressed`);
            open();
          }
        : undefined;
    return {
      onSearchAllLogsPress: to('ActivityCatalogue', 'Search All Logs', () => {
        performanceMark(PERFORMANCE_MARK.NAVIGATE_ACTIVITY_CATALOG_ALL);
        navigation.navigate('ActivityCatalogue');
      }),
      onSeeLabs: to('LabResultsSummary', 'See All Labs', () => navigation.navigate('LabResultsSummary')),
      onSeeHabits() {
        posthogCapture('Trends - See Habits pressed');
        navigateToHabits();
      },
      onSeeNutrition: to('MyNutritionBreakdown', 'See Nutrition', () =>
        navigation.push('MyNutritionBreakdown'),
      ),
      onSeeRecommendations: to('RecommendationsList', 'See All Recommendations', () =>
        navigation.navigate('RecommendationsList'),
      ),
      onSeeHealthScores: to('HealthScoresDetail', 'See Health Scores', () =>
        navigation.navigate('HealthScoresDetail'),
      ),
    };
  }, [navigateToHabits, navigation]);
}

export type MyDataNavigation = ReturnType<typeof useMyDataNavigation>;
