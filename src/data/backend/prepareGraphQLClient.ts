import type { NormalizedCacheObject } from '@apollo/client/core';

import { logger } from '@/lib/instrumentation/logger';
import { registerMemberData } from '@/lib/memberData';

import { cacheClient, normalisedCache } from './cacheClient';
import { graphQLCacheStorage } from './graphQLCacheStorage';
import { isAboutPastDays } from './isAboutPastDays';

const KEY = 'normalised-cache';
const SAVE_AFTER_MS = 1000;

const storage = graphQLCacheStorage();

function forgetPastDays({ ROOT_QUERY: answers = {} }: NormalizedCacheObject): void {
  for (const question of Object.keys(answers)) if (isAboutPastDays(question)) delete answers[question];
}

let timer: ReturnType<typeof setTimeout> | undefined;

/** Changes are written together: to write the whole cache takes so long that a touch would wait for it. */
function saveSoon(): void {
  clearTimeout(timer);
  timer = setTimeout(() => storage.setItem(KEY, JSON.stringify(normalisedCache.extract())), SAVE_AFTER_MS);
}

registerMemberData('cacheClient', async () => {
  await cacheClient.clearStore();
  clearTimeout(timer);
  storage.removeItem(KEY);
});

async function restoreAndPersist() {
  try {
    const text = await storage.getItem(KEY);
    if (text) {
      const stored: NormalizedCacheObject = JSON.parse(text);
      forgetPastDays(stored);
      normalisedCache.restore(stored);
    }
  } catch {
    // The error quotes the text, which is the member's.
    logger.warn('[prepareGraphQLClient] The stored cache cannot be read, starting with an empty one');
    storage.removeItem(KEY);
  }
  normalisedCache.onChange = saveSoon;
  return cacheClient;
}

let prepared: ReturnType<typeof restoreAndPersist> | undefined;

/** Brings back what the cache held, and from then on saves it a second after it has changed. */
export const prepareGraphQLClient = () => (prepared ??= restoreAndPersist());
