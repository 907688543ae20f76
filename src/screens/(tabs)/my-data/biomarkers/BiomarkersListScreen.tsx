/*
 * Lists lab results in sections by category, under a header with search and filters. The visit is
 * chosen in the query for the results, while search, category and status filter are applied here
 * to what was loaded. Results and categories are loaded separately and meet in the sections. If
 * these are empty, the list shows a failure, a loading message or an empty state, in that order of
 * precedence. A press on a result opens its detail screen, and the info button of a section opens
 * a modal with its description.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { View } from 'react-native';

import type { EnrichedBiomarkerResult } from '@/data/labs/labRecords';
import { useGetCategoriesWithBiomarkerKeysForUser } from '@/data/labs/useGetCategoriesWithBiomarkerKeysForUser';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { useLabVisitOptions } from '@/data/labs/useLabVisitOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadingMessageWithIndicator } from '@/design-system/layout/LoadingMessageWithIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { useStickyHeaderBlur } from '@/design-system/lists/useStickyHeaderBlur';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BiomarkerItem } from './_components/BiomarkerItem';
import { CategoryDescriptionModal } from './_components/CategoryDescriptionModal';
import { EmptyState } from './_components/EmptyState';
import { FilterHeader } from './_components/FilterHeader';
import { SectionHeader } from './_components/SectionHeader';
import { type BiomarkerSection, getBiomarkerSections } from './_data/getBiomarkerSections';
import { useBiomarkersListState } from './_data/useBiomarkersListState';
import { useLabCategoryOptions } from './_data/useLabCategoryOptions';

/**
 * Outside the component, so that the hook for the sticky headers gets the same function at every
 * render.
 */
const keyOf = ({ key }: BiomarkerSection) => key;

/** All lab results, to search and to filter. */
export function BiomarkersListScreen() {
  useNewScreenHeaderStyle('Biomarkers');
  const { navigate } = useNavigation();
  const state = useBiomarkersListState();
  const { activeFilter, searchQuery, selectedCategory, selectedVisitId } = state;
  // Another visit means another query, so its results may have to load first.
  const results = useLabsResultsForUser(undefined, selectedVisitId);
  const { data: categories, ...categoriesQuery } = useGetCategoriesWithBiomarkerKeysForUser();
  const { visitOptions, initialLoadInProgress: isLoadingVisits } = useLabVisitOptions();
  const categoryOptions = useLabCategoryOptions(categories);
  // A failed reload of the categories does not count while earlier ones are still there. The
  // notice appears only in place of an empty list, so sections already shown are not replaced by
  // it.
  const hasFailed = results.isError || (!categories && categoriesQuery.isError);
  // Both queries feed the sections, so pulling down and the retry button reload both.
  const refetch = () => Promise.all([results.refetch(), categoriesQuery.refetch()]);
  const refreshControl = usePullToRefresh(refetch);
  // The list props from this hook are spread last and win over props of the same name set before
  // them.
  const { sectionListProps, isSectionSticky, onListHeaderLayout } = useStickyHeaderBlur(keyOf);
  // Kept apart from the visibility below. Closing only hides the modal, so its title and text do
  // not vanish while it goes away.
  const [explained, setExplained] = useState<BiomarkerSection>();
  const [isExplaining, setIsExplaining] = useState(false);

  // The empty defaults stand inside the memo. As dependencies they would be new arrays at each
  // render and defeat it.
  const sections = useMemo(
    () =>
      getBiomarkerSections(results.data ?? [], categories ?? [], {
        activeFilter,
        searchQuery,
        selectedCategory,
      }),
    [results.data, categories, activeFilter, searchQuery, selectedCategory],
  );
  // Needs no dependencies, because state setters never change.
  const explain = useCallback((section: BiomarkerSection) => {
    posthogCapture('Lab Results - Category Info Viewed', {
      categoryName: section.title,
      hasDescription: !!section.categoryDescription,
    });
    setExplained(section);
    setIsExplaining(true);
  }, []);
  // Keeps its identity as long as navigate does, so the memoized rows are not drawn again for each
  // letter typed into the search.
  const openDetail = useCallback(
    ({ type: biomarkerId, displayName: biomarkerName }: EnrichedBiomarkerResult) =>
      navigate('BiomarkerDetail', { biomarkerId, biomarkerName }),
    [navigate],
  );

  // Shared by the header and the empty state, so both work on the same filter state.
  const filters = { state, visitOptions, categoryOptions };
  return (
    <>
      <TideraSectionList
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={
          hasFailed ? (
            <ScreenNotice
              button={{
                buttonId: 'biomarkers.retry',
                title: 'Try again',
                onPress: () => void refetch(),
              }}
              message="Please try again."
              title="Failed to load biomarkers"
            />
          ) : results.isLoading || !categories ? (
            <LoadingMessageWithIndicator message="Loading biomarkers..." />
          ) : (
            <EmptyState {...filters} />
          )
        }
        ListHeaderComponent={
          <View onLayout={onListHeaderLayout}>
            <FilterHeader {...filters} isLoadingVisits={isLoadingVisits} />
          </View>
        }
        refreshControl={refreshControl}
        renderItem={({ item }) => <BiomarkerItem item={item} onPress={openDetail} />}
        renderSectionHeader={({ section }) => (
          <SectionHeader
            activeFilter={activeFilter}
            isSticky={isSectionSticky(section)}
            onInfoPress={explain}
            section={section}
          />
        )}
        sections={sections}
        stickySectionHeadersEnabled
        {...sectionListProps}
      />
      <CategoryDescriptionModal
        categoryDescription={explained?.categoryDescription}
        categoryName={explained?.title ?? ''}
        isVisible={isExplaining}
        onClose={() => setIsExplaining(false)}
      />
    </>
  );
}
