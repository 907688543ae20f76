import { SECOND_MS } from '@/lib/dateHelper/units';
import { logger } from '@/lib/instrumentation/logger';

import { syncInsights } from './syncInsights';

const PAUSE_MS = 5 * SECOND_MS;

/**
 * Looks for new insights every five seconds until some have come: the backend writes them after a log.
 * Gives the function that ends it.
 */
export function pollForInsights(forwardsOnly = true, timeout = 30 * SECOND_MS): () => void {
  const stop = () => {
    clearInterval(ticks);
    clearTimeout(end);
  };
  const look = async () => {
    try {
      const { records } = await syncInsights(forwardsOnly);
      if (records.created > 0) stop();
    } catch (error) {
      logger.error('[pollForInsights] Error syncing insights', { message: String(error) });
      stop();
    }
  };
  const ticks = setInterval(() => void look(), PAUSE_MS);
  const end = setTimeout(stop, timeout);
  return stop;
}
