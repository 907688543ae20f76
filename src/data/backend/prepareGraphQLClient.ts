import type { NormalizedCacheObject } from '@apollo/client/core';
import { CachePersistor } from 'apollo3-cache-persist';

import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { logger } from '@/lib/instrumentation/logger';
import { registerMemberData } from '@/lib/memberData';

import { cacheClient } from './cacheClient';
import { graphQLCacheStorage } from './graphQLCacheStorage';

const KEY = 'normalised-cache';
const DAYS = /\d{4}-\d\d-\d\d/g;

const { cache } = cacheClient;
const storage = graphQLCacheStorage();

registerMemberData('cacheClient', async () => {
  await cacheClient.clearStore();
  storage.removeItem(KEY);
});

/**
 * A screen that shows the last weeks asks for other days each morning, and the cache holds every question apart.
 * The old ones are never asked again, so without this it would grow by each day that the member uses the app.
 */
function forgetPastDays({ ROOT_QUERY: answers = {} }: NormalizedCacheObject): void {
  const yesterday = shiftClientDate(getTodaysDateFormatted(), -1);
  for (const question of Object.keys(answers)) {
    const days = question.match(DAYS);
    if (days?.every((day) => day < yesterday)) delete answers[question];
  }
}

async function restoreAndPersist() {
  try {
    const text = await storage.getItem(KEY);
    if (text) {
      const stored: NormalizedCacheObject = JSON.parse(text);
      forgetPastDays(stored);
      cache.restore(stored);
    }
  } catch {
    // The error quotes the text, which is the member's.
    logger.warn('[prepareGraphQLClient] The stored cache cannot be read, starting with an empty one');
    storage.removeItem(KEY);
  }
  new CachePersistor({ cache, storage, key: KEY, trigger: 'write', maxSize: false });
  return cacheClient;
}

let prepared: ReturnType<typeof restoreAndPersist> | undefined;

/** Brings back what the cache held, and from then on saves it a second after it has changed. */
export const prepareGraphQLClient = () => (prepared ??= restoreAndPersist());
