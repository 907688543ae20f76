/*
 * Searches for scored meals by keyword and keeps the answer per keyword, since the keyword is part
 * of the query key.
 */
import { useQuery } from '@tanstack/react-query';

import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';

import { databaseZoneToUiZone } from './databaseZoneToUiZone';
import { findZones } from './findZones';
import type { UiZone } from './UiZone';

const PAGE = { limit: 30, offset: 0 };

/** The newest scored meals whose title or note holds the keyword. Their logs are left out. */
async function findMealZones(keyword?: string): Promise<UiZone[]> {
  const rows = await findZones(
    {
      keyword,
      sortOrder: 'TIME_DESC',
      types: FOOD_HEALTH_LOG_TYPES,
      includeNullScores: false,
      scoreGreaterThan: 0,
      scoreLessThan: 100,
    },
    PAGE,
  );
  // Passing the function itself to map would hand it the index as its second argument, where the
  // logs belong.
  return rows.map((row) => databaseZoneToUiZone(row));
}

export function useFindMealZones(keyword?: string) {
  const { data, error, isFetching } = useQuery({
    queryKey: ['findZones', keyword],
    queryFn: () => findMealZones(keyword),
    staleTime: 0,
  });
  // `loading` is also true while older data is being refreshed.
  return { data, loading: isFetching, error };
}
