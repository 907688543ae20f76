import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { skip } from 'rxjs';

import { FOOD_HEALTH_LOG_TYPES, ZONE_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { databaseZoneToUiZone } from '@/data/zones/databaseZoneToUiZone';
import { findZones, findZones$ } from '@/data/zones/findZones';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';

import type { ActivityCatalogueSearchParams } from './activityCatalogueSearchParams';
import { useActivityCatalogueStore } from './useActivityCatalogueStore';

const RESULTS_PER_PAGE = 20;
const PAUSE_MS = 200;

const TYPES: Record<ActivityCatalogueSearchParams['focusOn'], readonly string[]> = {
  ALL: ZONE_HEALTH_LOG_TYPES,
  FOOD: FOOD_HEALTH_LOG_TYPES,
  EXERCISE: ['EXERCISE'],
  'FOOD+EXERCISE': [...FOOD_HEALTH_LOG_TYPES, 'EXERCISE'],
  NOTE: ['NOTE'],
};

function filterOf({ focusOn, scoreGreaterThan, scoreLessThan, ...others }: ActivityCatalogueSearchParams) {
  return {
    ...others,
    types: TYPES[focusOn],
    // Scores are shown from 0 to 10 and stored from 0 to 100.
    scoreGreaterThan: 10 * scoreGreaterThan,
    scoreLessThan: 10 * scoreLessThan,
  };
}

const pageAt = (offset: number) => ({ limit: RESULTS_PER_PAGE, offset });

async function findPage(search: ActivityCatalogueSearchParams, offset: number) {
  const rows = await findZones(filterOf(search), pageAt(offset));
  return rows.map((row) => databaseZoneToUiZone(row));
}

/** The zones that the catalogue's search finds, page by page. A keyword counts once typing pauses. */
export function useFindZones() {
  const searchParams = useActivityCatalogueStore((state) => state.searchParams);
  const keyword = useDebounce(searchParams.keyword, PAUSE_MS);
  const search = useMemo(() => ({ ...searchParams, keyword }), [searchParams, keyword]);
  const { data, error, fetchNextPage, hasNextPage, isFetching, refetch } = useInfiniteQuery({
    queryKey: ['findZones', search],
    queryFn: ({ pageParam }) => findPage(search, pageParam),
    initialPageParam: 0,
    getNextPageParam: (last, pages) =>
      last.length < RESULTS_PER_PAGE ? undefined : pages.length * RESULTS_PER_PAGE,
    staleTime: 0,
    gcTime: 0,
  });
  useEffect(() => {
    // After a sign-in the zones arrive one by one, while the member may already be looking for them.
    const changes = findZones$(filterOf(search), pageAt(0)).pipe(skip(1));
    const subscription = changes.subscribe({ next: () => void refetch(), error: () => {} });
    return () => subscription.unsubscribe();
  }, [refetch, search]);
  useEffect(() => {
    if (!error) return;
    showNotice({ type: 'error', text1: 'Error fetching zones' });
    logger.error('[useFindZones] error fetching zones', { message: error.message });
  }, [error]);
  const zones = useMemo(() => {
    // A zone that came meanwhile moves the others on, so that one can stand on two pages.
    const byId = new Map(data?.pages.flat().map((zone) => [zone.id, zone]));
    return [...byId.values()];
  }, [data]);
  return { zones, isLoading: isFetching, hasMore: hasNextPage, nextPage: fetchNextPage, refetch };
}
