import { database } from '@/data/dbConfig/database';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { atLeast, atMost } from '@/lib/database/match';

const activeZones = database.query(ZonesSchema).where({ state: 'active' });

/** Finds a zone also by the "temp-" id that it had before the backend's zone took its row. */
export const getActiveZoneByPubIdQuery = (pubId: string) =>
  activeZones.whereAny({ pubId }, { id: pubId }).take(1);

/** The active zones around a moment, the latest start first. */
export const getActiveZonesForLogTimestampQuery = (timestamp: number) =>
  activeZones
    .where({ rangeStart: atMost(timestamp), rangeEnd: atLeast(timestamp) })
    .sortBy('rangeStart', 'desc');
