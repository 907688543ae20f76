import { delay } from '@/lib/promiseHelper';

const MOST_RETRIES = 5;
const PAUSE_MS = 500;

/** Tries up to six times, with a longer pause before each. It gives up early once nobody wants the answer. */
export async function attemptRequestWithRetries<T>(
  request: () => Promise<T>,
  isWanted: () => boolean = () => true,
): Promise<T> {
  for (let retry = 1; ; retry++) {
    try {
      return await request();
    } catch (error) {
      if (retry > MOST_RETRIES) throw error;
      await delay(PAUSE_MS * retry);
      if (!isWanted()) throw error;
    }
  }
}
