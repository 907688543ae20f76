import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogType } from '@/data/gql/enums';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { isOfflineRecord } from '@/data/logs/offlineRecords';
import { pulls } from '@/data/sync/pulls';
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

/** The cards of one meal come on view one after another. When its log changes, so may its items. */
const readItems = ({ id, updatedAt }: UiEntry) =>
  pulls.fetchQuery({
    queryKey: ['foodItems', id, updatedAt],
    queryFn: async () => (await getFoodItemsForLogs([id])).get(id) ?? [],
  });

export async function fetchFoodLogsWithFoodItems(
  entries: readonly UiEntry[] | null,
): Promise<FoodLogWithFoodItems[]> {
  const meals = (entries ?? []).filter(hasStoredItems);
  try {
    const items = await Promise.all(meals.map(readItems));
    return foodLogsWithItems(entries ?? [], new Map(meals.map(({ id }, index) => [id, items[index] ?? []])));
  } catch (error) {
    logger.error('[fetchFoodLogsWithFoodItems] Error loading food items for logs', { error });
    throw error;
  }
}
