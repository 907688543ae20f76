/*
 * Searches past zones and lists the results, with a mode for picking some of them to compare. The
 * outer component writes the opening search into a shared store, and only then mounts the inner
 * one, whose search and advice depend on that store. The search bar changes the store as well,
 * while the picked zones live in a hook whose state is handed to the header and the rows. Leaving
 * the screen runs the store's reset.
 */
import { useRoute } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import {
  type ActivityCatalogueSearchParams,
  DEFAULT_SEARCH_PARAMS,
} from '@/data/activity-catalogue/activityCatalogueSearchParams';
import { useActivityCatalogueStore } from '@/data/activity-catalogue/useActivityCatalogueStore';
import { useFindZones } from '@/data/activity-catalogue/useFindZones';
import { usePullOfTimeline } from '@/data/timeline/usePullOfTimeline';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { throttledPerformanceMeasure } from '@/lib/instrumentation/performanceHelper';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { ComparisonZoneItem } from './_components/ComparisonZoneItem';
import { SearchBar } from './_components/SearchBar';
import { ZoneCompareHeader } from './_components/ZoneCompareHeader';
import { useCompareZones } from './_data/useCompareZones';

/**
 * Milliseconds handed to the throttled measurement that `onLayout` triggers, since a list can be
 * laid out many times.
 */
const MEASURE_WAIT_MS = 300;

/** All past zones, to be searched by what was logged and how it went. */
export function ActivityCatalogue() {
  useNewScreenHeaderStyle('Activity Catalog');
  const { params } = useRoute<RouteOf<'ActivityCatalogue'>>();
  // Kept from the first render, so later route params do not restart the search. The stable object
  // also makes the effect below run once per mount, and serves as the baseline for the advice on
  // an empty list.
  const [searchParams] = useState(() => params?.searchParams ?? DEFAULT_SEARCH_PARAMS);
  // Holds the list back for the first render. Effects run after rendering, so without this flag
  // the first search would use whatever the store held before.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // `getState` fetches the actions without subscribing, so typing in the search bar does not
    // re-render this outer component.
    const { reset, setSearchParams } = useActivityCatalogueStore.getState();
    setSearchParams(searchParams);
    setIsReady(true);
    posthogCapture('Activity Catalogue - screen viewed', { metric: searchParams.focusOn });
    // Returned as the cleanup, so the reset runs on unmount.
    return reset;
  }, [searchParams]);
  return (
    <SampledViewProfiler id="ActivityCatalog" isViewReady samplePercentage={50}>
      {isReady && <ActivityCatalogueRenderer openedWith={searchParams} />}
    </SampledViewProfiler>
  );
}

/** Whoever has not narrowed the search cannot widen it either. */
function useAdvice(openedWith: ActivityCatalogueSearchParams): string {
  const { keyword, ...filters } = useActivityCatalogueStore((state) => state.searchParams);
  // The sort order is overwritten with the opening one before comparing, because sorting hides
  // nothing. Opened by `TIME_DESC` and now sorted by `SCORE_DESC`, both sides read `TIME_DESC` and
  // the order alone does not bring up this advice.
  if (keyword || !isEqual({ ...filters, sortOrder: openedWith.sortOrder }, openedWith))
    return 'Try another word or fewer filters.';
  // With `includeNullScores` false the sentence ends in "once it has a score", since a fresh log
  // without one would not be listed.
  return `What you log will appear here${filters.includeNullScores ? '' : ' once it has a score'}.`;
}

function ActivityCatalogueRenderer({ openedWith }: { openedWith: ActivityCatalogueSearchParams }) {
  const styles = createStyles(useTheme());
  const advice = useAdvice(openedWith);
  const { hasMore, isLoading, nextPage, refetch, zones } = useFindZones();
  // Held here rather than in the rows, because the search bar, the compare header and each row all
  // need the same selection.
  const compare = useCompareZones();
  // After a sign-in there is nothing to find until the first days have come.
  const pull = usePullOfTimeline(useTodaysDateStr());
  // The initializer creates the throttled function once. A new one on each render would forget
  // when it last ran.
  const [measure] = useState(() => throttledPerformanceMeasure(MEASURE_WAIT_MS));
  const { isFull, isPicking, toggleZoneInCompare, zonesInCompare } = compare;
  // The empty list counts as pending while either the search or the timeline pull is, so "No
  // results" waits for both. The refresh spinner needs existing rows, which keeps it from doubling
  // the loading indicator. `extraData` makes the list redraw its rows when only the selection has
  // changed.
  return (
    <View style={styles.screen} testID="catalog">
      <SearchBar isPicking={isPicking} onTogglePicking={compare.togglePicking} />
      {isPicking && (
        <ZoneCompareHeader
          numZones={zonesInCompare.length}
          onClear={compare.clearZonesInCompare}
          onSubmit={compare.navigateToCompare}
        />
      )}
      <TideraFlatList
        data={zones}
        extraData={zonesInCompare}
        initialNumToRender={5}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        ListEmptyComponent={
          <Loaded
            failure="Your activities could not be loaded"
            of={{ ...pull, data: zones, isPending: isLoading || pull.isPending }}
            wait={<LoadingIndicator style={styles.loading} />}>
            {() => <ScreenNotice message={advice} title="No results match your search criteria" />}
          </Loaded>
        }
        ListFooterComponent={
          zones.length > 0 && hasMore ? (
            <TideraButton
              buttonId="nextPageButton"
              containerStyle={styles.more}
              disabled={isLoading}
              onPress={() => void nextPage()}
              size="small"
              title="More Results"
              type="tinted"
            />
          ) : null
        }
        onLayout={() => measure('NAVIGATION_ACTIVITY_CATALOG_ALL', 'NAVIGATE_ACTIVITY_CATALOG_ALL')}
        onRefresh={() => void refetch()}
        refreshing={isLoading && zones.length > 0}
        renderItem={({ index, item }) => (
          <ComparisonZoneItem
            isFull={isFull}
            isPicked={zonesInCompare.some(({ id }) => id === item.id)}
            isPicking={isPicking}
            onToggle={toggleZoneInCompare}
            previous={zones[index - 1]}
            zone={item}
          />
        )}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  loading: { marginTop: spacing.xl },
  more: { alignSelf: 'center', marginVertical: spacing.l },
}));
