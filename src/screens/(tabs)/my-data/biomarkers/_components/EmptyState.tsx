/*
 * Fills the screen when the list has nothing to show, with a sentence built from the search text,
 * category and visit. A button that clears the filters appears while the state counts at least one
 * as active.
 */
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';

import type { BiomarkersListState } from '../_data/useBiomarkersListState';
import type { FilterOptions } from './FilterHeader';

type EmptyStateProps = Pick<FilterOptions, 'categoryOptions' | 'visitOptions'> & {
  state: BiomarkersListState;
};

/** Names the filters that leave nothing to show. */
function describeNothingFound({ state, categoryOptions, visitOptions }: EmptyStateProps): string {
  const search = state.searchQuery.trim();
  // The first option stands for all of them.
  const category = categoryOptions.slice(1).find(({ value }) => value === state.selectedCategory);
  const visit = visitOptions.slice(1).find(({ value }) => value === state.selectedVisitId);
  const parts = [
    search && `matching "${search}"`,
    category && `in ${category.label}`,
    visit && `from ${visit.label}`,
  ];
  // Unset parts drop out, so a search for "iron" in a category labelled Minerals gives: No
  // biomarkers found matching "iron" in Minerals. The status filter has no part here, so on its
  // own it leads to the general wording.
  const named = parts.filter(Boolean).join(' ');
  return `No biomarkers found ${named || 'for the selected filters'}.`;
}

export const EmptyState = (props: EmptyStateProps) => (
  <ScreenNotice
    button={
      props.state.hasActiveFilters
        ? { buttonId: 'biomarkers.reset', title: 'Clear all filters', onPress: props.state.resetAllFilters }
        : undefined
    }
    message={describeNothingFound(props)}
    title="Nothing to show"
  />
);
