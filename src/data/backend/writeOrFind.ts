import { watchSignOut } from '@/lib/auth/watchSignOut';
import { attemptRequestWithRetries } from '@/lib/network/attemptRequestWithRetries';
import { withTimeout } from '@/lib/promiseHelper';

import { mayHaveWorked } from './mayHaveWorked';

const SEARCH_MS = 3000;

/**
 * Does a write, and finds out what became of it when no answer comes: `find` reads what the backend has, and gives what
 * shows that it is as the member wished, or something falsy. Only without that does the write fail. A refusal fails at
 * once. The line may need a moment to come back, so a reading that fails is repeated for as long as `searchMs` says.
 */
export async function writeOrFind<Answer, Found>(
  write: () => Promise<Answer>,
  find: () => Promise<Found>,
  searchMs = SEARCH_MS,
): Promise<Answer | NonNullable<Found>> {
  const isStillSignedIn = watchSignOut();
  try {
    return await write();
  } catch (error) {
    if (!mayHaveWorked(error) || !isStillSignedIn()) throw error;
    const end = Date.now() + searchMs;
    const isWanted = () => isStillSignedIn() && Date.now() < end;
    const search = attemptRequestWithRetries(find, isWanted);
    const found = await withTimeout(search, searchMs, 'No answer').catch(() => undefined);
    if (!found || !isStillSignedIn()) throw error;
    return found;
  }
}
