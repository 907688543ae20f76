/*
 * Adds a separator and a link below a metric's card if the metric has an entry in a table, and
 * renders nothing otherwise. The entry holds both the link's text and the search that it opens. A
 * press reports an event and then opens the activity catalogue with that search.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import {
  ACTIVITY_CATALOGUE_EXERCISE_SEARCH_PARAMS,
  ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS,
  type ActivityCatalogueSearchParams,
} from '@/data/activity-catalogue/activityCatalogueSearchParams';
import type { TrendMetric } from '@/data/gql/enums';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * Partial, so a lookup can come back undefined, which the footer takes to mean no link. To give
 * another metric a link, an entry here is enough.
 */
const LINKS: Partial<Record<TrendMetric, { text: string; searchParams: ActivityCatalogueSearchParams }>> = {
  EXERCISE_DURATION: {
    text: 'Search all exercise logs',
    searchParams: ACTIVITY_CATALOGUE_EXERCISE_SEARCH_PARAMS,
  },
  MEAL_SCORE_AVG: {
    text: 'Search all meals with scores',
    searchParams: ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS,
  },
};

/** Leads from a metric to the logs behind it. */
export function MetricCardFooter({ metric }: { metric: TrendMetric }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const link = LINKS[metric];
  if (!link) return null;
  const { searchParams, text } = link;
  // The visible text is also part of the event's name, as in "Trends - Search all meals with
  // scores pressed", so rewording a link starts a new event in the analytics.
  const open = () => {
    posthogCapture(`Trends - ${text} pressed`);
    navigation.navigate('ActivityCatalogue', { searchParams });
  };
  return (
    <View>
      <SeparatorWithoutMargin style={styles.separator} />
      <OpacityButton buttonId={`MetricCardFooter.${metric}`} onPress={open} style={styles.link}>
        <Callout color="interactive" style={styles.text}>
          {text}
        </Callout>
        <ChevronIcon color="interactiveTint" size={20} />
      </OpacityButton>
    </View>
  );
}

/**
 * The text may shrink, so a long label wraps and leaves the chevron its place. The separator
 * starts level with the text and runs to the card's right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  separator: { marginLeft: spacing.m },
  text: { flexShrink: 1 },
  link: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
}));
