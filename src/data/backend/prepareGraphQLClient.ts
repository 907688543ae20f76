import type { NormalizedCacheObject } from '@apollo/client/core';
import { CachePersistor } from 'apollo3-cache-persist';

import { logger } from '@/lib/instrumentation/logger';
import { registerMemberData } from '@/lib/memberData';

import { cacheClient } from './cacheClient';
import { graphQLCacheStorage } from './graphQLCacheStorage';
import { isAboutPastDays } from './isAboutPastDays';

const KEY = 'normalised-cache';

const { cache } = cacheClient;
const storage = graphQLCacheStorage();

registerMemberData('cacheClient', async () => {
  await cacheClient.clearStore();
  storage.removeItem(KEY);
});

function forgetPastDays({ ROOT_QUERY: answers = {} }: NormalizedCacheObject): void {
  for (const question of Object.keys(answers)) if (isAboutPastDays(question)) delete answers[question];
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
