/*
 * Asks the phone for its network state once; a failed reading is logged and counts as offline.
 */
import { logger } from '@/lib/instrumentation/logger';
import { readNetworkState } from '@/platform/network';

export async function isConnectedToInternet(): Promise<boolean> {
  try {
    const { isConnected, isInternetReachable } = await readNetworkState();
    // `false` stands; `isConnected` decides if reachability is unknown.
    return isInternetReachable ?? Boolean(isConnected);
  } catch (error) {
    logger.error('[networkErrorDetection] Error checking network connectivity', { error });
    return false;
  }
}
