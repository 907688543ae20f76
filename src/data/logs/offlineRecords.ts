/** Begins the public id of a log or zone that was made on this phone and has no id from the backend yet. */
export const OFFLINE_RECORD_PREFIX_FOR_PUB_ID = 'temp-';

export const isOfflineRecord = (pubId: string): boolean => pubId.startsWith(OFFLINE_RECORD_PREFIX_FOR_PUB_ID);
