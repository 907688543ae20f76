import { useMemo } from 'react';

import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { UiZone } from '@/data/zones/UiZone';

/** The meals of the zones with their items; null for none. */
export function useMealsInZones(zones: readonly UiZone[] | undefined) {
  const entries = useMemo(
    () => zones?.flatMap((zone) => zone.entries.filter(({ type }) => isAnyFoodLogType(type))) ?? null,
    [zones],
  );
  return useFoodLogsWithFoodItemsFromEntries(entries).value;
}
