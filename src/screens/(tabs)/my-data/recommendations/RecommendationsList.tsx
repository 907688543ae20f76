/*
 * Lists the member's recommendations, narrowed by a status filter that stands above them. The
 * query supplies the full list, and the chosen filter decides which part of it is visible. The
 * filter options and the text for an empty list are derived from the full list too. Until the
 * query has data, a loading message or a failure with a retry button takes the place of the list.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { RecommendationItemContent } from '@/components/recommendations/RecommendationItemContent';
import { refetchRecommendations } from '@/data/recommendations/refetchRecommendations';
import { useRecommendations } from '@/data/recommendations/useRecommendations';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

import {
  describeEmptyList,
  getFilterOptions,
  getVisibleRecommendations,
  type RecommendationFilter,
} from './_data/recommendationFilters';

/** All that was ever recommended to the member. */
export function RecommendationsList() {
  useNewScreenHeaderStyle('Recommendations');
  const styles = createStyles(useTheme());
  const query = useRecommendations();
  const { data: recommendations } = query;
  // Starts with the active ones, so the rest show up after the member changes the filter. The
  // choice lives in this screen's state and is gone once it unmounts.
  const [filter, setFilter] = useState<RecommendationFilter>('active');
  const refreshControl = usePullToRefresh(refetchRecommendations);
  // Memoized so that the list receives the same array until the recommendations or the filter
  // change. Recommendations may still be undefined here, because the hook runs before the data has
  // loaded.
  const visible = useMemo(
    () => getVisibleRecommendations(recommendations, filter),
    [recommendations, filter],
  );

  // The children are a function, so the list is built when Loaded calls for it. The filter is the
  // header of the list, so it scrolls with the items and stays reachable when no item matches.
  // Without that the member could not leave an empty filter.
  return (
    <Loaded
      buttonId="recommendations.retry"
      failure="Unable to load recommendations"
      message="Please try again later."
      of={query}
      wait={<LoadingMessageWithIndicator message="Loading recommendations..." />}>
      {() => (
        <TideraFlatList
          contentContainerStyle={pagePadding}
          data={visible}
          ItemSeparatorComponent={() => <View style={styles.gap} />}
          keyExtractor={({ id }) => id}
          ListEmptyComponent={
            <Body color="secondary" style={styles.empty}>
              {describeEmptyList(recommendations, filter)}
            </Body>
          }
          ListHeaderComponent={
            <ContextMenuDropdown
              containerStyle={styles.filter}
              onValueChange={setFilter}
              options={getFilterOptions(recommendations)}
              placeholder="Filter by status"
              selectedValue={filter}
            />
          }
          refreshControl={refreshControl}
          renderItem={({ item }) => <RecommendationItemContent recommendation={item} showDateAndStatus />}
        />
      )}
    </Loaded>
  );
}

/**
 * The gap is a separator's height, so it falls between items and not after the last one. The
 * filter therefore needs a margin of its own.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  filter: { marginBottom: spacing.m },
  gap: { height: spacing.sm },
  empty: { marginTop: spacing.xxl, textAlign: 'center' },
}));
