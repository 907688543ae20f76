import { database } from '@/data/dbConfig/database';
import { getAllImages } from '@/data/images/imageQueries';
import type { Operation } from '@/lib/database/operations';
import { dropKeptPhotos } from '@/platform/keptPhotos';
import { openKeyValueStore } from '@/platform/keyValueStore';

const KEY = 'userName';

/** Names the member whose rows the database has. It outlives what a sign-out and a reset of the app clear. */
const store = openKeyValueStore('databaseOwner');

/** `keep` gives the rows that stay, for the same member's next sign-in. */
export async function emptyDatabase(keep?: () => Promise<readonly Operation[]>): Promise<void> {
  const kept = await database.write(async (writer) => {
    const rows = (await keep?.()) ?? [];
    await writer.reset(rows);
    return rows;
  });
  if (!kept.length) store.remove(KEY);
  await dropKeptPhotos((await getAllImages()).map(({ localUrl }) => localUrl));
}

/**
 * Leaves a member's own rows alone, logs that are still to be sent among them. Earlier versions of the app noted no
 * owner: there the rows are those of the member who was signed in.
 */
export async function giveDatabaseTo(userName: string, signedIn?: string): Promise<void> {
  const owner = store.getString(KEY) ?? signedIn;
  if (owner !== userName) await emptyDatabase();
  store.set(KEY, userName);
}
