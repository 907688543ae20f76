/*
 * Draws the panel that lists what the member logged before, either as whole meals or as single
 * foods. The chosen mode decides which log types are read and which list is drawn. Typed text
 * waits for a pause, goes into the shared logging store as the search query, and comes back from
 * there into the entry queries. The entries found are turned into logs with their food items,
 * which go to the list together with the loading state and a way to try again. If the phone has no
 * entries of the wanted types, the state of a sync stands in for that of the local logs.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { BottomAnchoredSearchInput } from '@/components/food/BottomAnchoredSearchInput';
import { Layout } from '@/constants/Layout';
import { useLatestEntriesForSearchQueryAndTypes } from '@/data/entries/useLatestEntriesForSearchQueryAndTypes';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { FOOD_HEALTH_LOG_TYPES, ONLY_LOGS_WITH_MACROS_LOG_TYPES } from '@/data/logs/logTypes';
import { unitedNewestFirst } from '@/data/logs/unitedNewestFirst';
import { useMaybeSyncZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { logger } from '@/lib/instrumentation/logger';

import { RecentFoodItems } from './RecentFoodItems';
import { RecentLogs } from './recents/RecentLogs';
import { SortModeButton } from './recents/SortModeButton';
import { type RecentTabMode, useRecentsView } from './recents/useRecentsView';
import { SmallSpinner } from './SmallSpinner';
import { useAutoFocusTextInputWhenModeChanges } from './useAutoFocusTextInputWhenModeChanges';
import { useClearSearchInputFieldForEmptySearchQuery } from './useClearSearchInputFieldForEmptySearchQuery';
import { useSetInitialInputValueForSearchQuery } from './useSetInitialInputValueForSearchQuery';

const MOST_MEALS = 50;
const PAUSE_MS = 500;
/**
 * Thirty days of 24 hours, whatever the length of the calendar month.
 */
const MONTH_MS = 30 * 24 * HOUR_MS;
const VIEWS = [
  { key: 'logs', label: 'Meals' },
  { key: 'foodItems', label: 'Items' },
] as const;

/**
 * Fills the placeholder by sort mode: 'frequency' over the foods reads "Search frequent food
 * items".
 */
const KINDS = { date: 'latest', frequency: 'frequent' };

/** The lists follow once the member pauses. Whatever else empties the query has the last word. */
function useSearchAfterPause(searchQuery: string) {
  const pause = useTimeout();
  useEffect(() => {
    // Text may still be waiting when the query turns empty. If "gra" was typed 200 ms before, its
    // callback would otherwise run 300 ms later and filter the lists again.
    if (searchQuery === '') pause.clear();
  }, [pause, searchQuery]);
  return useCallback(
    (text: string) => {
      // Read when the text changes, not subscribed to, so the returned callback depends on the
      // timer alone.
      const { updateSearchQuery } = useLoggingWithMacrosState.getState();
      pause.set({ callback: () => updateSearchQuery(text.trim().toLowerCase()), delay: PAUSE_MS });
    },
    [pause],
  );
}

function useRecentMeals(mode: RecentTabMode, searchQuery: string) {
  // The types differ by mode, so a switch between meals and foods also changes both queries below.
  const types = mode === 'logs' ? FOOD_HEALTH_LOG_TYPES : ONLY_LOGS_WITH_MACROS_LOG_TYPES;
  // Up to 50 entries that match the search. The query after it asks for up to 50 without a search,
  // and it has two uses: it adds meals whose names do not match when foods are listed, and it
  // tells an empty phone from a search without results.
  const { value: named } = useLatestEntriesForSearchQueryAndTypes({ types, searchQuery, limit: MOST_MEALS });
  const { value: latest } = useLatestEntriesForSearchQueryAndTypes({ types, limit: MOST_MEALS });
  // A food can be in a meal of any name.
  const entries = useMemo(
    () => (mode === 'foodItems' && named && latest ? unitedNewestFirst(latest, named) : named),
    [latest, mode, named],
  );
  const { error, isLoading, refetch, value } = useFoodLogsWithFoodItemsFromEntries(entries);
  useEffect(() => {
    if (error) logger.error('[Recent] error loading recent logs', { error });
  }, [error]);
  // A phone without any meal, as after a sign-in, may not have them yet.
  const [now] = useState(Date.now);
  // False while `latest` is still undefined, so a query under way does not pass for an empty
  // phone.
  const isPhoneEmpty = latest?.length === 0;
  // `now` is held in state, so the range stays the same from render to render.
  const pull = useMaybeSyncZonesAndLogs(now - MONTH_MS, now, isPhoneEmpty);
  // On an empty phone the sync is what can fail, and trying again repeats it. Otherwise it is the
  // reading of the food logs.
  const haveFailed = isPhoneEmpty ? pull.isLoadingError : !!error;
  return {
    isLoading: isLoading || !latest || (isPhoneEmpty && pull.isPending),
    entriesWithFoodItems: value,
    onTryAgain: haveFailed ? (isPhoneEmpty ? pull.refetch : refetch) : undefined,
  };
}

/** What the member had before, to copy a meal or to pick some of its foods. */
export function RecentLogsAndItems() {
  const styles = createStyles(useTheme());
  const field = useRef<TextInput>(null);
  const searchQuery = useLoggingWithMacrosState((state) => state.searchQuery);
  const { changeMode, changeSortMode, mode, sortMode } = useRecentsView();
  const meals = useRecentMeals(mode, searchQuery);
  // The corner spinner needs entries that are already there. A first load has none and leaves the
  // corner empty.
  const isRefreshing = meals.isLoading && !!meals.entriesWithFoodItems?.length;
  const search = useSearchAfterPause(searchQuery);
  const placeholder = `Search ${KINDS[sortMode]} ${mode === 'logs' ? 'meals' : 'food items'}`;

  // The input below gets no `value`, so a query changed elsewhere cannot reach its text by
  // rendering. The two hooks after this one get the query and the ref for that.
  useAutoFocusTextInputWhenModeChanges('recent', field);
  useClearSearchInputFieldForEmptySearchQuery(searchQuery, field);
  useSetInitialInputValueForSearchQuery(searchQuery, field);

  return (
    <View style={styles.panel}>
      <View style={styles.bar}>
        <View style={styles.side}>
          <SortModeButton onChange={changeSortMode} sortMode={sortMode} />
        </View>
        <SegmentedControl
          onValueChange={changeMode}
          options={VIEWS}
          selectedValue={mode}
          style={styles.views}
        />
        <View style={[styles.side, styles.end]}>{isRefreshing && <SmallSpinner />}</View>
      </View>
      {mode === 'logs' ? (
        <RecentLogs {...meals} sortMode={sortMode} />
      ) : (
        <RecentFoodItems {...meals} sortMode={sortMode} usageType="recents-mode" />
      )}
      <BottomAnchoredSearchInput onChangeText={search} placeholder={placeholder} ref={field} />
    </View>
  );
}

/**
 * Both sides have `flex: 1` and share what the 60% in the middle leaves, so the control stays
 * centred when the spinner comes and goes.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  panel: { backgroundColor: colors.background.primary, flex: 1 },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: spacing.s,
  },
  side: { alignItems: 'flex-start', flex: 1 },
  end: { alignItems: 'flex-end' },
  views: { width: '60%' },
}));
