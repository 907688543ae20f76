import { ImagesSchema } from '@/data/dbConfig/ImagesSchema';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { SyncControlSchema } from '@/data/dbConfig/SyncControlSchema';
import { getAllImages } from '@/data/images/imageQueries';
import { syncAllImages } from '@/data/images/ImagesSynchronizer';
import { getPendingForSyncLogs } from '@/data/logs/logQueries';
import { getSentLogs } from '@/data/logs/sentLogs';
import { syncPendingLogs } from '@/data/logs/syncPendingLogs';
import { SENT_LOGS } from '@/data/syncControl/SyncControlFlags';
import { insert, type Operation } from '@/lib/database/operations';
import { isConnectedToInternet } from '@/lib/network/isConnectedToInternet';
import { withTimeout } from '@/lib/promiseHelper';

/** What the member has entered and only this phone has: logs, and photos that wait to be uploaded. */
async function getUnsentEntries() {
  return { logs: await getPendingForSyncLogs(), photos: await getAllImages() };
}

export async function countUnsentEntries(): Promise<number> {
  const { logs, photos } = await getUnsentEntries();
  return logs.length + photos.length;
}

const LONGEST_WAIT_MS = 10_000;

async function send(): Promise<void> {
  // The backend can give a photo another key, which its log then takes along.
  await syncAllImages().catch(() => {});
  await syncPendingLogs();
}

/** Gives sending them some seconds, and tells whether nothing is left. */
export async function sendUnsentEntries(): Promise<boolean> {
  const isAllSent = async () => (await countUnsentEntries()) === 0;
  if (await isAllSent()) return true;
  // What fails is logged where it is sent, and stays.
  if (await isConnectedToInternet()) await withTimeout(send(), LONGEST_WAIT_MS, 'No answer').catch(() => {});
  return isAllSent();
}

/** The operations that keep the unsent entries, and the notes of those that may have arrived, when the database is emptied. */
export async function keepUnsentEntries(): Promise<Operation[]> {
  const { logs, photos } = await getUnsentEntries();
  // A note whose log goes would let the next pull take that log for one that came twice.
  const notes = (await getSentLogs()).filter(({ rowId }) => logs.some(({ id }) => id === rowId));
  return [
    ...logs.map((row) => insert(LogsSchema, row)),
    ...photos.map((row) => insert(ImagesSchema, row)),
    ...(notes.length ? [insert(SyncControlSchema, { key: SENT_LOGS, value: JSON.stringify(notes) })] : []),
  ];
}
