import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogType } from '@/data/gql/enums';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { isOfflineRecord } from '@/data/logs/offlineRecords';
import { logger } from '@/lib/instrumentation/logger';

import {
  type BackendFoodItem,
  buildFoodLogWithFoodItems,
  type FoodLogWithFoodItems,
} from './FoodLogWithFoodItems';
import { getFoodItemsForLogs } from './getFoodItemsForLogs';

type ItemsByLog = ReadonlyMap<string, readonly BackendFoodItem[]>;

/** Meals in the older form have no items, and the backend does not know those made offline yet. */
const hasStoredItems = ({ id, type }: UiEntry) =>
  type === HealthLogType.FoodWithMacros && !isOfflineRecord(id);

/** The meals among the logs, each with the items that are known of it. */
export const foodLogsWithItems = (entries: readonly UiEntry[], items?: ItemsByLog): FoodLogWithFoodItems[] =>
  entries
    .filter(({ type }) => isAnyFoodLogType(type))
    .map((log) => ({
      ...buildFoodLogWithFoodItems({ log, items: items?.get(log.id) ?? [] }),
      ...(hasStoredItems(log) && !items?.has(log.id) && { areItemsMissing: true }),
    }));

export async function fetchFoodLogsWithFoodItems(
  entries: readonly UiEntry[] | null,
): Promise<FoodLogWithFoodItems[]> {
  const logIds = (entries ?? []).filter(hasStoredItems).map(({ id }) => id);
  try {
    return foodLogsWithItems(entries ?? [], logIds.length ? await getFoodItemsForLogs(logIds) : undefined);
  } catch (error) {
    logger.error('[fetchFoodLogsWithFoodItems] Error loading food items for logs', { error });
    throw error;
  }
}
