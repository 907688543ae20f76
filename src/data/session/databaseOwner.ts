import { database } from '@/data/dbConfig/database';
import { openKeyValueStore } from '@/platform/keyValueStore';

const KEY = 'userName';

/** Names the member whose rows the database has. It outlives what a sign-out and a reset of the app clear. */
const store = openKeyValueStore('databaseOwner');

export async function emptyDatabase(): Promise<void> {
  await database.write((writer) => writer.reset());
  store.remove(KEY);
}

/** Leaves a member's own rows alone, logs that are still to be sent among them. */
export async function giveDatabaseTo(userName: string): Promise<void> {
  if (store.getString(KEY) === userName) return;
  await emptyDatabase();
  store.set(KEY, userName);
}
