import { getSyncControlFlagAsNumber } from '@/data/syncControl/getSyncControlFlag';
import { setSyncControlFlag } from '@/data/syncControl/setSyncControlFlag';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { delay } from '@/lib/promiseHelper';

const { LOGS_PUSH_BEGAN_AT } = SyncControlFlags;
const ON_THEIR_WAY_MS = 5 * SECOND_MS;

/**
 * When the app is closed during a push, its requests can still be on their way at the next start. They must not
 * be overtaken: an older change would undo a newer one, and a log just being created would be created again.
 */
export async function afterInterruptedPush<R>(push: () => Promise<R>, resets: number): Promise<R> {
  const interruptedAt = await getSyncControlFlagAsNumber(LOGS_PUSH_BEGAN_AT);
  const rest = interruptedAt + ON_THEIR_WAY_MS - Date.now();
  if (rest > 0) await delay(Math.min(rest, ON_THEIR_WAY_MS));
  await setSyncControlFlag(LOGS_PUSH_BEGAN_AT, Date.now(), resets);
  try {
    return await push();
  } finally {
    // Left standing, it only makes the next push wait.
    await setSyncControlFlag(LOGS_PUSH_BEGAN_AT, 0, resets).catch(() => {});
  }
}
