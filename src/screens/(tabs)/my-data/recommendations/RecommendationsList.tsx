import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { RecommendationItemContent } from '@/components/recommendations/RecommendationItemContent';
import { RECOMMENDATIONS_QUERY_KEY, useRecommendations } from '@/data/recommendations/useRecommendations';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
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
  const queryClient = useQueryClient();
  const { data: recommendations, isError, isLoading, refetch } = useRecommendations();
  const [filter, setFilter] = useState<RecommendationFilter>('active');
  const refreshControl = usePullToRefresh(() =>
    queryClient.invalidateQueries({ queryKey: RECOMMENDATIONS_QUERY_KEY }),
  );
  const visible = useMemo(
    () => getVisibleRecommendations(recommendations, filter),
    [recommendations, filter],
  );

  if (isLoading) return <LoadingMessageWithIndicator message="Loading recommendations..." />;
  if (isError && recommendations.length === 0) {
    return (
      <ScreenNotice
        button={{ buttonId: 'recommendations.retry', title: 'Try again', onPress: () => void refetch() }}
        message="Please try again later."
        title="Unable to load recommendations"
      />
    );
  }
  return (
    <TideraFlatList
      contentContainerStyle={styles.content}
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
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { padding: spacing.m },
  filter: { marginBottom: spacing.m },
  gap: { height: spacing.sm },
  empty: { marginTop: spacing.xxl, textAlign: 'center' },
}));
