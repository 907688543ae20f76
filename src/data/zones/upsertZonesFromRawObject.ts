/*
 * Merges zones from the backend into the local table within a single write. Each zone is flattened
 * into row values, matched with a stored row, and ends as an insert, an update or nothing. The
 * match goes by `pubId` first and by the start of a temporary zone second.
 */
import { database } from '@/data/dbConfig/database';
import { type ZonesModel, ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import type { PaginatedZonesInRangeQuery } from '@/data/gql/graphql';
import { changesOf } from '@/lib/database/changesOf';
import { insert, update } from '@/lib/database/operations';

import { getAllTemporaryZones, getZonesWithIds } from './zoneQueries';

export type Zone = PaginatedZonesInRangeQuery['paginatedZonesInRange']['zones'][number];

/** Stores pulled zones. One that begins with a temporary zone takes its row. For `resetsBefore` see `Database.write`. */
export async function upsertZonesFromRawObject(zones: readonly Zone[], resetsBefore: number): Promise<void> {
  // An empty pull opens no write.
  if (!zones.length) return;
  await database.write(async (writer) => {
    const stored = await getZonesWithIds(zones.map(({ pubId }) => pubId)).fetch();
    const rows = new Map(stored.map((row) => [row.pubId, row]));
    // Keyed by the exact start: a pulled zone from 1000 finds a temporary one from 1000, but not
    // one from 1001.
    const temporary = new Map((await getAllTemporaryZones()).map((row) => [row.rangeStart, row]));
    const operations = zones.map((zone) => {
      const values = rowFromZone(zone);
      // The order matters: a zone that is stored already keeps its own row, even when a temporary
      // zone begins at the same moment.
      const row = rows.get(zone.pubId) ?? temporary.get(values.rangeStart);
      // A new row uses the backend's id as its own. A row taken over keeps its temporary id, by
      // which older references still find it.
      if (!row) return insert(ZonesSchema, { id: zone.pubId, createdAt: zone.updatedAt, ...values });
      // Without this, a second pulled zone with the same start would overwrite the first in the
      // same row. It is inserted instead.
      if (row === temporary.get(values.rangeStart)) temporary.delete(values.rangeStart); // it is taken now
      // Nothing is written for a row when no changes come back.
      const changes = changesOf<Partial<ZonesModel>>(row, values);
      return changes && update(ZonesSchema, row, { updatedAt: zone.updatedAt, ...changes });
    });
    await writer.batch(operations.filter((operation) => !!operation));
  }, resetsBefore);
}

/** A figure that the backend has not worked out is stored as null, also where an earlier one stood. */
function rowFromZone({ pubId, state, range: [rangeStart, rangeEnd], stats, updatedAt }: Zone) {
  // Missing stats or raw figures still give a full row: `{ gds: 3 }` sets `rawGds` to 3 and the
  // other raw columns to null. Leaving the keys out would keep outdated figures in an existing
  // row. Baseline and end are each looked up under two names, and the first that is not null
  // counts.
  const raw = stats?.raw ?? {};
  return {
    pubId,
    state,
    rangeStart,
    rangeEnd,
    mayUpdate: stats?.mayUpdate ?? null,
    score: stats?.score ?? null,
    scoreVersion: stats?.scoreVersion ?? null,
    glucoseDelta: stats?.glucoseDelta ?? null,
    avg: stats?.avg ?? null,
    timeAboveRange: stats?.timeAboveRange ?? null,
    peak: stats?.peak ?? null,
    rawGds: raw.gds ?? null,
    rawAs: raw.as ?? null,
    rawDiffs: raw.diffs ?? null,
    rawAucts: raw.aucts ?? null,
    rawScore: raw.rawScore ?? null,
    maxProteinLog: raw.maxProteinLog ?? null,
    maxFiberLog: raw.maxFiberLog ?? null,
    maxCarbsLog: raw.maxCarbsLog ?? null,
    maxMonounsaturatedFatLog: raw.maxMonounsaturatedFatLog ?? null,
    maxPolyunsaturatedFatLog: raw.maxPolyunsaturatedFatLog ?? null,
    maxTransFatLog: raw.maxTransFatLog ?? null,
    sumProtein: raw.sumProtein ?? null,
    sumFiber: raw.sumFiber ?? null,
    sumCarbs: raw.sumCarbs ?? null,
    sumMonounsaturatedFat: raw.sumMonounsaturatedFat ?? null,
    sumPolyunsaturatedFat: raw.sumPolyunsaturatedFat ?? null,
    sumTransFat: raw.sumTransFat ?? null,
    proteinScoreImpact: raw.proteinScoreImpact ?? null,
    fiberScoreImpact: raw.fiberScoreImpact ?? null,
    carbsScoreImpact: raw.carbsScoreImpact ?? null,
    healthyFatsScoreImpact: raw.healthyFatsScoreImpact ?? null,
    unhealthyFatsScoreImpact: raw.unhealthyFatsScoreImpact ?? null,
    macrosScore: raw.macrosScore ?? null,
    microNutrientsImpact: raw.microNutrientsImpact ?? null,
    highlyProcessedImpact: raw.highlyProcessedImpact ?? null,
    seedOilsImpact: raw.seedOilsImpact ?? null,
    attributesScore: raw.attributesScore ?? null,
    rawGlucoseBaseline: raw.glucoseBaseline ?? raw.rawGlucoseBaseline ?? null,
    rawGlucoseEnd: raw.glucoseEnd ?? raw.rawGlucoseEnd ?? null,
    updatedAt,
  };
}
