import { openKeyValueStore } from '@/platform/keyValueStore';

/** Who the events belong to. It is there before the client is, and also when analytics are switched off. */
export const analyticsStore = openKeyValueStore('analytics');
