import { getLogByPubId } from './logQueries';
import { isOfflineRecord } from './offlineRecords';

/**
 * The backend's id of a log that a screen may still hold by its "temp-" id, or null while the backend does not
 * know the log.
 */
export async function getSentPubId(pubId: string): Promise<string | null> {
  if (!isOfflineRecord(pubId)) return pubId;
  const log = await getLogByPubId(pubId);
  return log && !isOfflineRecord(log.pubId) ? log.pubId : null;
}
