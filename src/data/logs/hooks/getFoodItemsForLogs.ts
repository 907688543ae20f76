import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { GetFoodItemsForLogs } from '@/data/foodItems/graphql/GetFoodItemsForLogs';

import type { BackendFoodItem } from './FoodLogWithFoodItems';

/** Cards that appear together read their meals from the database one after another, within about a frame. */
const GATHERING_MS = 20;

interface Gathered {
  logIds: Set<string>;
  items: Promise<readonly BackendFoodItem[]>;
}

let gathered: Gathered | undefined;

function startGathering(): Gathered {
  const logIds = new Set<string>();
  const sent = new Promise<void>((resolve) => setTimeout(resolve, GATHERING_MS)).then(() => {
    gathered = undefined;
    return graphqlRequestClient.request(GetFoodItemsForLogs, { logIds: [...logIds] });
  });
  return { logIds, items: sent.then(({ getFoodItemsForLogs }) => getFoodItemsForLogs) };
}

/** The items of each of these meals. All who ask within a moment share one request. */
export async function getFoodItemsForLogs(
  logIds: readonly string[],
): Promise<ReadonlyMap<string, readonly BackendFoodItem[]>> {
  gathered ??= startGathering();
  const { items, logIds: asked } = gathered;
  logIds.forEach((logId) => asked.add(logId));
  const all = await items;
  return new Map(logIds.map((logId) => [logId, all.filter((item) => item.logId === logId)]));
}
