/*
 * Holds the search text, the filters and the folded state of the biomarkers list, and reports
 * changes to them as analytics events. The route's parameters supply the first values and the
 * opening event; from then on the handlers returned here move the state. The header and the empty
 * state both work on this one object, so a reset from either place is seen by both.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import type { BiomarkerStatusFilter } from '@/data/labs/labRecords';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

export const ALL_CATEGORIES = 'all';

function useReportOpening(): void {
  const { filter, categoryId, categoryName, visitId } = useRoute<RouteOf<'BiomarkersList'>>().params ?? {};
  useEffect(() => {
    // Several parameters can be set at once, so the source follows a fixed precedence: category,
    // then status, then visit. Opened with both a status and a visit, the screen reports
    // status_filter; with none of them, view_all.
    const bySource = categoryId ? 'category_selection' : filter && 'status_filter';
    posthogCapture('Lab Results - Biomarkers List Opened', {
      initialFilter: filter ?? 'all',
      categoryId,
      categoryName,
      visitId,
      hasInitialFilters: !!(filter || categoryId || visitId),
      source: bySource ?? (visitId ? 'visit_selection' : 'view_all'),
    });
  }, [filter, categoryId, categoryName, visitId]);
}

/** What the member has chosen to see. It starts from what the screen was opened with. */
export function useBiomarkersListState() {
  const params = useRoute<RouteOf<'BiomarkersList'>>().params ?? {};
  // useState reads its argument on the first render only. New route parameters on a mounted screen
  // send another opening event but do not change the choices.
  const [activeFilter, setActiveFilter] = useState<BiomarkerStatusFilter>(params.filter ?? 'all');
  const [selectedVisitId, setSelectedVisitId] = useState(params.visitId);
  const [selectedCategory, setSelectedCategory] = useState(params.categoryId ?? ALL_CATEGORIES);
  const [searchQuery, setSearchQuery] = useState('');
  const [filtersCollapsed, setFiltersCollapsed] = useState(false);
  useReportOpening();

  return {
    activeFilter,
    selectedVisitId,
    selectedCategory,
    searchQuery,
    filtersCollapsed,
    hasActiveFilters:
      activeFilter !== 'all' ||
      selectedVisitId !== undefined ||
      selectedCategory !== ALL_CATEGORIES ||
      searchQuery.trim() !== '',
    handleFilterChange(newFilter: BiomarkerStatusFilter) {
      posthogCapture('Lab Results - Status Filter Changed', { previousFilter: activeFilter, newFilter });
      setActiveFilter(newFilter);
    },
    handleVisitChange(newVisitId?: string) {
      posthogCapture('Lab Results - Visit Filter Changed', {
        previousVisitId: selectedVisitId ?? null,
        newVisitId: newVisitId ?? null,
      });
      setSelectedVisitId(newVisitId);
    },
    handleCategoryChange(newCategory: string) {
      posthogCapture('Lab Results - Category Filter Changed', {
        previousCategory: selectedCategory,
        newCategory,
      });
      setSelectedCategory(newCategory);
    },
    handleSearchChange(text: string) {
      const queryLength = text.trim().length;
      // The text is stored as typed, spaces included, so that the field shows what was entered.
      // The event compares trimmed texts: going from "iron" to "iron " updates the field but
      // reports nothing. It carries the length of the query and not its words.
      if (text.trim() !== searchQuery.trim()) {
        posthogCapture('Lab Results - Search Query Changed', { queryLength, hasQuery: queryLength > 0 });
      }
      setSearchQuery(text);
    },
    clearSearch: () => setSearchQuery(''),
    handleCollapseToggle: setFiltersCollapsed,
    // Unfolding as well as dismissing makes sure the full filters appear once the keyboard is
    // gone.
    handleKeyboardChevronTap() {
      Keyboard.dismiss();
      setFiltersCollapsed(false);
    },
    // The event reads the values of the current render, which are the ones from before the reset.
    // The filters are unfolded too, so the member sees them back at their defaults.
    resetAllFilters() {
      posthogCapture('Lab Results - Filters Reset', {
        previousFilter: activeFilter,
        previousCategory: selectedCategory,
        previousVisitId: selectedVisitId ?? null,
        hadSearchQuery: searchQuery.trim() !== '',
      });
      setActiveFilter('all');
      setSelectedVisitId(undefined);
      setSelectedCategory(ALL_CATEGORIES);
      setSearchQuery('');
      setFiltersCollapsed(false);
    },
  };
}

export type BiomarkersListState = ReturnType<typeof useBiomarkersListState>;
