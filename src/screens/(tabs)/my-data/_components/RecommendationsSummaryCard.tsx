/*
 * Shows the first two active recommendations, and a card that counts the rest and opens the full
 * list. Before the list come three other outcomes, checked in order: still loading, failed to
 * load, and nothing active. Separately from these, gaining focus marks the recommendations as
 * viewed.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { RecommendationItemContent } from '@/components/recommendations/RecommendationItemContent';
import { getActiveRecommendations } from '@/data/recommendations/getActiveRecommendations';
import { useRecommendations } from '@/data/recommendations/useRecommendations';
import { useRecommendationsNotification } from '@/data/recommendations/useRecommendationsNotification';
import { NotificationBadge } from '@/design-system/badges/NotificationBadge';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

/**
 * Used for both the slice and the remainder, so the badge counts exactly those that are not shown.
 */
const SHOWN = 2;

/** The most important recommendations. Once they are on screen, the tab no longer counts them as new. */
export function RecommendationsSummaryCard() {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const { data, isLoading, isLoadingError, refetch } = useRecommendations();
  const { markRecommendationsAsViewed } = useRecommendationsNotification();
  // Runs each time the screen gains focus, not just on mount. Without useCallback the effect would
  // be a new function on each render and would run again every time.
  useFocusEffect(useCallback(() => markRecommendationsAsViewed(), [markRecommendationsAsViewed]));

  // Runs before the loading check, so it is also called while there is no data yet.
  const active = getActiveRecommendations(data);
  // Five active ones leave 3 for the badge. A single one gives -1, which is why the card below
  // asks for more than zero.
  const remainingCount = active.length - SHOWN;
  if (isLoading) return <Skeleton height={160} />;
  // True only if the first load failed. When a later refresh fails, the earlier data is still
  // there and the list stays.
  if (isLoadingError)
    return <LoadFailure failure="Unable to load recommendations" isSmall refetch={refetch} />;
  // Comes after the loading and error checks, because the list is empty in those states too and
  // would wrongly read as nothing to recommend.
  if (active.length === 0) {
    return <Callout color="secondary">No recommendations to show based on your recent activity.</Callout>;
  }
  return (
    <View style={styles.list}>
      {active.slice(0, SHOWN).map((recommendation) => (
        <RecommendationItemContent key={recommendation.id} recommendation={recommendation} />
      ))}
      {remainingCount > 0 && (
        <RaisedCard
          cardId="recommendation.seeMore"
          onPress={() => navigate('RecommendationsList')}
          style={styles.more}>
          <Headline color="interactive" style={styles.label}>
            More Recommendations
          </Headline>
          <NotificationBadge count={remainingCount} />
          <ChevronIcon color="tertiary" size={16} />
        </RaisedCard>
      )}
    </View>
  );
}

/**
 * The label takes the free width, which moves the badge and the chevron to the right edge.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  list: { gap: spacing.sm },
  more: {
    alignItems: 'center',
    borderRadius: borderRadii.lgxl,
    flexDirection: 'row',
    gap: spacing.s,
    padding: spacing.m,
  },
  label: { flex: 1 },
}));
