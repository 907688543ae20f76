import { logger } from '@/lib/instrumentation/logger';

/** Adds what was measured during each item. When one cannot be read, none of them has any. */
export async function withStatsOfEach<Item extends object, Stats>(
  items: Item[],
  getStats: (item: Item) => Promise<Stats>,
  message: string,
): Promise<(Item & { metricStats?: Stats })[]> {
  try {
    return await Promise.all(items.map(async (item) => ({ ...item, metricStats: await getStats(item) })));
  } catch (error) {
    logger.warn(message, { error });
    return items;
  }
}
