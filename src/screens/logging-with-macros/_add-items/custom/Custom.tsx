/*
 * Shows the member's own foods or recipes above one search field, with the choice between the two
 * kept in the logging store. Typed text waits in a timer, then goes into the store as the search
 * query. The store also acts back on the field: when the query becomes empty, a waiting update is
 * dropped.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { BottomAnchoredSearchInput } from '@/components/food/BottomAnchoredSearchInput';
import type { CustomTabMode } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { useTimeout } from '@/lib/hooks/useTimeout';

import { useClearSearchInputFieldForEmptySearchQuery } from '../useClearSearchInputFieldForEmptySearchQuery';
import { useSetInitialInputValueForSearchQuery } from '../useSetInitialInputValueForSearchQuery';
import { UserItemsContent } from './UserItemsContent';
import { UserRecipesContent } from './UserRecipesContent';

/**
 * Milliseconds between a change of text and the update of the query.
 */
const SETTLED_MS = 500;

const SEGMENTS: { key: CustomTabMode; label: string }[] = [
  { key: 'customFoods', label: 'Foods' },
  { key: 'recipes', label: 'Recipes' },
];

/** Filters the list by what is typed, once the member pauses. All ways to find a food share the query. */
function useSearchField() {
  // The input gets no value prop, so the two hooks below are handed this ref to reach its text.
  const field = useRef<TextInput>(null);
  const query = useLoggingWithMacrosState((state) => state.searchQuery);
  const updateSearchQuery = useLoggingWithMacrosState((state) => state.updateSearchQuery);
  const timeout = useTimeout();
  useSetInitialInputValueForSearchQuery(query, field);
  useClearSearchInputFieldForEmptySearchQuery(query, field);
  // What was typed before an item was added must not come back after it.
  useEffect(() => {
    // With 'rice' as the query and 'rice c' still waiting, a reset to '' cancels the wait.
    // Otherwise 'rice c' would become the query up to 500 ms later.
    if (!query) timeout.clear();
  }, [query, timeout]);

  // ' Greek ' is stored as 'greek', and a text of spaces alone as '', which counts as no search.
  const search = (text: string) =>
    timeout.set({ callback: () => updateSearchQuery(text.trim().toLowerCase()), delay: SETTLED_MS });
  return { field, search };
}

/** The foods and recipes that the member has made. */
export function Custom() {
  const mode = useLoggingWithMacrosState((state) => state.selectedCustomTabMode);
  const selectMode = useLoggingWithMacrosState((state) => state.updateSelectedCustomTabMode);
  const { field, search } = useSearchField();
  return (
    <View style={styles.page}>
      <SegmentedControl
        onValueChange={selectMode}
        options={SEGMENTS}
        selectedValue={mode}
        style={styles.segments}
      />
      {mode === 'recipes' ? <UserRecipesContent /> : <UserItemsContent />}
      <BottomAnchoredSearchInput
        onChangeText={search}
        placeholder={mode === 'recipes' ? 'Search recipes' : 'Search custom foods'}
        ref={field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  segments: { alignSelf: 'center', marginTop: 12, minWidth: '60%' },
});
