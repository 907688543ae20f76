/*
 * Offers up to two ways on from a metric's trend: a button to a community story and a button to
 * the values behind the chart. Two tables keyed by metric decide which of them appear, and the
 * metric also picks the title and target of the second. Each press navigates, and opening the
 * values is also reported to analytics.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS } from '@/data/activity-catalogue/activityCatalogueSearchParams';
import type { TrendMetric } from '@/data/gql/enums';
import { getDisplayableMetricName } from '@/data/trends/metricNames';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface TrendLinksProps {
  metric: TrendMetric;
  unit?: string;
  duration: TrendsDuration;
}

/**
 * A metric without an entry gets no story button, as its lookup gives undefined. The slug is
 * passed on unchanged as the route parameter of the story screen.
 */
const COMMUNITY_STORIES: Partial<Record<TrendMetric, string>> = {
  GLUCOSE_AVG: 'how-to-use-average-glucose',
  MEAL_SCORE_AVG: 'how-to-use-meal-score',
  SPIKE_COUNT: 'how-to-use-spikes',
  SPIKE_DURATION: 'how-to-use-spike-time',
  STABILITY_SCORE_AVG: 'how-to-use-stability',
  WAKING_GLUCOSE_AVG: 'how-to-use-waking-glucose',
  EXERCISE_DURATION: 'how-to-use-exercise',
  SLEEP_DURATION: 'how-to-use-sleep',
  STEPS_SUM: 'how-to-use-steps',
  WEIGHT_AVG: 'how-to-use-weight',
};

/**
 * This is a list of exceptions: a metric that is named in neither table still gets the data
 * button, so a new metric without such a screen has to be added here.
 */
const WITHOUT_ALL_DATA = new Set<TrendMetric>([
  'TOTAL_FIBER',
  'TOTAL_PROTEIN',
  'TOTAL_CARBS',
  'TOTAL_FAT',
  'TOTAL_CALORIES',
  'TOTAL_SUGAR',
  'TOTAL_ADDED_SUGAR',
  'WATER_INTAKE',
  'MINDFUL_MINUTES',
  'GLUCOSE_STD',
  'TOTAL_CALORIES_BURNED',
  'ENERGY_BALANCE',
]);

/** From a trend on: to what other members do with it, and to the values behind it. */
export function TrendLinks({ duration, metric, unit }: TrendLinksProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const slug = COMMUNITY_STORIES[metric];
  const isMealScore = metric === 'MEAL_SCORE_AVG';
  const hasAllData = !WITHOUT_ALL_DATA.has(metric);
  // Leaves before the padded container is drawn, so no blank strip remains. TOTAL_FIBER, for
  // example, is excluded above and has no story, so it ends here.
  if (!hasAllData && !slug) return null;

  // Meal scores open the activity catalogue with a preset search, which takes neither metric nor
  // unit; other metrics open the list of their values. Both ways report the same event.
  const seeAll = () => {
    if (isMealScore)
      navigation.navigate('ActivityCatalogue', { searchParams: ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS });
    else navigation.navigate('TrendsAllData', { metric, unit });
    posthogCapture('Trends - Details - see all data opened', { metric, duration });
  };
  return (
    <View style={styles.links}>
      {slug && (
        <TideraButton
          buttonId="TrendDetails.communityData"
          onPress={() => navigation.navigate('my-data/story-show', { slug })}
          size="medium"
          title={`${getDisplayableMetricName(metric)} community insights`}
          type="tinted"
        />
      )}
      {hasAllData && (
        <TideraButton
          buttonId="trendDetails.seeAllDataButton"
          onPress={seeAll}
          size="medium"
          title={isMealScore ? 'Search all meals with scores' : 'See all data'}
          type="grey"
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  links: { gap: spacing.sm, paddingBottom: spacing.l, paddingHorizontal: spacing.l },
}));
